/*
 * Tests the two widgets that take a file from the person: one uploads a picture or turns it into
 * text, the other turns a document into text. The choosers and file readers are mocked, so each
 * test decides which file is chosen and what its content is. `show` renders a widget together with
 * the host of its dialogs, and `press` goes through the buttons by their captions. Results are
 * checked in the attachment, in the messages that were raised, and in `found`, which records what
 * the screen's action saw when it ran.
 */
import type { ReactNode } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ModalHost } from '../kit/Modal';
import { create, domain, secret, text } from '../runtime/objects';
import { chooseDocument, choosePicture } from '../runtime/device/files';
import { readBase64 } from '../runtime/device/filesContent';
import { questions } from '../runtime/screens/messages';
import { ScreenContext } from '../runtime/screens/source';
import { QZUploadImageWidget } from './QZUploadImageWidget';
import { QzConvertDocumentToString } from './QzConvertDocumentToString';
import { toAction, bind } from './widget';

// Each test gives the chooser it uses its own answer.
vi.mock('../runtime/device/files');
// Fixed contents: the tests check which of them arrives and when, not how a file is read.
vi.mock('../runtime/device/filesContent', () => ({
  readBase64: vi.fn(async () => 'JVBERi0='),
  readBlob: async () => new Blob(['picture']),
  drawnText: async () => 'iVBORw0=',
}));

class Attachment extends domain('Test.Attachment') {
  Content = secret(text);
  Type = text;
  Original = text;
  Physical = text;
}
let attachment: Attachment;
/** What the screen's action finds in the attachment. */
let found: unknown[];
/**
 * Reads the attachment at the moment the action runs, so a value that is written too late is
 * missing from `found`. The physical name counts only while there is no content.
 */
const onDone = toAction(() => found.push(attachment.Content ?? attachment.Physical));

/**
 * The one thing of a screen that these tests provide. A test sets it to false to close the screen.
 */
const here = { isOpen: true };

const app = document.body.appendChild(document.createElement('div'));
let root: Root;
beforeEach(() => {
  attachment = create(Attachment, {});
  found = [];
  here.isOpen = true;
  questions.clear();
  // Only timeouts are faked; dates and intervals go on as usual.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  root = createRoot(app);
});
afterEach(() => {
  root.unmount();
  vi.useRealTimers();
});

async function show(widget: ReactNode) {
  root.render(
    <>
      <ScreenContext value={here as never}>{widget}</ScreenContext>
      <ModalHost />
    </>,
  );
  // Rendering a root isn't synchronous, so this waits until something is on the page.
  await vi.waitFor(() => expect(app.textContent).not.toBe(''));
}
async function press(name: string) {
  // A button may appear only after an earlier press has opened a dialog, so the search repeats
  // until it is found. The caption must match exactly.
  const button = await vi.waitFor(() => {
    const named = [...app.querySelectorAll('button')].find(({ textContent }) => textContent === name);
    return named ?? expect.fail(`There is no button ${name}`);
  });
  button.click();
}
const said = () => questions.map(({ text }) => text[0]);

/**
 * The size lies exactly on the limit of the upload widget below, whose 7000 stands for 7 000 000
 * bytes, and is still accepted.
 */
const picture = { address: 'file:///photos/gate.png', type: 'image/png', size: 7_000_000, name: 'gate.png', width: 30, height: 20 };
const captions = {
  title: 'Select Image',
  takePhotoButtonTitle: 'Take Photo...',
  chooseFromLibraryButtonTitle: 'Library',
  cancelButtonTitle: 'Cancel',
};
const upload = (more: { serviceFlag: boolean; outputType?: 'base64' }) => (
  <QZUploadImageWidget
    {...captions}
    {...more}
    uploadText="Picture"
    previewImageWidth={100}
    previewImageHeight={100}
    maxFileSize={7000}
    onClick={onDone}
    serviceURL={{ status: 'available', value: 'https://pictures.example', displayValue: '', setValue() {} }}
    originalFileName={bind(attachment, 'Original')}
    physicalFileName={bind(attachment, 'Physical')}
    baseSixtyFour={bind(attachment, 'Content')}
    imageType={bind(attachment, 'Type')}
    successMessage="uploaded"
    maxSizeMessage="too large"
    serviceError="no service"
    serviceEmptyRecord="no record"
    userCancellation="not uploaded"
  />
);

// Only a successful entry with a physical name counts as kept. An empty list is a service error,
// but an answer that is no list has its own message. The last column is what the action finds;
// where it is empty the action must not have run.
test.each([
  ['kept', [{ Success: true, OriginalFileName: 'gate.png', PhysicalFileName: '7.png' }], 'uploaded', ['7.png']],
  ['kept without a name', [{ Success: true, OriginalFileName: 'gate.png', PhysicalFileName: '' }], 'no service', []],
  ['refused', [{ Success: false, OriginalFileName: 'gate.png', PhysicalFileName: '7.png' }], 'no service', []],
  ['an empty list', [], 'no service', []],
  ['no list', { Success: true }, 'no record', []],
  ['a failure', new Response('{}', { status: 500 }), 'no service', []],
])('the upload service answers: %s', async (_, answer, message, outputs) => {
  // A ready response is passed on as it is, to set its status; other answers are wrapped as JSON.
  const asked = vi.spyOn(globalThis, 'fetch').mockResolvedValue(answer instanceof Response ? answer : Response.json(answer));
  vi.mocked(choosePicture).mockResolvedValue(picture);
  await show(upload({ serviceFlag: true }));
  await press('Picture');
  await press('Library');
  await vi.waitFor(() => expect(said()).toEqual([message]));
  expect(found).toEqual(outputs);
  // For a refused upload `outputs[0]` is undefined, so this also checks that no name was written.
  expect(attachment.Physical).toBe(outputs[0]);
  const { headers } = asked.mock.lastCall![1]!;
  expect(Object.keys(headers!).map(name => name.toLowerCase())).not.toContain('content-type'); // the form writes it, with its boundary
});

test('a picture as text: the old one goes at once, the action finds the new one', async () => {
  attachment.Content = 'old';
  vi.mocked(choosePicture).mockResolvedValue(picture);
  await show(upload({ serviceFlag: false, outputType: 'base64' }));
  await press('Picture');
  await press('Library');
  // The old text is emptied before the new one is there, so it can't be taken for the new
  // picture's.
  await vi.waitFor(() => expect(attachment.Content).toBe(''));
  await vi.advanceTimersByTimeAsync(500);
  // By now the content and type are written but the action hasn't run; it follows within the next
  // 500 ms.
  expect([attachment.Content, attachment.Type, found]).toEqual(['iVBORw0=', 'image/png', []]);
  await vi.advanceTimersByTimeAsync(500);
  expect(found).toEqual(['iVBORw0=']);
});

// Without an accepted picture the old text must stay, unlike in the test before. One byte above
// the limit is enough to be refused.
test.each([
  ['turned back', undefined, 'not uploaded'],
  ['too large', { ...picture, size: 7_000_001 }, 'too large'],
])('no picture: %s', async (_, chosen, message) => {
  attachment.Content = 'old';
  vi.mocked(choosePicture).mockResolvedValue(chosen);
  await show(upload({ serviceFlag: false, outputType: 'base64' }));
  await press('Picture');
  await press('Library');
  await vi.waitFor(() => expect(said()).toEqual([message]));
  expect(attachment.Content).toBe('old');
});

// Here the limit itself is already too large: with `sizeLimit` 7, a file of 6 999 999 bytes passes
// and one of 7 000 000 doesn't. An unknown size is refused like one that is too large.
test.each([
  ['just small enough', { size: 6_999_999 }, [], ['JVBERi0=']],
  ['too large', { size: 7_000_000 }, ['too large'], []],
  ['of no known size', { size: undefined }, ['too large'], []],
  ['no PDF', { type: 'text/plain' }, ['no PDF'], []],
])('a document: %s', async (_, difference, messages, outputs) => {
  vi.mocked(chooseDocument).mockResolvedValue({
    address: 'file:///plan.pdf',
    type: 'application/pdf',
    size: 1,
    name: 'plan.pdf',
    ...difference,
  });
  // Reading takes 300 ms of the fake clock, so the content comes after the press has returned, as
  // with a real file.
  vi.mocked(readBase64).mockImplementation(async () => {
    await new Promise(read => setTimeout(read, 300));
    return 'JVBERi0=';
  });
  await show(
    <QzConvertDocumentToString
      browseButtonTitle="Document"
      outputType="base64"
      baseSixtyFour={bind(attachment, 'Content')}
      onFileConvertComplete={onDone}
      sizeLimit={7}
      sizeError="too large"
      formatError="no PDF"
    />,
  );
  await press('Document');
  // Long enough for the reading and for the action after it.
  await vi.advanceTimersByTimeAsync(1500);
  expect([said(), found]).toEqual([messages, outputs]);
});

test('a document that is read when its screen has closed isn’t handed to the next one', async () => {
  vi.mocked(chooseDocument).mockResolvedValue({ address: 'file:///plan.pdf', type: 'application/pdf', size: 1, name: 'plan.pdf' });
  await show(
    <QzConvertDocumentToString
      browseButtonTitle="Document"
      outputType="base64"
      baseSixtyFour={bind(attachment, 'Content')}
      sizeLimit={7}
      sizeError="too large"
      formatError="no PDF"
    />,
  );
  await press('Document');
  // Closed right after the press and before the clock moves on, so whatever is read arrives at a
  // closed screen.
  here.isOpen = false;
  await vi.advanceTimersByTimeAsync(1500);
  // A new attachment has no content, so undefined means that nothing was ever written, not even an
  // empty text.
  expect(attachment.Content).toBeUndefined();
});
