/*
 * Finds out who the applicant behind a reference number is and what they are offered. The first
 * function gets a login, asks about the number with its token and user name, and returns the
 * applicant with both attached. The second needs that enriched applicant, since it sends the token
 * on.
 */
import { child } from '../../../runtime';
import { accepted, tellNotFound, tellWhy } from '../answers';
import { SUB_ApplicantDetails, SUB_GetLoginParameters, SUB_ValidateApplicant, ValidateApplicantParams } from '../model';

/** The applicant behind a reference number, with what later questions need; nobody when the person was told why. */
export async function Sub_ValidateApplicant_Blocked(ReferenceNumber: string | undefined) {
  const login = await accepted(SUB_GetLoginParameters());
  if (!login) return undefined;
  const { Time_out_token: AccessToken, UserName } = login;
  const answer = await accepted(SUB_ValidateApplicant({ ParameterAccessToken: AccessToken, ReferenceNumber, UserName }));
  if (!answer) return undefined;
  const applicant = child(answer, ValidateApplicantParams);
  if (!applicant) return void tellNotFound();
  const { IS_REJ_REV_REF_NO, REJ_REV_REF_NO_MSG, IS_REJECTED, REJECTED_MSG } = applicant;
  if (IS_REJ_REV_REF_NO === 'true') return tellWhy({ Message: REJ_REV_REF_NO_MSG });
  if (IS_REJECTED === 'true') return tellWhy({ Message: REJECTED_MSG });
  // Writes into the applicant itself and returns the same object, so later steps can read the
  // token and login from it.
  return Object.assign(applicant, { AccessToken, UserName, ValidateApplicantParams_LoginParameters: login });
}

/** Where the applicant may choose, and on which conditions. */
export async function Sub_GetApplicant_Blocked(applicant: ValidateApplicantParams) {
  const { REFERENCE_NO: ReferenceNumber, AccessToken: Token } = applicant;
  const details = await accepted(SUB_ApplicantDetails({ ReferenceNumber, Token }));
  // This link lets mapOf get from a community back to the applicant and their token.
  if (details) details.ApplicantDetailsRoot_ValidateApplicantParams = applicant;
  return details;
}
