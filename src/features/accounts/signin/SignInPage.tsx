import '../look';
import { useState, type ComponentProps } from 'react';
import { Button, Container, part, Text, useSource, WebFrame } from '../../../kit';
import { beginAttempt } from './attempt';

/** A page outside on which a person signs in; while it can't be reached, the way to try again. */
export const SignInPage = part(({ address, ...rest }: ComponentProps<typeof WebFrame>) => {
  const page = useSource(beginAttempt, address);
  const [isAway, tell] = useState(false);
  if (isAway) return <Away retry={() => tell(false)} />;
  return page && <WebFrame key={page} look="flexMain" address={page} failed={({ status = 503 }) => status >= 500 && tell(true)} {...rest} />;
});

const Away = part(({ retry }: { retry: () => void }) => (
  <Container look="accountPage" role="alert">
    <Text look="accountNote textCenter" text={['This page can’t be reached just now. Please check your connection.', 'لا يمكن الوصول إلى هذه الصفحة حاليًا. يرجى التحقق من الاتصال بالإنترنت.']} />
    <Button look="btnSecondary spacingOuterTopMedium" text={['Try again', 'حاول مرة أخرى']} run={retry} />
  </Container>
));
