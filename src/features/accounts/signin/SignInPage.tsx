import type { ComponentProps } from 'react';
import { part, useSource, WebFrame } from '../../../kit';
import { beginAttempt } from './attempt';

/** A page outside on which a person signs in. */
export const SignInPage = part(({ address, ...rest }: ComponentProps<typeof WebFrame>) => {
  const page = useSource(beginAttempt, address);
  return <WebFrame look="flexMain" address={page} {...rest} />;
});
