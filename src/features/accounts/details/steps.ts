/*
 * Names the form's steps in their order, on which StepFrame bases its positions, and moves between
 * them.
 */
import type { CreateUserRequest } from './model';

export const steps = ['IsIdentityDetails', 'IsPersonDetails', 'IsAddressDetails'] as const;

/**
 * Writes all three flags each time, so that exactly one is true afterwards.
 */
export function showStep(request: CreateUserRequest, shown: (typeof steps)[number]) {
  for (const step of steps) request[step] = step === shown;
}

/** The ways back check nothing. */
export const ACT_ShowIdentityDetails = (request: CreateUserRequest) => showStep(request, 'IsIdentityDetails');
export const ACT_ShowPersonalDetails_Back = (request: CreateUserRequest) => showStep(request, 'IsPersonDetails');
