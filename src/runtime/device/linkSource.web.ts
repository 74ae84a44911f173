/** In the browser the app is opened by a link as any page is: by a path behind its address. */
export async function openingLink() {
  const { href, pathname } = location;
  if (pathname === '/') return undefined;
  history.replaceState(history.state, '', '/');
  return href;
}
/** Later ones come from the pages inside the app. */
export const followLinks = (_receive: (URL: string) => unknown) => {};
