/*
 * Tells whether a suggested word was taken, from the response that hangs on the root which
 * ACT_GetCreateWordDetails opened this screen with.
 */
import { screen } from '../../kit';
import { Card, NextStep, Page, ResultMessage } from '../../layouts';
import type { Root_CreateWord } from './model';
import { DS_CreateWord } from './suggesting';

/** What becomes of a suggested word. */
export default screen(function Suggested(root: Root_CreateWord) {
  // With no response on the root, Success is undefined and the screen shows a refusal with empty
  // messages.
  const { Success, MessageEN = '', MessageAR = '' } = DS_CreateWord(root) ?? {};
  // The form still lies beneath: success closes it along with this screen, a refusal closes just
  // this one, so that the entries can be changed.
  const next = Success ? (
    <NextStep text={['Back to the dictionary', 'العودة إلى القاموس']} run={here => here.close(2)} />
  ) : (
    <NextStep text={['Change', 'تعديل']} run={here => here.close()} />
  );
  return (
    <Page title="Quoravel" next={next}>
      <Card>
        <ResultMessage
          is={Success ? 'Done' : 'Wrong'}
          title={Success ? ['Thank you for your word', 'شكرًا لك، استلمنا كلمتك'] : ['Your word was not taken', 'تعذر قبول الكلمة']}
          text={[MessageEN, MessageAR]}
        />
      </Card>
    </Page>
  );
});
