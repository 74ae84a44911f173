import { decimal, domain, flag, number, secret, serverAction, text, one } from '../../../runtime/objects';
import { itself } from '../model';

/** A number of instalments to choose. */
export class No_Of_Installments extends domain('Smart_Installments.No_Of_Installments') {
  NoOfInstallments_Value = 0;
}

export class InstalmentNumber extends domain('Smart_Installments.InstalmentNumber') {
  ValidNo = flag;
  Original_InstalmentNumber = number;
}
/** The largest number of instalments that the city allows. */
export const SUB_getInstalmentNumber = serverAction(
  'Smart_Installments.SUB_getInstalmentNumber',
  { service: decimal, Installment_Period: text, customertype: text, fine: decimal, auth: secret(text) },
  one(() => InstalmentNumber),
);
/** Puts the down payment for the chosen number on the request, with its date, tax and fees. */
export const SUB_PricePlan = serverAction('Smart_Installments.SUB_PricePlan', itself, flag);
