/*
 * Lists the plots of the person in the session and gives out the papers about them. MyParcels
 * gathers owned plots and a reserved one through plotsOf and hangs them on a tree of objects below
 * one root. The paper numbers in that list come back in the two document calls, where own checks
 * that the paper belongs to the asker before its key or content leaves.
 */
import * as model from '../../src/features/housing/mine/model';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { plotNumbered, sizeOf } from '../maps/ground/plots';
import { pictureOf } from '../maps/plotPicture';
import type { Person } from '../people';
import { plotsOwnedBy } from '../plots/owners';
import { sitePlanOf } from '../plots/sitePlans';
import { answers, HttpError } from '../serve';
import { isGuest, speaksArabic, type Session } from '../sessions';
import { chooserBehind } from './applicants';
import { address, keyTo, paperOf } from './papers';

/**
 * MyParcels tells entitlements apart by identity, so plots must share these two constants and not
 * copies of them.
 */
const owned: Pair = ['Owned', 'ملكية'];
const given: Pair = ['Reserved for a home', 'محجوزة للسكن'];

/** The land register doesn't know a reserved plot yet: its site map stands on the paper about the reservation. */
function plotsOf(person: Person): (readonly [plot: number, entitlement: Pair, sitePlan?: string])[] {
  const { plot: reserved, reference } = chooserBehind(person) ?? {};
  return [
    ...plotsOwnedBy(person.id).map(plot => [plot, owned, sitePlanOf(plot, person.id)?.number] as const),
    ...(reserved ? [[reserved, given, reference] as const] : []),
  ];
}

/** A paper, for its owner alone. */
function own(number: string | undefined, { person }: Session) {
  // Somebody else's number and one that doesn't exist end in the same 403, so the answer doesn't
  // tell which it was.
  const paper = paperOf(person, number);
  if (!person || !number || !paper) throw new HttpError(403);
  return { person, number, paper };
}

export const actions = answers(model, {
  MyParcels(_, session) {
    const { person } = session;
    // Guests get an empty list, but still the whole frame of root, response and details.
    const plots = person && !isGuest(session) ? plotsOf(person) : [];
    const root = create(model.Root_parcel, { ShowCommList: true, ShowEntitList: true, AppUrl: address });
    const response = create(model.Service_response_parcel, { Service_response_parcel_Root_parcel: root });
    const details = create(model.ParcelDetails_parcel, { ParcelDetails_parcel_Service_response_parcel: response });
    // The names taken apart here are those of the model, so they go into the object below
    // unchanged.
    for (const [number, [EntitlementEn_parcel, EntitlementAr_parcel], DocumentId_parcel] of plots) {
      const plot = plotNumbered(number)!;
      const [CommNameEn_parcel, CommNameAr_parcel] = plot.block.district.name;
      create(model.JsonObject_parcel, {
        ItemOpen: true,
        ParcelNumber: number,
        Area: sizeOf(plot),
        CommNameEn_parcel,
        CommNameAr_parcel,
        EntitlementEn_parcel,
        EntitlementAr_parcel,
        Picture: pictureOf(number, speaksArabic(session)),
        DocumentId_parcel,
        JsonObject_parcel_ParcelDetails_parcel: details,
      });
    }
    const communities = new Set(plots.map(([plot]) => plotNumbered(plot)!.block.district.name));
    for (const [CommNameEn_parcel, CommNameAr_parcel] of communities)
      create(model.Community_Filter, { CommNameEn_parcel, CommNameAr_parcel, Community_Filter_Root_parcel: root });
    // Three owned plots and a reserved one give two entries here, because the set compares the
    // pairs by reference.
    for (const [EntitlementEn_parcel, EntitlementAr_parcel] of new Set(plots.map(([, entitlement]) => entitlement)))
      create(model.Entitlement_Filter, { EntitlementEn_parcel, EntitlementAr_parcel, Entitlement_Filter_Root_parcel: root });
    return root;
  },
  MF_SitePlanDocument_Token({ documentID }, session) {
    // This throws before keyTo runs, so no key comes into being for a paper that isn't the
    // asker's.
    const { number, person } = own(documentID, session);
    return keyTo(number, person);
  },
  MF_Get_Document_Dtls_By_Id: ({ documentId }, session) => own(documentId, session).paper,
});
