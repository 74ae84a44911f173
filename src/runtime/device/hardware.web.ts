/** A browser tells neither the maker of its device nor the model. */
export const brand = null;
export const model = null;

export function newId() {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  return Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('');
}
