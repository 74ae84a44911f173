import { decimal, domain, flag, number, one, serverAction, text } from '../../../runtime/objects';
import { Plot } from '../model';

// What may be built on a plot.

export class RESPONSE extends domain('Zenmorida.RESPONSE', Plot) {}
export class ZONINGREGULATIONS extends domain('Zenmorida.ZONINGREGULATIONS') {
  ZONINGREGULATIONS_RESPONSE = one(() => RESPONSE);
}
export class REGULATION extends domain('Zenmorida.REGULATION') {
  LAND_USE_E = text;
  LAND_USE_A = text;
  FLOORS_E = text;
  FLOORS_A = text;
  /** The share of the plot that may be built on, in percent. */
  COVERAGE = number;
  /** How far from the edges, in metres. */
  SETBACK = number;
  REGULATION_ZONINGREGULATIONS = one(() => ZONINGREGULATIONS);
}
export class COASTALDETAILS extends domain('Zenmorida.COASTALDETAILS') {
  /** To the water, in metres. */
  DISTANCE = number;
  RULE_E = text;
  RULE_A = text;
  COASTALDETAILS_RESPONSE = one(() => RESPONSE);
}
export class METRODETAILS extends domain('Zenmorida.METRODETAILS') {
  STATION_E = text;
  STATION_A = text;
  /** To the station, in metres. */
  DISTANCE = number;
  RULE_E = text;
  RULE_A = text;
  METRODETAILS_RESPONSE = one(() => RESPONSE);
}
export const ACT_GetPlotRegulation = serverAction(
  'Zenmorida.ACT_GetPlotRegulation',
  { plotNumber: text },
  one(() => RESPONSE),
);

/** Where a plot lies. */
export class PlotArea extends domain('Zenmorida.PlotArea') {
  COMMUNITY_E = text;
  COMMUNITY_A = text;
  ADDRESS_E = text;
  ADDRESS_A = text;
  /** In square metres. */
  SIZE = number;
}
export const ACT_GetPlotArea = serverAction(
  'Zenmorida.ACT_GetPlotArea',
  { plotNumberFirstThree: text, plotNumber: text },
  one(() => PlotArea),
);

// What was built or done there against the rules.

export class Violations_Root extends domain('Zenmorida.Violations_Root', Plot) {
  /** "success" when the city has looked. */
  Status = text;
}
export class Violations extends domain('Zenmorida.Violations') {
  Violations_Violations_Root = one(() => Violations_Root);
}
export class SingleViolation extends domain('Zenmorida.SingleViolation') {
  DESC_E = text;
  DESC_A = text;
  /** As people read it. */
  DATE = text;
  FINE_NUMBER = text;
  VOUCHER_NO = text;
  AMOUNT = decimal;
  IS_PAID = flag;
  /** Its details are unfolded. */
  show = flag;
  SingleViolation_Violations = one(() => Violations);
}
export const MF_GetBuildingViolations = serverAction(
  'Zenmorida.MF_GetBuildingViolations',
  { plotNumber: text },
  one(() => Violations_Root),
);
