import { withFreshTap } from './freshTap';

const afterTap = (act: () => Promise<void>) => withFreshTap(act, ['Ready to share.', 'المحتوى جاهز للمشاركة.'], ['Share', 'مشاركة']);

/** Opens the browser's share sheet; a person who closes it has not failed. */
const share = (data: ShareData) =>
  afterTap(() => navigator.share(data)).catch((error: Error) => {
    if (error.name !== 'AbortError') throw error;
  });

/** Shares a text, or copies it where the browser can't share. */
export async function shareText(text: string) {
  if (!navigator.share) {
    await afterTap(() => navigator.clipboard.writeText(text));
    return 'copied';
  }
  await share({ text });
  return true;
}

/** Shares a file, or saves it where the browser can't share. */
export async function shareFile(name: string, address: string, title: string) {
  const content = await (await fetch(address)).blob();
  const file = new File([content], name, { type: content.type });
  if (navigator.canShare?.({ files: [file] })) {
    await share({ title, files: [file] });
    return true;
  }
  const link = Object.assign(document.createElement('a'), { href: URL.createObjectURL(file), download: name });
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 1000);
  return true;
}
