/*
 * Holds the field where the person writes and the button that sends. The text itself lives in
 * talk.draft, so that other code, such as a tapped suggestion, can empty the field. Each change
 * goes through withLatinDigits into the draft, and a pause in typing asks for suggestions. The
 * button, the keyboard's send key and Enter in a browser all end in tellDraft.
 */
import { useEffect, useState } from 'react';
import { TextInput, View, type NativeSyntheticEvent, type TextInputKeyPressEventData } from 'react-native';
import { Icon, part, Row, Tap } from '../../../kit';
import { isBrowser } from '../../../runtime/device/platform';
import { withLatinDigits } from '../../../runtime/language';
import { look } from '../../../theme';
import { suggest } from '../assistant/answers';
import type { Spoken } from './rules';
import { sayThere, talk } from './talk';
import { tellDraft } from './telling';

const longest = 2000;
/**
 * In milliseconds, how long the draft must rest before suggestions are asked for.
 */
const beat = 300;

/** A tap on a control beside the text leaves the keyboard up. */
export const keepsKeyboard = { onMouseDown: (event: Event) => event.preventDefault() } as object;

/** For screen readers, on phones and in a browser. */
const inLanguage = (language: Spoken) => ({ accessibilityLanguage: language, lang: language });

/** Where the person writes. Nothing else is drawn for a letter. */
export const Composer = part(() => {
  const { draft } = talk;
  // Each new draft cancels the timer of the one before. Two letters typed 100 ms apart lead to one
  // call, 300 ms after the second. An emptied draft is passed on too.
  useEffect(() => {
    const timer = setTimeout(() => suggest(draft), beat);
    return () => clearTimeout(timer);
  }, [draft]);

  // Spaces and line breaks alone count as empty. Only the button looks at this.
  const isEmpty = !draft.trim();
  const send = isEmpty ? 'chatSend chatSendResting' : 'chatSend';
  const hint = sayThere(['Type a message...', 'اكتب رسالة...']);
  const { input, inputFocused, settings } = look(`TextArea chatInput ${talk.language === 'ar' ? 'chatInputAr' : ''}`);
  const [isEntered, setEntered] = useState(false);
  return (
    <Row look="chatComposer">
      <TextInput
        {...inLanguage(talk.language)}
        aria-label={hint}
        placeholder={hint}
        placeholderTextColor={settings.placeholderTextColor}
        value={draft}
        onChangeText={typed => void (talk.draft = withLatinDigits(typed))}
        onKeyPress={isBrowser ? sendOnEnter : undefined}
        onSubmitEditing={tellDraft}
        submitBehavior="submit"
        enterKeyHint="send"
        multiline
        maxLength={longest}
        onFocus={() => setEntered(true)}
        onBlur={() => setEntered(false)}
        style={[input, isEntered && inputFocused]}
      />
      <View {...keepsKeyboard}>
        <Tap look={send} label={['Send', 'إرسال']} disabled={isEmpty} run={tellDraft}>
          <Icon name="send" size={20} directional color={look(send).icon?.color as string} />
        </Tap>
      </View>
    </Row>
  );
});

/** With Shift, Enter begins a new line. */
function sendOnEnter(event: NativeSyntheticEvent<TextInputKeyPressEventData>) {
  // In a browser the native event is the keyboard event of the page, which has more fields than
  // the type of React Native names.
  const { key, shiftKey, isComposing } = event.nativeEvent as unknown as KeyboardEvent;
  // While an input method composes a word, Enter accepts that word and must not send the message.
  if (key !== 'Enter' || shiftKey || isComposing) return;
  // Without this the browser would also put a line break into the multiline field.
  event.preventDefault();
  tellDraft();
}
