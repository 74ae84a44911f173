import { day, decimal, domain, one, serverAction, some, text } from '../../runtime/objects';
import { Root } from '../requests/model';
import { ofRequest } from '../requests/sending/model';

/** What the city has under the number of an account. */
export class Account extends domain('Housing_Fee.Account') {
  AccountNumber = text;
  /** Of several holders the first stands before a "/". */
  OwnerName = text;
  OwnerNameAr = text;
  PremiseNo = text;
  ContractAccountAddress = text;
  ContractAccountAddressAr = text;
  /** The fee of a month. */
  BilledAmount = decimal;
  /** When the tenancy began. */
  TenancyContractEDate = day;
}
/** Nothing where no account has this number. */
export const GET_HF_Details = serverAction(
  'Housing_Fee.GET_HF_Details',
  { AccountNumber: text },
  one(() => Account),
);

export class Contract extends domain('Housing_Fee.Contract') {
  EjariNumber = text;
  RegisteredBy = text;
  RegisteredByAr = text;
}
/** Nothing where no tenancy contract is registered under this number. */
export const Get_EjariDetails = serverAction(
  'Housing_Fee.Get_EjariDetails',
  { Ejari_Number: text },
  one(() => Contract),
);

/** A kind of home, or an area of the city. */
export class Listed extends domain('Housing_Fee.Listed') {
  Identity = text;
  NameEn = text;
  NameAr = text;
}
export const RET_Property = serverAction(
  'Housing_Fee.RET_Property',
  {},
  some(() => Listed),
);
export const RET_Area = serverAction(
  'Housing_Fee.RET_Area',
  {},
  some(() => Listed),
);

/** A request about the housing fee of an account. */
export class HousingFeeMain extends domain('Housing_Fee.HousingFeeMain', Root) {
  AccountNumber = text;
  /** What was found under the account's number. */
  Account = one(() => Account);
  /** The number of the tenancy contract. */
  EjariNumber = text;
  Contract = one(() => Contract);
  PropertyID = text;
  areaID = text;
}

/** What becomes of a request. */
export class Root_2 extends domain('Housing_Fee.Root_2') {
  /** "Success" where it was accepted. */
  Status = text;
  /** Why it wasn't. */
  Message = text;
  ReferenceNumber = text;
}
export const HF_FinalSubmit = serverAction(
  'Housing_Fee.HF_FinalSubmit',
  {
    ...ofRequest,
    AccountNumber: text,
    EjariNumber: text,
    PropertyID: text,
    areaID: text,
    /** In which the answer speaks: "en" or "ar". */
    Lan: text,
  },
  one(() => Root_2),
);
