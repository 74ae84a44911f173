import type { Domain, Pair } from '../runtime';
import { isBlank, isIdentityCard, required } from './forms';
import { wrongCard, formatCardNumber } from './person';

/** A form on which people say by their identity card who they are. */
export interface CardForm extends Domain {
  /** The twelve digits after 784. */
  EmiratesIDBlock2?: string;
  DOB?: string;
  gender?: 'Male' | 'Female';
}

/** What the identity register is asked for, once all three are there. */
export const askedOf = ({ EmiratesIDBlock2, DOB, gender }: CardForm) =>
  isIdentityCard(formatCardNumber(EmiratesIDBlock2)) && DOB && gender ? [EmiratesIDBlock2, DOB, gender].join() : undefined;

/** What is wrong with each of them. */
export const wrongInCard = {
  EmiratesIDBlock2: ({ EmiratesIDBlock2 }) =>
    isBlank(EmiratesIDBlock2) ? required : !isIdentityCard(formatCardNumber(EmiratesIDBlock2)) && wrongCard,
  DOB: ({ DOB }) => !DOB && required,
  gender: ({ gender }) => !gender && required,
} satisfies { [at in keyof CardForm & string]?: (form: CardForm) => Pair | false };
