/*
 * Shows the terms and the privacy policy in a modal and takes the person's consent. One Visible
 * object carries the whole state: the section toggles and the checkbox change it, and the accept
 * button hands it to Set_UserPolicyVerification along with the ForcePrivacy that the form was
 * opened with. The two texts load as sources of their own and go through Section to Entry, which
 * picks the language.
 */
import { Button, CheckBox, Container, Failed, Modal, Icon, List, part, Row, Scroll, screen, Tap, Text, useScreen, useSource } from '../kit';
import { LanguageSwitch } from '../layouts/LanguageSwitch';
import { say, type Pair } from '../runtime';
import { hasGivenUpLoading, loadAgain } from '../runtime/screens/source';
import { PP_Ret, Set_UserPolicyVerification, TC_Ret, Visibility, Visibility_2, VisibleCreate } from './agreement';
import { TermsAndCondition_2, type PrivacyPolicy_2 } from '../features/help/model';
import type { ForcePrivacy } from './model';

export default screen(function ConsentForm(force: ForcePrivacy) {
  const visible = useSource(VisibleCreate);
  const terms = useSource(TC_Ret);
  const policy = useSource(PP_Ret);
  // Stands below all three useSource calls, because hooks have to run in the same order at every
  // drawing.
  if (!visible) return null;
  return (
    <Modal label={['Terms and privacy', 'الشروط والخصوصية']}>
      <Row>
        <Container look="fillsLine">
          <Text role="heading" look="heading" text={['Terms and privacy', 'الشروط والخصوصية']} />
        </Container>
        <LanguageSwitch />
      </Row>
      <Scroll>
        <Section
          title={['Terms & Conditions', 'الشروط والأحكام']}
          isOpen={visible.TermsAndCondition}
          toggle={() => Visibility(visible)}
          entries={terms}
        />
        <Section
          title={['Privacy policy', 'سياسة الخصوصية']}
          isOpen={visible.PrivacyPolicy}
          toggle={() => Visibility_2(visible)}
          entries={policy}
        />
      </Scroll>
      <Container look="consentActions">
        <CheckBox
          of={visible}
          at="CheckBox"
          label={['I agree to the terms and have read the privacy policy', 'أوافق على الشروط وقد قرأت سياسة الخصوصية']}
        />
        <Button look="btn" text={['Accept', 'قبول']} run={() => Set_UserPolicyVerification(visible, force)} />
      </Container>
    </Modal>
  );
});

interface SectionProps {
  title: Pair;
  isOpen: boolean;
  toggle: () => void;
  /**
   * Undefined as long as the source has given nothing. Section offers a retry just in that state,
   * so an empty array counts as an answer, not as a failed load.
   */
  entries?: (TermsAndCondition_2 | PrivacyPolicy_2)[];
}
const Section = part(({ title, isOpen, toggle, entries }: SectionProps) => {
  // Giving up and loading again are asked of the surrounding screen, not of this one list. With
  // both sections open and both lists missing, each shows its own Failed, and either one calls the
  // same loadAgain.
  const here = useScreen();
  return (
    <Container>
      <Tap look="consentHead" run={toggle} expanded={isOpen}>
        <Row look="consentHead">
          <Container look="fillsLine">
            <Text look="consentHead" text={title} />
          </Container>
          <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} color="#b71e3d" />
        </Row>
      </Tap>
      {isOpen && !entries && hasGivenUpLoading(here) && <Failed onRetry={() => loadAgain(here)} />}
      {isOpen && (
        <List of={entries} empty={['There is nothing to read here.', 'لا يوجد ما يُقرأ هنا.']}>
          {entry => <Entry of={entry} />}
        </List>
      )}
    </Container>
  );
});

const Entry = screen(function Entry(entry: TermsAndCondition_2 | PrivacyPolicy_2) {
  const { HeaderEN, HeaderAR, BodyEN, BodyAR } = entry;
  const isTerm = entry instanceof TermsAndCondition_2;
  // Header and body are picked as one pair, so they can't come from different languages. An Arabic
  // body of a term gets a blank on both sides; the check of BodyAR before it keeps a missing body
  // from becoming the text ' undefined ', which would then be drawn.
  const [header, body] = say([
    [HeaderEN, BodyEN],
    [HeaderAR, isTerm && BodyAR ? ` ${BodyAR} ` : BodyAR],
  ]);
  return (
    <Container look={say(['Container', 'Container justifyContentEnd spacingOuterRight'])}>
      {header && (
        <Container look="spacingOuterTop spacingOuterBottom">
          <Text
            look={say(['TextHeading4 servicesInputLabel font14 textBold', 'TextHeading4 servicesInputLabel font14 textBold textRight'])}
            text={header}
          />
        </Container>
      )}
      {body && <Text look={say(['servicesInputLabel font13', 'privacyArText font13 textRight'])} text={body} />}
    </Container>
  );
});
