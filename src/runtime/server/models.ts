import { isKnown, know } from '../objects/types';

/** Where the model of a module is declared: an object can come in before any screen of its feature was opened. */
export type Models = Record<string, (() => Promise<object>)[]>;
let models: Models = {};
export const findModelsIn = (list: Models) => void (models = list);

export async function loadModels(types: string[]) {
  const missing = new Set(types.filter(type => !isKnown(type)).map(type => type.split('.')[0]!));
  const loading = [...missing].flatMap(module => models[module] ?? []).map(load => load());
  know(...(await Promise.all(loading)));
}
