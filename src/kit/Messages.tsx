import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { questions, type Question } from '../runtime/screens/messages';
import { say, type Pair } from '../runtime/language';
import { look } from '../theme';
import { Button } from './Button';
import { Row } from './Container';
import { Icon } from './Icon';
import { Opened } from './Opened';
import { Text } from './Text';
import { useReady } from './useReady';

const icons = { information: 'info', warning: 'triangle-alert', error: 'circle-alert', question: 'circle-question-mark' } as const;
const titles: Record<keyof typeof icons, Pair> = {
  information: ['Message', 'رسالة'],
  warning: ['Please note', 'يرجى الانتباه'],
  error: ['Something went wrong', 'حدث خطأ'],
  question: ['Confirmation', 'التأكيد'],
};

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

const Asked = ({ question: { kind, title = titles[kind], text, buttons, answer } }: { question: Question }) => {
  const isReady = useReady();
  return (
    <View style={look('overlay overlayDimmed').container}>
      <View style={{ alignSelf: 'stretch', alignItems: 'center', pointerEvents: isReady ? 'auto' : 'none' }}>
        <Opened role="alertdialog" label={say(title)} look="messageBox">
          <Row>
            <Icon name={icons[kind]} size={32} color={look('messageBox').icon?.color as string} />
          </Row>
          <Text role="heading" look="messageTitle" text={title} />
          <Text look="messageText" text={text} />
          <Row look="messageButtons">
            {buttons.map((button, i) => (
              <Button key={i} text={button} look={i === buttons.length - 1 ? 'messageButton' : 'messageButton messageButtonQuiet'} run={() => answer(i)} />
            ))}
          </Row>
        </Opened>
      </View>
    </View>
  );
};
