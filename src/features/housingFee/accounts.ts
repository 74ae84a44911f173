import { isFine, normalizeNumber } from '../../common/forms';
import { open, say, withProgress } from '../../runtime';
import { Get_EjariDetails, GET_HF_Details, type HousingFeeMain } from './model';

type Request = HousingFeeMain;

/** What was found belongs to the number that stands in the field. */
export const accountOf = ({ Account, AccountNumber }: Request) => (Account?.AccountNumber === AccountNumber ? Account : undefined);
export const contractOf = ({ Contract, EjariNumber }: Request) => (Contract?.EjariNumber === EjariNumber ? Contract : undefined);

const digits = 10;

/** Finds out whose account it is; whether somebody's. */
export async function GetHFDetails(request: Request) {
  const AccountNumber = (request.AccountNumber = normalizeNumber(request.AccountNumber));
  const isWhole = AccountNumber.length === digits;
  if (
    !isFine(
      request,
      'AccountNumber',
      !isWhole && ['Please enter the 10 digits of the account.', 'يرجى إدخال رقم الحساب المكون من 10 أرقام.'],
    )
  )
    return false;
  request.Account = accountOf(request) ?? (await withProgress(() => GET_HF_Details({ AccountNumber })));
  return isFine(
    request,
    'AccountNumber',
    !request.Account && ['This account number is not valid. Please check it.', 'رقم الحساب غير صالح. يرجى التحقق منه.'],
  );
}

/** Finds out who has registered the tenancy contract, where there is one; whether its number is right. */
export async function GetEjariDetails(request: Request) {
  const EjariNumber = (request.EjariNumber = normalizeNumber(request.EjariNumber));
  if (!EjariNumber) return isFine(request, 'EjariNumber', false);
  request.Contract = contractOf(request) ?? (await withProgress(() => Get_EjariDetails({ Ejari_Number: EjariNumber })));
  return isFine(
    request,
    'EjariNumber',
    !request.Contract && ['No contract is registered under this number. Please check it.', 'لا يوجد عقد مسجل بهذا الرقم. يرجى التحقق منه.'],
  );
}

/** Goes on to the home, once the account is found. */
export async function HF_Next(request: Request) {
  const areFound = [await GetHFDetails(request), await GetEjariDetails(request)];
  if (areFound.every(Boolean)) open(say(['Housing_Fee.HF_Next_EN', 'Housing_Fee.HF_Next_AR']), request);
}
