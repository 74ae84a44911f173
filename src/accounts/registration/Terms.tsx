/*
 * Shows links to the terms and the privacy policy above the box for agreeing to the terms.
 */
import { CheckBox, Container, screen, Tap, Text } from '../../kit';
import type { CreateUserRequest } from './model';
import { ACT_ShowPolicy, ACT_ShowTermsCondition } from './registration';

/**
 * The tick is bound to TermsandConditions on the request itself, so it goes along with whatever is
 * submitted and needs no state here.
 */
export const Terms = screen(function Terms(request: CreateUserRequest) {
  return (
    <Container look="accountCard">
      <Tap role="link" look="linkLine" run={ACT_ShowTermsCondition}>
        <Text look="linkLine" text={['Read the terms and conditions', 'قراءة الشروط والأحكام']} />
      </Tap>
      <Tap role="link" look="linkLine" run={ACT_ShowPolicy}>
        <Text look="linkLine" text={['Read the privacy policy', 'قراءة سياسة الخصوصية']} />
      </Tap>
      <CheckBox of={request} at="TermsandConditions" label={['I agree to the terms and conditions', 'أوافق على الشروط والأحكام']} />
    </Container>
  );
});
