/*
 * Puts the title, the progress bar, the way back and the button around whichever step is showing.
 * The request's flags alone decide the step, and its position then picks the heading, the way back
 * and the action from parallel lists.
 */
import '../look';
import type { ReactNode } from 'react';
import { part } from '../../../kit';
import { NextStep, Page, Steps } from '../../../layouts';
import type { Pair, Screen } from '../../../runtime';
import type { CreateUserRequest } from './model';
import { ACT_ShowIdentityDetails, ACT_ShowPersonalDetails_Back, steps } from './steps';

const titles: Pair[] = [
  ['Your identity', 'هويتك'],
  ['About you', 'بياناتك الشخصية'],
  ['Your address', 'عنوانك'],
];
/**
 * In the order of steps, like titles; the first step has no way back.
 */
const ways = [undefined, ACT_ShowIdentityDetails, ACT_ShowPersonalDetails_Back];

interface Props {
  title: Pair;
  request: CreateUserRequest;
  /** What leads on from each step. */
  next: ((here: Screen) => unknown)[];
  /** What the last of them says. */
  last: Pair;
  children: ReactNode;
}

/** The frame of a form in three steps. */
export const StepFrame = part(({ title, request, next, last, children }: Props) => {
  // With IsPersonDetails set this is 1: step 2 of 3, 'About you', back to the identity, and
  // next[1] behind the button.
  const at = steps.findIndex(step => request[step]);
  const back = ways[at];
  return (
    <Page title={title} next={<NextStep text={at === steps.length - 1 ? last : ['Next', 'التالي']} run={here => next[at]!(here)} />}>
      <Steps at={at + 1} of={steps.length} title={titles[at]!} back={back && (() => back(request))} />
      {children}
    </Page>
  );
});
