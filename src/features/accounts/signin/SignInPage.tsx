import '../look';
import { useState, type ComponentProps } from 'react';
import { Container, part, useSource, WebFrame } from '../../../kit';
import { Failed } from '../../../layouts';
import { beginAttempt } from './attempt';

/** A page outside on which a person signs in; while it can't be reached, the way to try again. */
export const SignInPage = part(({ address, ...rest }: ComponentProps<typeof WebFrame>) => {
  const page = useSource(beginAttempt, address);
  const [isAway, tell] = useState(false);
  if (isAway)
    return (
      <Container role="alert">
        <Failed again={() => tell(false)} />
      </Container>
    );
  return (
    page && <WebFrame key={page} look="flexMain" address={page} failed={({ status = 503 }) => status >= 500 && tell(true)} {...rest} />
  );
});
