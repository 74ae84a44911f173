import { choice, domain, flag, local, serverAction, some, text } from '../../runtime/objects';

/** One of the city's services, as the device knows them all. */
export class QZservicesList extends domain('QZ_24_7_Main.QZservicesList') {
  /** The number by which everybody names the service. */
  Unique_Number = text;
  category_id = text;
  /** Whether the service is offered. */
  service_status = flag;
  service_title_en = text;
  service_title_ar = text;
  serviceEN = text;
  serviceAR = text;
  description_en = text;
  description_ar = text;
  /** "Immediate", "NA" or a number of working days. */
  sla = text;
  organization_unit_en = text;
  organization_unit_ar = text;
  /** The number by which the department that serves the request knows it. */
  ServiceId = text;

  // The sections in which an open catalogue lists the service: several catalogues can be open at once.
  QZservicesList_Hide_Buildings = local(some(() => Hide));
  QZservicesList_Hide_FoodHSafety = local(some(() => Hide));
  QZservicesListWasteDrainage_Hide = local(some(() => Hide));
  QZservicesListEnvironment_Hide = local(some(() => Hide));
  QZservicesList_Hide_Pets = local(some(() => Hide));
  QZservicesList_Hide_Community = local(some(() => Hide));

  // The searches that have found the service, by the section in which they show it.
  BuildingServices_QZService_Root = local(some(() => QZService_Root));
  FoodHealthServices_QZService_Root = local(some(() => QZService_Root));
  ParkLeisure_QZService_Root = local(some(() => QZService_Root));
  DrainageWM_QZService_Root = local(some(() => QZService_Root));
  EnvironmentPestControl_QZService_Root = local(some(() => QZService_Root));
  PetControl_QZService_Root = local(some(() => QZService_Root));
  CommunityServices_QZService_Root = local(some(() => QZService_Root));
}

/** What people read about a service before they use it. */
export class ServiceCard_Details extends domain('FoodServices.ServiceCard_Details') {
  TitleEN = text;
  TitleAR = text;
  DescriptionEN = text;
  DescriptionAR = text;
  /** The time to serve. */
  SLA_EN = text;
  SLA_AR = text;
  DepartmentEN = text;
  DepartmentAR = text;
}

const communities = {
  Land_Building___Construction: ['Land, Building and Construction', 'الأراضي و أعمال البناء والتشييد'],
  Pets___Animals: ['Pets', 'الحيوانات الأليفة'],
} as const;

/** What a page that lists services knows of its sections: which are opened to their full lists, and how they are headed. */
export class Hide extends domain('QZ_24_7_Main.Hide') {
  Hide_Services_building = flag;
  Hide_Safety_services = flag;
  Hide_waste_services = flag;
  Hide_env_services = flag;
  Hide_Pets_Services = flag;
  Hide_Community_Services = flag;
  Hide_Services_mostUsed = flag;
  Community = choice(communities);
  Building_Header_EN = text;
  Building_Header_Ar = text;
  Health_Header_En = text;
  Health_Header_Ar = text;
  Food_Header_En = text;
  Food_Header_Ar = text;
  Drainage_Header_En = text;
  Drainage_Header_Ar = text;
  Waste_Header_En = text;
  Waste_Header_Ar = text;
  Environment_Header_En = text;
  Environment_Header_Ar = text;
  Pest_Header_EN = text;
  Pest_Header_Ar = text;
  hide_header = flag;
  /** Where the page came from. */
  HIde_New = text;
  /** The service was opened as a favourite. */
  IsFav = flag;
  /** The page that a tile of its own has opened. */
  Page_Name = text;
}

/** What one search has found: the services hang on it by section. */
export class QZService_Root extends domain('QZ_24_7_Main.QZService_Root') {
  IsBuildingandConstruction = flag;
  IsFoodHealthandSafety = flag;
  IsFoodandSafety = flag;
  IsWasteManagement = flag;
  IsDrainageSewage = flag;
  IsEnvironment = flag;
  /** Community services. */
  IsPestControl = flag;
  IsPetsAndAnimals = flag;
  IsParksLeisureTours = flag;
  /** Pages of the app. */
  IsOthers = flag;
  NoDataFound = true;
  KeyWord = text;
  /** The flag of the group in which the best of them stands: it comes first. */
  BestGroup = text;
}

const favourite = {
  Selected: flag,
  UniqueNumber: text,
  CategoryID: text,
  ServiceID: text,
  ServiceNameEn: text,
  ServiveNameAr: text,
  ServiceHeader_En: text,
  ServiceHeader_Ar: text,
  MainID: text,
  MainServiceEn: text,
  MainServiceAR: text,
};
/** Keeps a service among the favourites, or no longer: those of a signed-in person, and those of a device. */
export const SelectFavourite = serverAction('QZ_24_7_Main.SelectFavourite', { ...favourite, PortalUser: text });
export const SelectFavourite_DeviceBased = serverAction('QZ_24_7_Main.SelectFavourite_DeviceBased', { ...favourite, UniqueID: text });
export const IsFavourite = serverAction('QZ_24_7_Main.IsFavourite', { UniqueNumber: text }, flag);
