import { choice, decimal, domain, flag, moment, number, one, secret, serverAction, text } from '../../runtime/objects';

/** How often an instalment falls due. */
export const Periods = {
  Every_1_Month: ['Every month', 'كل شهر'],
  Every_2_Months: ['Every 2 months', 'كل شهرين'],
  Every_3_Months: ['Every 3 months', 'كل ثلاثة أشهر'],
} as const;

/** The request that a person prepares, or under which the requests of old are listed. */
export class Installment_Request extends domain('Smart_Installments.Installment_Request') {
  /** Given when it is first saved. */
  Req_No = text;
  Req_Date = text;
  actionstatus = text;
  ActionStatus_AR = text;
  trackingstatus = text;
  TrackingStatus_AR = text;
  /** Whether it was saved before, and is being changed. */
  modify = flag;
  /** The numbers of vouchers that were in it, and were paid or taken into another request meanwhile. */
  LeftOut = text;

  // Whose it is.
  Customer_Name = text;
  Customer_Type = text;
  Trading_Licence = text;
  bearer = secret(text);
  HoldRelease_Bouncecheque = flag;
  BounceMessage_EN = text;
  BounceMessage_AR = text;

  // Its vouchers, and the one that the person looks up.
  ATKI = decimal;
  Total_Fees = decimal;
  T_Service = decimal;
  T_fine = decimal;
  vouhcermodified = flag;
  voucherNO = text;
  Voucher_Date = text;
  Voucher_Amount = decimal;

  // How many instalments, and how often.
  Installment_Period = choice(Periods);
  /** The largest number that is allowed, and the one that is chosen; the down payment is the first. */
  NoOfInstallments = number;
  Selected_InstallmentNumber = 0;
  /** The total for which that holds. */
  monthsInstallment = decimal;
  periodchange = flag;
  Show_DropDown_NoIns = flag;

  Attachment_count = number;

  // The down payment, with what falls due along with it.
  DownPayment = decimal;
  Tax = decimal;
  KnowledgeFees = decimal;
  InnovationFees = decimal;
  KI_Fees = decimal;
  DownTotal = decimal;
  DownDate = text;
  /** The least that it can be: what the city asks for at first. */
  DownNote = decimal;
  /** As the person types it. */
  IncreaseDown = text;
  downempty = flag;
  Downvalid = flag;
  downmaxlimit = flag;
  PaymentType = text;
  Payment_Type_AR = text;
  show_PT_DD = flag;
  show_PT_label = flag;
  show_PT_Value = flag;

  // The instalments after it: the last one takes the rest.
  Due_Amount = decimal;
  LastDue = decimal;
  day_of_Installment = number;
  /** Which ten of them are shown: the first unless the first flag is up. */
  showlistview1 = flag;
  showlistview2 = flag;
  showlistview3 = flag;
  showlistview4 = flag;
  showlistview5 = flag;
  showlistview6 = flag;
  ToggleSelectAll = flag;
}
/** What the request is about, as a server action takes it. */
export const itself = { Installment_Request: one(() => Installment_Request) };

/** A voucher that its owner has not settled yet. */
export class fetchVoucherDetails_1_3 extends domain('Smart_Installments.fetchVoucherDetails_1_3') {
  EpayVoucherRefNo = text;
  ServiceName = text;
  ServiceNameAR = text;
  VoucherStatus = text;
  VoucherType = text;
  VoucherDate = moment;
  /** 'Y' when it may be paid in instalments. */
  InstallmentEligibility = text;
  VoucherAmount = text;
  AmountDecimal = decimal;
  Fine = decimal;
  Servive = decimal;
  T_Fees = decimal;
  /** It is in the request. */
  AddFlag = flag;
  /** It may go into a request whatever its ledger. */
  block = flag;
  head = flag;
  fetchVoucherDetails_1_3_Installment_Request = one(() => Installment_Request);
}
export class fetchVoucherDetails_1_4 extends domain('Smart_Installments.fetchVoucherDetails_1_4') {
  fetchVoucherDetails_1_4_fetchVoucherDetails_1_3 = one(() => fetchVoucherDetails_1_3);
}
export class fetchVoucherDetails_1_5 extends domain('Smart_Installments.fetchVoucherDetails_1_5') {
  LineType = text;
  LedgerAlias = text;
  fetchVoucherDetails_1_5_fetchVoucherDetails_1_4 = one(() => fetchVoucherDetails_1_4);
}
/** A ledger whose vouchers may be paid in instalments. */
export class JsonObject_7 extends domain('Smart_Installments.JsonObject_7') {
  Ledger = text;
  JsonObject_7_Installment_Request = one(() => Installment_Request);
}
/** A new request for whoever asks, with all of their unsettled vouchers; nothing for a guest. */
export const SUB_UnsettledVouchers = serverAction(
  'Smart_Installments.SUB_UnsettledVouchers',
  {},
  one(() => Installment_Request),
);

// A bounced cheque can keep somebody from instalments.

export class Root_BounceCheque extends domain('Smart_Installments.Root_BounceCheque') {}
export class BounceCheque_History extends domain('Smart_Installments.BounceCheque_History') {
  /** 'Y' when there is one. */
  BounceChequeStatus = text;
  BounceCheque_History_Root_BounceCheque = one(() => Root_BounceCheque);
}
export class BounceCheque_config extends domain('Smart_Installments.BounceCheque_config') {
  /** From the server: the hold is released. As the result of the check: the person is held. */
  HoldRelease = flag;
  ErrorMessage = text;
  ErrorMessagear = text;
  MessageForEmp = text;
}
export const SUB_OVIKBounceCheque = serverAction(
  'Smart_Installments.SUB_OVIKBounceCheque',
  { customertype: text, username: text, trading_license: text },
  one(() => Root_BounceCheque),
);
export const SUB_bouncechequeConfig = serverAction(
  'Smart_Installments.SUB_bouncechequeConfig',
  { auth: secret(text) },
  one(() => BounceCheque_config),
);

/** What the instalment service knows of whoever asks. */
export class UserData extends domain('Smart_Installments.UserData') {
  Userid = text;
}
export const SUB_Getuserdata = serverAction(
  'Smart_Installments.SUB_Getuserdata',
  {},
  one(() => UserData),
);
