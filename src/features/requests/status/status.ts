/*
 * Looks up the status of a request by its number. The number is cleaned and checked before the
 * server is asked, and the answer is left on the lookup record for the page to show.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { isFine } from '../../../common/forms';
import { create, message, withProgress } from '../../../runtime';
import { CheckStatus, MF_CheckStatus_CallREST } from './model';

export const DSS_CheckStstus_CreateContext = () => create(CheckStatus);

/** A number that was copied may bring blanks along, and the signs that keep it in order within an Arabic line. */
const bare = (copied = '') => copied.replace(/[\u200e\u200f\u2066-\u2069]/g, '').trim();

export const ACT_CheckStatus_GetStatus = (lookup: CheckStatus) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Check_Status', 'CheckStatus', 'Home');
    // Written back, so the field shows the very number that is checked and sent.
    const number = (lookup.requestId = bare(lookup.requestId));
    // The number goes into the JSON text below as it is; letters, digits and hyphens need no
    // escaping there. An empty number fails too.
    const isNumber = /^[-0-9A-Za-z]+$/.test(number);
    if (
      !isFine(
        lookup,
        'requestId',
        !isNumber && ['Please enter the request number, such as 24-118204.', 'يرجى إدخال رقم الطلب، مثل \u206624-118204\u2069.'],
      )
    )
      return;

    const answer = await MF_CheckStatus_CallREST({ RequestBody: `{\n"requestId":"${number}"\n}` });
    // isSuccess is a text, so it is compared with the word. Without a Number the answer counts as
    // none, and the one shown before is taken away.
    lookup.HasStatus = !!answer?.Number && answer.isSuccess !== 'false';
    lookup.CheckStatus_CheckStatusResponse = lookup.HasStatus ? answer : undefined;
    if (!lookup.HasStatus) void message(['No Data found', 'لم يتم العثور على بيانات']);
  });
