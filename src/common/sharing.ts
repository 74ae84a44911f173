import { message, type Pair } from '../runtime';
import { shareFile, shareText } from '../runtime/device/sharing';

/** Shares a text, and tells where a browser copies it instead, or where it fails. Answers whether it could. */
export async function share(text: string, copied: Pair) {
  const how = await shareText(text).catch(() => undefined);
  if (how === 'copied') await message(copied);
  if (!how) await message(['This could not be shared. Please try again.', 'تعذرت المشاركة. يرجى المحاولة مرة أخرى.']);
  return !!how;
}

/** Shares one document: { "type", "fileIdentifer": its name, "data": its address }. */
export async function JS_SocialMedia_Share(shareJson: string) {
  const request = shareJson && JSON.parse(shareJson);
  if (!request) throw new Error('Not a valid data to share');
  return shareFile(request.fileIdentifer, request.data, 'Share Design').catch(() => false);
}

/** Hands a document, as base64 text, to another app or to somebody else. */
export async function sharePdf(name: string, Doc: string) {
  const shared = { type: 'shareData', fileIdentifer: `${name}.pdf`, data: `data:application/pdf;base64,${Doc}` };
  if (await JS_SocialMedia_Share(JSON.stringify(shared))) return;
  await message(['The document could not be shared. Please try again.', 'تعذرت مشاركة المستند. يرجى المحاولة مرة أخرى.']);
}
