import { ACT_getArcGisToken } from './model';

/** The one token for the services about plots: as old as the last search, and never kept on the device. */
let token: string | undefined;
export const setArcGisToken = (fresh?: string) => void (token = fresh);
export const getArcGisToken = () => token;

export const ACT_SetArcGISToken = async () => setArcGisToken(await ACT_getArcGisToken());
export const SUB_PrepForZenmorida = ACT_SetArcGISToken;
