/*
 * Makes the search object behind the pay card, sets it back to paying at once, and starts the
 * search with service names from the settings.
 */
import { create, setting } from '../../../runtime';
import { search } from '../model';
import { ACT_SearchAndPay } from './search';

// The pay card of the home screen.

export const DS_CreateSearchContext = () => create(search);

/**
 * A number that was already typed stays in search.value.
 */
export function PayInstantly(search: search) {
  search.PayInstantlyBool = false;
  search.HasValidationError = false;
}

export const ACT_SearchAndPay_Instantly = (search: search) =>
  ACT_SearchAndPay(search, setting('CommonModule.Adhocpayment'), setting('CommonModule.Adhocpayment_AR'));
