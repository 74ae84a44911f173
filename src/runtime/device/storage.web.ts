export const storage = {
  get: async (key: string) => localStorage.getItem(key) ?? undefined,
  has: async (key: string) => localStorage.getItem(key) !== null,
  set: async (key: string, value: string) => localStorage.setItem(key, value),
  remove: async (key: string) => localStorage.removeItem(key),
};
