import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { questions } from '../runtime/screens/messages';
import { say, type Pair } from '../runtime/language';
import { look } from '../theme';
import { Button } from './Button';
import { Row } from './Container';
import { Icon } from './Icon';
import { Opened } from './Opened';
import { Text } from './Text';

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
  if (!question) return null;
  const { kind, title = titles[kind], text, buttons } = question;
  return (
    <View style={look('overlay overlayDimmed').container}>
      <Opened key={questions.length} role="alertdialog" label={say(title)} look="messageBox">
        <Icon name={icons[kind]} size={32} color={look('messageBox').icon?.color as string} />
        <Text role="heading" look="messageTitle" text={title} />
        <Text look="messageText" text={text} />
        <Row look="messageButtons">
          {buttons.map((button, i) => (
            <Button key={i} text={button} look={i === buttons.length - 1 ? 'messageButton' : 'messageButton messageButtonQuiet'} run={() => question.answer(i)} />
          ))}
        </Row>
      </Opened>
    </View>
  );
});
