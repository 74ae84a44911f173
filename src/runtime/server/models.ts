import { isKnown, registerTypes } from '../objects/types';

/** Where the model of a module is declared: an object can come in before any screen of its feature was opened. */
export type Models = Record<string, (() => Promise<object>)[]>;
let list: () => Promise<Models> = async () => ({});
export const findModelsIn = (where: typeof list) => void (list = where);

export async function loadModels(types: string[]) {
  const missing = new Set(types.filter(type => !isKnown(type)).map(type => type.split('.')[0]!));
  if (!missing.size) return;
  const models = await list();
  const loading = [...missing].flatMap(module => models[module] ?? []).map(load => load());
  registerTypes(...(await Promise.all(loading)));
}
