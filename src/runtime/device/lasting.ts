/** A place on the device that keeps texts under keys; it can be full, blocked or damaged. */
interface Place {
  read(key: string): Promise<string | null>;
  write(key: string, value: string): Promise<unknown>;
  remove(key: string): Promise<unknown>;
}

/** Texts under keys, for any flow to rely on: what the place doesn't take lasts for as long as the app runs. */
export function lasting(place: Place) {
  const inHand = new Map<string, string>();
  const get = async (key: string) => inHand.get(key) ?? (await place.read(key).catch(() => null)) ?? undefined;
  const remove = async (key: string) => {
    inHand.delete(key);
    await place.remove(key).catch(() => {});
  };
  return {
    get,
    /** For whom nothing kept and nothing readable aren't the same: it fails where the place does. */
    read: async (key: string) => inHand.get(key) ?? (await place.read(key)) ?? undefined,
    remove,
    has: async (key: string) => (await get(key)) !== undefined,
    async set(key: string, value: string) {
      try {
        await place.write(key, value);
        inHand.delete(key);
      } catch {
        await remove(key); // an older text must not come back at the next start
        inHand.set(key, value);
      }
    },
  };
}
