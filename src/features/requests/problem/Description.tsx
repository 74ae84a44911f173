/*
 * Takes the description of a problem by keyboard or by voice into the same field of the request.
 * Typed text reaches it through the text box, spoken words through a small value object made for
 * the dictation widget. Both ways end in isDescriptionFine.
 */
import { Button, Container, Row, screen, Text, TextBox } from '../../../kit';
import { say, type Pair } from '../../../runtime';
import { look } from '../../../theme';
import { VoiceToText } from '../../../widgets/VoiceToText';
import type { Root } from '../model';
import { isDescriptionFine } from './length';
import { hintFor } from './hints';

const label: Pair = ['Description', 'الوصف'];

/** What is wrong in words, typed or spoken. */
export const Description = screen(function Description(request: Root) {
  // Stands in for a bound attribute. displayValue stays empty, so the widget is never handed the
  // text that is already there; setValue adds to it instead.
  const spoken = {
    status: 'available' as const,
    displayValue: '',
    // What was typed or said before stays.
    setValue(words = '') {
      // "Broken lamp " and then "near the gate" become "Broken lamp near the gate". An empty part
      // is filtered out, so the first words get no leading blank.
      request.Description = [request.Description?.trim(), words].filter(Boolean).join(' ');
      // Dictation bypasses the text box and its onPause, so the check has to be made here.
      isDescriptionFine(request);
    },
  };
  // The last style entry pins the widget's text to the right edge in English and to the left in
  // Arabic.
  return (
    <Container>
      <Row look="requestLine">
        <Text look="body textFills" text={label} />
        {request.Description && <Button look="cardControl" text={['Clear', 'مسح']} run={() => void (request.Description = '')} />}
        <VoiceToText
          speechText={spoken}
          speechLocale={say(['US', 'AE'])}
          imageURL={{ value: 'mic' }}
          imageAccessible={say(['Hold and speak', 'اضغط مطولًا وتحدث'])}
          recordingOngoingText={say(['Listening...', 'جارٍ الاستماع...'])}
          recordingInfo={say(['Press and hold to speak', 'اضغط مع الاستمرار للتحدث'])}
          speechError={say(['We could not hear you. Please try again.', 'لم نتمكن من سماعك. يرجى المحاولة مرة أخرى.'])}
          appPermission={say(['Please allow the microphone to dictate.', 'يرجى السماح باستخدام الميكروفون للإملاء.'])}
          recongizeError={say(['Dictation is not available on this device.', 'الإملاء غير متوفر على هذا الجهاز.'])}
          containerWidth={44}
          containerHeight={44}
          style={[look('requestMicrophone'), { textStyle: { [say(['right', 'left'])]: 0 } }]}
        />
      </Row>
      <TextBox
        labelHidden
        of={request}
        at="Description"
        lines={3}
        label={label}
        placeholder={hintFor(request)}
        onPause={() => isDescriptionFine(request)}
      />
    </Container>
  );
});
