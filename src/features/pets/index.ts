/*
 * Ties the pet services to the rest of the app with three tables: screen names and their pages,
 * the module and its type declarations, and catalogue codes and what they open. Each entry loads
 * its code through import() when its function is called. A name given to open has to be a key
 * here, and the variants for two languages lead to one component: 'Pimzo.AdoptPet_Page' and
 * 'Pimzo.AdoptPet_Page_Ar' both load AdoptionList, which picks its texts itself.
 */
import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Pimzo.Pimzo_Home_Page': () => import('./PetHome'),

  'Pimzo.AdoptPet_Page': () => import('./adoption/AdoptionList'),
  'Pimzo.AdoptPet_Page_Ar': () => import('./adoption/AdoptionList'),
  'Pimzo.Pets_Entity_View_Eng': () => import('./adoption/PetDetails'),
  'Pimzo.Pets_Entity_View_Ar': () => import('./adoption/PetDetails'),

  'Pimzo.PetTransport_View': () => import('./transport/Organisation'),
  'Pimzo.PetTransport_View_Ar': () => import('./transport/Organisation'),

  'Pimzo.AddPet_Page': () => import('./registration/AddPet'),
  'Pimzo.Retrieve_PetInfo_Page': () => import('./registration/FindPet'),
  'Pimzo.VerifyOwner_Page_Eng': () => import('./registration/VerifyOwner'),
  'Pimzo.VerifyOwner_Page_Ar': () => import('./registration/VerifyOwner'),

  'Pimzo.AddPet_Map_Page': () => import('./clinics/ClinicsMap'),
  'Pimzo.AddPet_Map_Page_Ar': () => import('./clinics/ClinicsMap'),
  'Pimzo.Show_Map_Address': () => import('./clinics/Outlet'),
  'Pimzo.Show_Map_Address_Ar': () => import('./clinics/Outlet'),

  'Pimzo.ReportStray_Page': () => import('./stray/Animal'),
  'Pimzo.ReportStray_Page_Ar': () => import('./stray/Animal'),
  'Pimzo.Stray_MoreDetail_Page': () => import('./stray/MoreDetails'),
  'Pimzo.Stray_MoreDetail_Page_Ar': () => import('./stray/MoreDetails'),
  'Pimzo.Stray_LocationTime_Page': () => import('./stray/PlaceAndTime'),
  'Pimzo.Stray_LocationTime_Page_Ar': () => import('./stray/PlaceAndTime'),
  'Pimzo.Stray_Contact_Page': () => import('./stray/Reporter'),
  'Pimzo.Stray_Contact_Page_Ar': () => import('./stray/Reporter'),
};

/** Where the types of each module are declared. */
export const models = {
  Pimzo: [
    () => import('./model'),
    () => import('./adoption/model'),
    () => import('./transport/model'),
    () => import('./registration/model'),
    () => import('./stray/model'),
  ],
};

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  PMZ: {
    name: ['Pet services', 'خدمات الحيوانات الأليفة'],
    words:
      'adopt adoption dog dogs puppy cat kitten found stray microchip chip tag register vet clinic shelter transport travel plane abroad تبني كلب جرو قطة قطط وجدت عثرت ضال شريحة بطاقة تسجيل عيادة بيطري مأوى نقل سفر طائرة حيوان',
    // The import waits inside open, so the name and the search words are at hand without loading
    // the pet code.
    open: async () => (await import('./pets')).ShowPimzo(),
  },
  VET: {
    name: ['Vets and pet shops', 'العيادات البيطرية ومتاجر الحيوانات'],
    words: 'near veterinary clinic doctor animal store food sick عيادة دكتور طبيب بيطري حيوان متجر محل طعام مريض',
    // Goes to the map without passing the pet home page, so Act_AddPetMap has to prepare all that
    // the map needs. If no position is found, no page opens.
    open: async () => (await import('./clinics/map')).Act_AddPetMap(),
  },
};
