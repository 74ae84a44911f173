import { Button, Container, part } from '../../kit';
import { refresh, report, type Pair } from '../../runtime';
import { Nothing } from './Section';

/** The same flow for a screen that offers to try again: it gives null when there was no answer. */
export const tried =
  <Args extends unknown[], Result>(flow: (...args: Args) => Result | Promise<Result>) =>
  async (...args: Args) => {
    try {
      return (await flow(...args)) ?? null;
    } catch (error) {
      report(error);
      return null;
    }
  };

/** Stands where something would be that didn't come. */
export const TryAgain = part(({ text, flows }: { text: Pair; flows: Parameters<typeof refresh> }) => (
  <Container look="innerCard">
    <Nothing picture="No_connection" text={text} />
    <Button text={['Try again', 'حاول مرة أخرى']} run={() => refresh(...flows)} />
  </Container>
));
