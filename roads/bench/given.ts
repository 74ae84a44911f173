/*
 * Holds the one record that the bench screens bind their widgets to, with the action and texts
 * they share. Since it lives as long as the module, values stay from one screen to the next.
 */
import { create, domain, flag, say, secret, text } from '../../src/runtime';
import { toAction } from '../../src/widgets/widget';

/** What the widgets are given to show, and where they write. */
class Given extends domain('Bench.Given') {
  Runs = 0;

  Code = text;
  Address = text;
  Token = secret(text);
  Content = secret(text);
  Picture = secret(text);
  Type = text;
  Name = text;
  Stored = text;
  Description = text;

  Spoken = text;
  Sound = text;
  Chart = text;
  Duration = text;
  Alert = '3000';
  MustUpdate = flag;
  Key = secret(text);

  Latitude = '25.264601';
  Longitude = '55.311586';
  ToLatitude = text;
  ToLongitude = text;
  All = '/gateway/pets/petOrganization';
  Shops = '/gateway/pets/petOrganization?type=Pet_stores';
  Clinics = '/gateway/pets/petOrganization?type=Veterinary_clinics';
  Title = text;
  Phone = text;
  /**
   * Latitude and longitude alternate; the last pair repeats the first, closing a ring of four
   * corners.
   */
  Shape = '25.264455,55.311406,25.264832,55.311761,25.264476,55.3123,25.264099,55.311945,25.264455,55.311406';
  Point = '25.264467,55.311853';
  Number = '24602 79549';
}
export const given = create(Given);

/** The action of every widget: it is counted. */
export const counted = toAction(() => void (given.Runs += 1));

/**
 * A function, so the texts are chosen at each call, not once at load.
 */
export const texts = () => ({
  serviceError: say(['Service not reachable, try again later', 'لا يمكن الوصول للخدمة حاليًا ، حاول مرة أخرى في وقت لاحق']),
  serviceEmptyRecord: say(['No record found', 'لا يوجد سجلات']),
});
