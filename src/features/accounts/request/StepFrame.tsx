/*
 * Lays out one step of the registration form around the fields passed as children. The place of
 * the first step that is set on the request decides the title, the progress and the step that
 * going back leads to. StepButtons draws the pair of buttons and leaves what they do to its
 * caller.
 */
import '../look';
import { useEffect, type ReactNode } from 'react';
import { Button, Container, part, ProgressBar, Row, Scroll, Text, useHere } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import type { Pair, Screen } from '../../../runtime';
import type { CreateUserRequest } from './model';
import { showStep, steps } from './steps';

const titles: Pair[] = [
  ['Step 1 of 3: your identity', 'الخطوة 1 من 3: هويتك'],
  ['Step 2 of 3: about you', 'الخطوة 2 من 3: بياناتك الشخصية'],
  ['Step 3 of 3: your address', 'الخطوة 3 من 3: عنوانك'],
];

/** The frame of a form in three steps; each begins at its top, and going back leads to the one before. */
export const StepFrame = part(({ request, children }: { request: CreateUserRequest; children: ReactNode }) => {
  const here = useHere();
  // At least one step must be set, since -1 has no title. With only the second set, this gives 1:
  // the second title and a progress of 2.
  const at = steps.findIndex(step => request[step]);
  const title = titles[at]!;
  useEffect(() => {
    const before = steps[at - 1];
    // On the first step there is none before, so undefined is handed over instead of a function.
    here.setStepBefore(before && (() => showStep(request, before)));
  }, [at]);
  return (
    <HeaderLayout title={['Registration Public User', 'تسجيل مستخدم']} scroll="none">
      <Scroll key={at}>
        <Container look="accountPage">
          <Text role="heading" look="accountTitle" text={title} />
          <Container look="accountSteps">
            <ProgressBar to={steps.length} value={at + 1} label={title} />
          </Container>
          {children}
        </Container>
      </Scroll>
    </HeaderLayout>
  );
});

interface Props {
  back(): unknown;
  next(here: Screen): unknown;
  caption?: Pair;
}
export const StepButtons = part(({ back, next, caption = ['Next', 'التالي'] }: Props) => (
  <Row look="accountButtons">
    <Button look="btnSecondary accountButton" text={['Back', 'السابق']} run={back} />
    <Button look="ActionButton accountButton" text={caption} run={next} />
  </Row>
));
