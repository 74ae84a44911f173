/*
 * Opens the tour page, fetches the stops of the chosen tour and leads to a stop from the park's
 * gate.
 */
import Big from 'big.js';
import { create, open } from '../../../runtime';
import { openDirections, parkGate } from '../places/directions';
import { ByLocation_JsonObject } from '../places/model';
import { logged } from './logged';
import { DS_GetTourData_MF, TourOptions, type TourData_2 } from './model';

export function ACT_ShowTour() {
  logged('Take_Tour');
  open('Al_Sorvel.TourPage', create(TourOptions));
}

/**
 * Turns the choice's keys into the names the server action is sent: Beach_Tou becomes 'BeachTour'.
 */
const tours = {
  Beach_Tou: 'BeachTour',
  General_Tour: 'GeneralTour',
  Kids_Tour: 'KidsTour',
  Smart_Tour: 'SmartTour',
  Family_Tour: 'FamilyTour',
  Special_Tour: 'SpecialTour',
} as const;

/** The stops of the chosen tour; before a choice, of the general one. */
export function DS_GetTourData({ TourName = 'General_Tour' }: TourOptions) {
  logged('GET_TourData');
  return DS_GetTourData_MF({ Tour: tours[TourName] });
}

/**
 * Builds a new target, so the stop keeps its text coordinates while the route gets decimals.
 */
export const ACT_NavigateToTourPage = ({ PlaceLatitude = '', PlaceLongitude = '' }: TourData_2) =>
  openDirections(create(ByLocation_JsonObject, { ...parkGate, PlaceLatitude: Big(PlaceLatitude), PlaceLongitude: Big(PlaceLongitude) }));
