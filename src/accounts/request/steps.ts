/*
 * Keeps the form on one step: showStep sets all three flags together, so exactly one is true
 * afterwards, and both ways back go through it.
 */
import type { CreateUserRequest } from './model';

type Step = 'IsIdentityDetails' | 'IsPersonDetails' | 'IsAddressDetails';

export function showStep(request: CreateUserRequest, step: Step) {
  request.IsIdentityDetails = step === 'IsIdentityDetails';
  request.IsPersonDetails = step === 'IsPersonDetails';
  request.IsAddressDetails = step === 'IsAddressDetails';
}

/** The ways back check nothing. */
export const ACT_ShowIdentityDetails = (request: CreateUserRequest) => showStep(request, 'IsIdentityDetails');
export const ACT_ShowPersonalDetails_Back = (request: CreateUserRequest) => showStep(request, 'IsPersonDetails');
