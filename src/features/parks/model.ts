import { decimal, domain } from '../../runtime/objects';

/** A route from where the person is to a park. */
export class Composite_Loc extends domain('Varno_Park_And_Beaches.Composite_Loc') {
  origin_lat = decimal;
  origin_lng = decimal;
  dest_lat = decimal;
  dest_lng = decimal;
}
