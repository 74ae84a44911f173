import './look';
import type { ReactNode } from 'react';
import { Container, part, Text } from '../../kit';
import type { WordInDB_NP } from './model';

/** A word above its meaning, and a control for it. */
export const WordLine = part(({ of: { Word, Meaning }, control }: { of: WordInDB_NP; control: ReactNode }) => (
  <Container look="dictionaryEntry">
    <Container look="dictionaryControl">{control}</Container>
    <Container look="fillsLine">
      <Text role="heading" level={3} language="ar" look="dictionaryWord" text={Word} />
      <Text language="ar" look="dictionaryMeaning" text={Meaning} />
    </Container>
  </Container>
));
