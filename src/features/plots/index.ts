/*
 * Tells the rest of the app what the plots feature offers: its screens, its types and the ways in.
 * The keys of screens are the names given to open, as in open('Zenmorida.PG_PlotOptions', plot),
 * so renaming one means changing its callers too. Everything is behind a dynamic import, and
 * listing a screen or model here doesn't load it.
 */
import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Zenmorida.RedirectAppURL_NewEdit': () => import('./PlotMap'),
  'Zenmorida.PG_PlotOptions': () => import('./PlotOptions'),
  'Zenmorida.PG_PlotRegulation': () => import('./land/Regulation'),
  'Zenmorida.PG_buildingVoilations': () => import('./land/Violations'),
  'Zenmorida.LandActivityHome': () => import('./activities/LandActivities'),
  'Zenmorida.PG_SubmitEnquery': () => import('./activities/Enquiry'),
  'Zenmorida.SelectSitePlanReqType': () => import('./sitePlan/RequestType'),
  'Zenmorida.PG_UploadDocuments': () => import('./sitePlan/Documents'),
  'Zenmorida.PG_DeliveryDetails': () => import('./sitePlan/Delivery'),
  'Zenmorida.VoucherResponse': () => import('./sitePlan/Voucher'),
  'Zenmorida.PG_ShowMaps': () => import('./sitePlan/MySitePlans'),
  'Zenmorida.PG_FindSitePlan': () => import('./sitePlan/Finder'),
  'Zenmorida.PG_DocViewer': () => import('./sitePlan/DocViewer'),
  'Zenmorida.LandRegistration': () => import('./LandRegistration'),
};

/** Where the types of each module are declared. */
export const models = {
  Zenmorida: [() => import('./model'), () => import('./land/model'), () => import('./activities/model'), () => import('./sitePlan/model')],
};

/**
 * All three doors lead to the same card, and ZMR alone adds a name and search words. The hub is
 * imported at the moment of opening, not together with this list.
 */
const search = async () => (await import('../hub/cardHub')).openCard('zenmorida');
/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  7000: { open: search },
  7002: { open: search },
  ZMR: {
    name: ['Land plots', 'قطع الأراضي'],
    words:
      'plot site plan regulation map land title deed floors height build violation activity owner registration bank zenmorida قطعة ارض خارطة موقعية نظام خريطة سند ملكية طوابق ارتفاع بناء مخالفة نشاط مالك تسجيل بنك',
    open: search,
  },
};
