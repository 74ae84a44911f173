const isCancelled = (error: unknown) => (error as Error).name === 'AbortError';

/** Opens the browser's share sheet, or copies the text where there is none. */
export async function shareText(text: string) {
  if (!navigator.share) {
    await navigator.clipboard.writeText(text);
    return 'copied';
  }
  await navigator.share({ text }).catch(error => {
    if (!isCancelled(error)) throw error;
  });
  return true;
}

/** Shares a file, or saves it where the browser can't share. */
export async function shareFile(name: string, address: string, title: string) {
  const content = await (await fetch(address)).blob();
  const file = new File([content], name, { type: content.type });
  if (navigator.canShare?.({ files: [file] })) {
    await navigator.share({ title, files: [file] }).catch(error => {
      if (!isCancelled(error)) throw error;
    });
    return true;
  }
  const link = Object.assign(document.createElement('a'), { href: URL.createObjectURL(file), download: name });
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 1000);
  return true;
}
