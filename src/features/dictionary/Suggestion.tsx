/*
 * Takes a word and its meaning from a person and sends them in as a suggestion. The text boxes
 * write straight into the form object, which ACT_Validation checks on Submit. If a text fails,
 * that action sets HasValidation on the form, and from then on the boxes show what is wrong with
 * them.
 */
import './look';
import { required } from '../../common/forms';
import { Button, Image, screen, TextBox } from '../../kit';
import { Card, NextStep, Page } from '../../layouts';
import type { Pair } from '../../runtime';
import { DictionaryTabs } from './DictionaryTabs';
import type { RequestAddWord } from './model';
import { ACT_ClearInputs, ACT_Validation, isInArabic } from './suggesting';

const notInArabic: Pair = [
  'Please use Arabic letters, without commas or vowel marks.',
  'يرجى استخدام الأحرف العربية فقط، دون فواصل أو تشكيل.',
];

/** A word that the dictionary doesn't have yet. */
export default screen(function Suggestion(form: RequestAddWord) {
  // False until a first Submit has failed, so nobody is told off while still typing. After that,
  // an empty box gives required, "house" gives notInArabic, and a text of Arabic letters gives
  // false again.
  const wrong = (text?: string) => form.HasValidation && !isInArabic(text) && (text ? notInArabic : required);
  return (
    <Page title="Quoravel" next={<NextStep text={['Submit', 'إرسال']} run={() => ACT_Validation(form)} />}>
      <DictionaryTabs here="AddWordVisibility" />
      <Card
        title={['Which word is missing?', 'ما الكلمة التي تقترحها؟']}
        more={<Button look="cardControl" text={['Clear', 'مسح']} run={() => ACT_ClearInputs(form)} />}
      >
        <Image name="Inner_UAE_Local_Dictionary" look="dictionaryCover" />
        <TextBox of={form} at="word" isName max={50} label={['Word, in Arabic', 'الكلمة']} wrong={wrong(form.word)} />
        <TextBox of={form} at="meaning" isName max={500} label={['What it means, in Arabic', 'معناها']} wrong={wrong(form.meaning)} />
      </Card>
    </Page>
  );
});
