/*
 * Calls, writes to or shows the way to an outlet by handing its fields to the device and map
 * helpers.
 */
import { showDirections, showOnMap } from '../../../common/wayThere';
import { dial, writeTo } from '../../../runtime/device/addresses';
import type { AddressDetail } from './model';

/**
 * Without a number nothing is dialled and the result is false.
 */
export const ACT_Phone_Call = async ({ PhoneNumber }: AddressDetail) => !!PhoneNumber && dial(PhoneNumber);
export const ACT_Info_SentMail = ({ Email }: AddressDetail) => writeTo(Email);
export const ACT_AddPet_Naviagte = ({ Latitude, Longitude }: AddressDetail) => showDirections(Latitude, Longitude);
export const ACT_AddPet_ShowMap = ({ Latitude, Longitude }: AddressDetail) => showOnMap([Latitude, Longitude]);
