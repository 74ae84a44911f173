/** Drawings in a file of their own, which is loaded when one of them is first shown. */
export interface Later<Drawings> {
  drawings?: Drawings;
  load(): Promise<unknown>;
}

export function later<Drawings>(read: () => Promise<Drawings>): Later<Drawings> {
  let loading: Promise<unknown> | undefined;
  const file: Later<Drawings> = {
    load: () =>
      (loading ??= read().then(
        drawings => {
          file.drawings = drawings;
        },
        () => {
          loading = undefined;
        }, // the next showing tries again
      )),
  };
  return file;
}
