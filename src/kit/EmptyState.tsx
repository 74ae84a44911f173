import type { ReactNode } from 'react';
import type { Pair } from '../runtime/language';
import type { PictureName } from '../theme/pictures';
import { Button } from './Button';
import { Container } from './Container';
import { Image } from './Image';
import { Text } from './Text';

interface Props {
  picture: PictureName;
  title: Pair;
  /** What a person can do about it. */
  text: Pair;
  /** The button that does it. */
  children?: ReactNode;
}

/** Stands where there is nothing to show. */
export const EmptyState = ({ picture, title, text, children }: Props) => (
  <Container role="status" look="standsAlone">
    <Image name={picture} look="standsAlonePicture" />
    <Text role="heading" look="heading standsAloneText" text={title} />
    <Text look="body standsAloneText" text={text} />
    {children}
  </Container>
);

/** Stands where something would be that didn't come. */
export const Failed = ({ onRetry }: { onRetry(): unknown }) => (
  <EmptyState
    picture="No_connection"
    title={['This didn’t load', 'تعذر التحميل']}
    text={['Check your connection, then try again.', 'يرجى التحقق من الاتصال بالإنترنت والمحاولة مرة أخرى.']}
  >
    <Button look="btnSecondary" text={['Try again', 'حاول مرة أخرى']} run={onRetry} />
  </EmptyState>
);
