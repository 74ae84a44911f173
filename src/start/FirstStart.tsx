import { Button, Container, Image, part, Text } from '../kit/home';
import type { Pair } from '../runtime';

const title: Pair = ['The city can’t be reached just now.', 'تعذر الاتصال بخدمات المدينة الآن.'];
const advice: Pair = ['Please check your connection and try again.', 'يرجى التحقق من اتصالك والمحاولة مرة أخرى.'];
/** Keeps its full stop at its end among English texts. */
const rtl = (text: string) => `\u2067${text}\u2069`;

/** The very first start needs the server: when it doesn't answer, the person can try again. Their language is still a guess, so both stand here. */
export const FirstStart = part(({ hasFailed, retry }: { hasFailed: boolean; retry: () => unknown }) => (
  <Container look="emptyPage" role="main">
    <Image name="QZLogo_2" look="emptyPageLogo" />
    {hasFailed && (
      <>
        <Text role="heading" look="emptyPageTitle" text={title[0]} />
        <Text look="emptyPageText" text={advice[0]} />
        <Text role="heading" look="emptyPageTitle" text={rtl(title[1])} />
        <Text look="emptyPageText" text={rtl(advice[1])} />
        <Button text="Try again · حاول مرة أخرى" run={retry} />
      </>
    )}
  </Container>
));
