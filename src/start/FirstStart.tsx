import { Button, Container, Image, part, Text } from '../kit';

/** The very first start needs the server: when it doesn't answer, the person can try again. */
export const FirstStart = part(({ hasFailed, retry }: { hasFailed: boolean; retry: () => unknown }) => (
  <Container look="emptyPage" role="main">
    <Image name="QZLogo_2" look="emptyPageLogo" />
    {hasFailed && (
      <>
        <Text role="heading" look="emptyPageTitle" text={['The city can’t be reached just now.', 'تعذر الاتصال بخدمات المدينة الآن.']} />
        <Text look="emptyPageText" text={['Please check your connection and try again.', 'يرجى التحقق من اتصالك والمحاولة مرة أخرى.']} />
        <Button text={['Try again', 'حاول مرة أخرى']} run={retry} />
      </>
    )}
  </Container>
));
