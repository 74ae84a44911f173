import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { questions, type Question } from '../runtime/screens/messages';
import { say } from '../runtime/language';
import { look } from '../theme';
import { Button } from './Button';
import { Row } from './Container';
import { Icon } from './Icon';
import { DialogBox } from './DialogBox';
import { Text } from './Text';

const icons = { information: 'info', warning: 'triangle-alert', error: 'circle-alert', question: 'circle-question-mark' } as const;

/** What waits for an answer, over everything else. */
export const Messages = observer(() => {
  const question = questions[0];
  return question ? <Asked key={order(question)} question={question} /> : null;
});

const numbers = new WeakMap<Question, number>();
let count = 0;
/** Each question is opened anew, though another has just been answered. */
function order(question: Question) {
  if (!numbers.has(question)) numbers.set(question, ++count);
  return numbers.get(question);
}

/** A text without a title is read at once: it stands in the title's place. */
const Asked = ({ question: { kind, title, text, buttons, answer } }: { question: Question }) => (
  <View style={look('overlay overlayDimmed').container}>
    {/* In a box of its own the card grows with a long text; the overlay would cut it off. */}
    <View style={{ alignSelf: 'stretch', alignItems: 'center' }}>
      <DialogBox role="alertdialog" label={say(title ?? text)} look="messageBox">
        {title && (
          <Row>
            <Icon name={icons[kind]} size={32} color={look('messageBox').icon?.color as string} />
          </Row>
        )}
        <Text role="heading" look="messageTitle" text={say(title ?? text).trimEnd()} />
        {title && <Text look="messageText" text={say(text).trimEnd()} />}
        <Row look="messageButtons">
          {buttons.map((button, i) => (
            <Button
              key={i}
              text={say(button).trimEnd()}
              look={i === buttons.length - 1 ? 'messageButton' : 'messageButton messageButtonQuiet'}
              run={() => answer(i)}
            />
          ))}
        </Row>
      </DialogBox>
    </View>
  </View>
);
