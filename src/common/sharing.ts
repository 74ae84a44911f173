import { shareFile } from '../runtime/device/sharing';

/** Shares one document: { "type", "fileIdentifer": its name, "data": its address }. */
export async function JS_SocialMedia_Share(shareJson: string) {
  const request = shareJson && JSON.parse(shareJson);
  if (!request) throw new Error('Not a valid data to share');
  return shareFile(request.fileIdentifer, request.data, 'Share Design').catch(() => false);
}
