/*
 * Draws a row of five doors to the ways of getting help and marks those whose flag is up on the
 * `Help` object. Four of the leads come in as props, so the page that draws the row decides what a
 * tap on them does; the chat door has a fixed one. A tap passes on the help object together with
 * the screen it was made on, which lets a lead close that screen.
 */
import './look';
import { Container, Icon, part, Row, Tap, Text } from '../../kit';
import type { Pair, Screen } from '../../runtime';
import { look } from '../../theme';
import type { IconName } from '../../theme/icons';
import { Show_FormOrWidget } from '../chat/chat';
import type { Help } from './model';

type Way = (help: Help, here: Screen) => unknown;
interface Props {
  of: Help;
  feedback: Way;
  questions: Way;
  support: Way;
  contact: Way;
}

/** The ways to get help; the one that is shown is marked. */
export const WaysToHelp = part(({ of: help, feedback, questions, support, contact }: Props) => {
  const way = (icon: IconName, text: Pair, lead: Way, isHere: boolean) => {
    // The leading space matters: it makes two class names, `helpDoorDisc helpDoorHere`, out of one
    // string.
    const here = isHere ? ' helpDoorHere' : '';
    return (
      <Tap look="helpDoor" pressed={isHere} run={screen => lead(help, screen)}>
        <Container look={`helpDoorDisc${here}`}>
          <Icon name={icon} size={22} color={look(`helpDoorDisc${here}`).icon?.color as string} />
        </Container>
        <Text grows={1.3} look={`helpDoorName${here}`} text={text} />
      </Tap>
    );
  };
  return (
    <Row look="helpDoors" role="group" label={['Ways to get help', 'طرق المساعدة']}>
      {way('megaphone', ['Feedback', 'ملاحظات'], feedback, help.IsFeedback)}
      {way('message-circle', ['Chat', 'محادثة'], Show_FormOrWidget, help.IsChat)}
      {way('circle-question-mark', ['Questions', 'الأسئلة'], questions, help.IsFaq)}
      {way('headset', ['Support', 'الدعم'], support, help.IsSupport)}
      {way('phone', ['Contact', 'اتصل بنا'], contact, help.isContactUs)}
    </Row>
  );
});
