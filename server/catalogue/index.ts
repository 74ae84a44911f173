import * as model from '../../src/features/catalogue/model';
import { QZservicesList } from '../../src/features/catalogue/model';
import { createWithId, schemaOf } from '../../src/runtime/objects/objects';
import { affairsOf } from '../dashboard/affairs';
import { answers, HttpError, type Feature } from '../serve';
import type { Session } from '../sessions';
import { serviceNumbered, services, type Service } from './services';

/** The numbers by which the waste department knows its services, where they differ. */
const numberThere: Record<string, string | undefined> = { '168': '18' };

/** Each service is the same one on every device, whenever it is synchronised. */
const entry = ({ number, category, name, description, time, department, isOffered }: Service) =>
  createWithId(schemaOf(QZservicesList), `service-${number}`, {
    Unique_Number: number,
    category_id: category,
    service_status: isOffered,
    service_title_en: name[0],
    service_title_ar: name[1],
    serviceEN: name[0],
    serviceAR: name[1],
    description_en: description[0],
    description_ar: description[1],
    sla: time,
    organization_unit_en: department[0],
    organization_unit_ar: department[1],
    ServiceId: numberThere[number] ?? number,
  }) as QZservicesList;

export const synchronised: Feature['synchronised'] = () => services.map(entry);

/** They belong to the session's own person or guest, whatever the app says. */
function keepFavourite({ UniqueNumber = '', Selected }: { UniqueNumber?: string; Selected?: boolean }, session: Session) {
  if (!serviceNumbered(UniqueNumber)) throw new HttpError(400);
  const affairs = affairsOf(session);
  const others = affairs.favourites.filter(number => number !== UniqueNumber);
  affairs.favourites = Selected ? [...others, UniqueNumber] : others;
}

export const actions = answers(model, {
  SelectFavourite: keepFavourite,
  SelectFavourite_DeviceBased: keepFavourite,
  IsFavourite: ({ UniqueNumber = '' }, session) => affairsOf(session).favourites.includes(UniqueNumber),
});
