// A component that reads attributes must follow them, or it goes stale in silence: while developing, offenders are named.
const drawing = /renderWithHooks/;
const named = new Set<string>();

export function nameForgotten(type: string, key: string) {
  if (process.env.NODE_ENV === 'production' || typeof document === 'undefined') return;
  const attribute = `${type}.${key}`;
  if (named.has(attribute) || !drawing.test(new Error().stack ?? '')) return;
  named.add(attribute);
  console.error(`${attribute} is read by a component that will not follow it: wrap it in screen()`);
}
