/*
 * Finds unpaid fines by building, company or vehicle, and those of the signed-in person. The three
 * searches share one path: open picks the matching fines, joins each to its voucher and drops the
 * settled ones, and the search then builds its own objects from the result. The fourth skips the
 * list of fines and reads the owner's vouchers directly. The choices for plates are offered for
 * synchronising, and a vehicle search must match their wording.
 */
import dayjs from 'dayjs';
import { normalizeNumber } from '../../src/common/patterns';
import * as found from '../../src/features/payments/fines/model';
import * as mine from '../../src/features/payments/mine/model';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { createWithId, schemaOf } from '../../src/runtime/objects/objects';
import { answers, type Feature } from '../serve';
import { ownerOf } from '../sessions';
import { isOpen, voucherNumbered, vouchersOf } from './vouchers';

/** What a fine is for, besides its voucher. */
interface Fine {
  /**
   * The key to the amount, the service and the day of issue, which are kept with the voucher and
   * not repeated here.
   */
  voucher: string;
  /**
   * Only the time of day; the date comes from the voucher.
   */
  at: string;
  plot?: string;
  project?: string;
  licence?: string;
  /**
   * Number, source, type and colour in one text, with single spaces between.
   */
  plate?: string;
  trade?: Pair;
  /** The company's request behind it. */
  request?: string;
}
const saffron: Pair = ['Saffron Table', 'مائدة الزعفران'];
/**
 * The source stands in Arabic, but the type and colour in English, and the vehicle search compares
 * the whole text, so a change to any part stops it from matching.
 */
const plate = '48213 فارنو Private Red';
const fines: Fine[] = [
  { voucher: 'PV-3021', at: '11:05', plot: '3740162', project: '520097' },
  { voucher: 'PV-3011', at: '10:20', licence: '618204', trade: saffron, request: '24-113406' },
  { voucher: 'PV-3012', at: '09:00', licence: '618204', trade: saffron, request: '24-114871' },
  { voucher: 'PV-3001', at: '16:40', plate },
  { voucher: 'PV-3002', at: '08:15', plate },
];

/** The vouchers of all fines for what was done on a plot, the paid ones too. */
export const finesOnPlot = (number: number) =>
  fines.filter(({ plot }) => plot === String(number)).map(({ voucher }) => voucherNumbered(voucher)!);

/** The fines that are still to be paid, as each kind of answer tells them. */
const open = (isMeant: (fine: Fine) => unknown) =>
  fines.filter(isMeant).flatMap(({ voucher: number, at, trade, request }) => {
    // Every voucher number in fines must exist among the vouchers, as nothing here handles a
    // missing one.
    const voucher = voucherNumbered(number)!;
    // An empty array makes flatMap drop the fine, so paid ones vanish from all three searches.
    if (!isOpen(voucher)) return [];
    const {
      reference: FineNumber,
      service: [ServiceName, ServiceNameAR],
      issuedOn,
      fine: FineAmount,
    } = voucher;
    // The parts are kept apart because the answers differ: common goes into all of them, more only
    // into those for companies and vehicles, and each search places the number and the amount
    // under its own field names.
    return {
      number,
      FineAmount,
      request,
      common: { FineNumber, ServiceName, ServiceNameAR, FineIssueDate: dayjs(issuedOn).format('DD/MM/YYYY') },
      more: { FineIssueTime: at, TradeNameEN: trade?.[0], TradeNameAR: trade?.[1] },
    };
  });
/**
 * The status is set only when nothing was found; otherwise it stays undefined.
 */
const statusOf = ({ length }: unknown[]) => (length ? undefined : 'No records');

const bySearch = answers(found, {
  MF_Buidling_CallREST({ ParcelID, ProjectNo }) {
    // Either number is enough. The test for plot comes first, so fines without one can't match,
    // whatever an empty search field is normalised to.
    const theirs = open(({ plot, project }) => plot && (plot === normalizeNumber(ParcelID) || project === normalizeNumber(ProjectNo)));
    // Built from the top down, since each object names its parent: the response points to the
    // root, the results to the response and each fine to the results. The root is returned even
    // when there are no fines.
    const root = create(found.Building_Root);
    const response = create(found.FetchBuildingFineResponse, { Status: statusOf(theirs), FetchBuildingFineResponse_Building_Root: root });
    const results = create(found.Building_Results, { Building_Results_FetchBuildingFineResponse: response });
    for (const { number, FineAmount, common } of theirs)
      create(found.Building_JsonObject, { ...common, EpayPvNumber: number, FineAmount, Building_JsonObject_Building_Results: results });
    return root;
  },
  MF_Company_CallREST({ License_Num }) {
    // Fines without a licence are ruled out first, as with plots above.
    const theirs = open(({ licence }) => licence && licence === normalizeNumber(License_Num));
    const root = create(found.Comapny_Root);
    const response = create(found.FetchCompanyFineResponse, { Status: statusOf(theirs), FetchCompanyFineResponse_Comapny_Root: root });
    const results = create(found.Company_Results, { Company_Results_FetchCompanyFineResponse: response });
    // The voucher number fills two fields here, and the company's request goes along as the
    // reference.
    for (const { number, FineAmount, request, common, more } of theirs) {
      create(found.Company_JsonObject, {
        ...common,
        ...more,
        OVIKVoucherNo: number,
        SourceSystemVoucherNumber: number,
        SourceSystemAppRefNo: request,
        FineAmount,
        Company_JsonObject_Company_Results: results,
      });
    }
    return root;
  },
  MF_Vehicle_CallREST({ PlateNumber, PlateSource, PlateType, PlateColor }) {
    // Only the number is normalised; source, type and colour must be equal to the letter, in the
    // same order as in the stored plate.
    const theirs = open(fine => fine.plate === [normalizeNumber(PlateNumber), PlateSource, PlateType, PlateColor].join(' '));
    const root = create(found.VehicleRoot);
    const response = create(found.FetchVehicleFineResponse, { Status: statusOf(theirs), FetchVehicleFineResponse_VehicleRoot: root });
    const results = create(found.VehicleResults, { Results_FetchVehicleFineResponse: response });
    // This answer carries the amount as text with two decimals, while the other searches pass it
    // on as it is.
    for (const { number, FineAmount, common, more } of theirs)
      create(found.VehicleResponse, {
        ...common,
        ...more,
        OVIKVoucherNo: number,
        FineAmount: FineAmount.toFixed(2),
        VehicleResponse_Results: results,
      });
    return root;
  },
});

const byIdentity = answers(mine, {
  MF_QZFines_EmiratesID(_, session) {
    const answer = create(mine.Results);
    // A voucher counts as a fine here when it is open and its fine is above zero; vouchers without
    // one are passed over. The amount is a decimal object, hence gt instead of an operator.
    for (const { number, fine, state, issuedOn, service } of vouchersOf(ownerOf(session)).filter(
      voucher => isOpen(voucher) && voucher.fine.gt(0),
    )) {
      // The date goes out as the voucher holds it, not as DD/MM/YYYY text.
      create(mine.JsonObject_QZFinesUser, {
        OVIKVoucherNo: number,
        FineAmount: fine,
        FineStatus: state,
        FineIssueDate: issuedOn,
        ServiceName: service[0],
        ServiceNameAR: service[1],
        JsonObject_QZFinesUser_Results: answer,
      });
    }
    return answer;
  },
});
export const actions: Feature['actions'] = { ...bySearch, ...byIdentity };

// oxfmt-ignore
const plates: { [Kind: string]: Pair[] } = {
  Source: [['Varno', 'فارنو'], ['Marjana', 'مرجانة']],
  Type: [['Private', 'خصوصي'], ['Taxi', 'أجرة'], ['Transport', 'نقل'], ['Motorcycle', 'دراجة نارية']],
  Color: [['Red', 'أحمر'], ['White', 'أبيض'], ['Blue', 'أزرق'], ['Green', 'أخضر']],
};
/**
 * Makes one object for each choice, ten in all. The id comes from the kind and the English value,
 * such as plate-Color-Red, so it is the same on every call; two choices of one kind therefore need
 * different English values.
 */
export const synchronised: Feature['synchronised'] = () =>
  Object.entries(plates).flatMap(([Kind, choices]) =>
    choices.map(([ValueEn, ValueAr]) =>
      createWithId(schemaOf(found.VeichleDropDown), `plate-${Kind}-${ValueEn}`, { Kind, ValueEn, ValueAr }),
    ),
  );
