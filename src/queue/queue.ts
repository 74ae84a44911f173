/*
 * Hands one fixed name to the runtime's `open` and returns its result.
 */
import { open } from '../runtime';

export const Nanoflow_Parvolo = () => open('ParvoloModule.Parvolo_All');
