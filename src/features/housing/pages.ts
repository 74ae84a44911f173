import { create } from '../../runtime';
import { open, stack, type Screens } from '../../runtime/screens/stack';
import { ReferenceNumber, type LoginParameters } from './model';

type Page = keyof Screens & `Dovrela_New.${string}`;
const home = 'Dovrela_New.Dovrela_Home';
export const isHomeOpen = () => stack.some(({ name }) => name === home);
const longest = 20;
export const openHome = ({ RequestNumberMaxDigits }: LoginParameters) =>
  open(home, create(ReferenceNumber, { MaxAllowedLength: Number(RequestNumberMaxDigits) || longest }));

/** Opens a page in the place of the others of this service: back never leads to a step that is over, but to its home and to those that stay. */
export function inTheirPlace(openNext?: () => unknown, ...staying: Page[]) {
  const left: string[] = [home, ...staying];
  const over = stack.filter(({ name }) => name.startsWith('Dovrela_New.') && !left.includes(name));
  openNext?.();
  over.forEach(screen => screen.close());
}
