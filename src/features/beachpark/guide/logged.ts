import { SUB_SetScreenName_Firebase } from '../../../common/analytics';

/** The records know the guide by this spelling. */
export const logged = (name: string) => SUB_SetScreenName_Firebase(name, 'Al_Sorevel', 'Home');
