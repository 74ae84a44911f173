/*
 * Fetches the pet drivers as a flat list, and hands the phone number, mail address or coordinates
 * of one of them to the helpers that dial, write or show the way.
 */
import { showDirections, showOnMap } from '../../../common/wayThere';
import { child, children, log } from '../../../runtime';
import { dial, writeTo } from '../../../runtime/device/addresses';
import { JsonObject_PetTransport, MF_PetTransport_APICall, Organizations_2 } from './model';

export async function ACT_PetTransport_CallMicroflow() {
  const found = children(child(await MF_PetTransport_APICall(), Organizations_2), JsonObject_PetTransport);
  // An empty list is logged but still returned, so the caller handles that case itself.
  if (!found.length) log.info("'Enter NF'");
  return found;
}

type Organization = JsonObject_PetTransport;
export const ACT_PetTransport_Call = ({ PhoneNumber }: Organization) => dial(PhoneNumber);
export const ACT_PetTransport_SendMail = ({ Email }: Organization) => writeTo(Email);
/**
 * Xcoordinate goes first because it holds the latitude.
 */
export const ACT_PetTransport_Naviagte = ({ Xcoordinate, Ycoordinate }: Organization) => showDirections(Xcoordinate, Ycoordinate);
export const ACT_PetTransport_ShowMap_DataView = ({ Xcoordinate, Ycoordinate }: Organization) => showOnMap([Xcoordinate, Ycoordinate]);
