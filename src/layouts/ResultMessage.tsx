import { isValidElement, type ReactElement } from 'react';
import { Container, Icon, Text } from '../kit';
import type { Pair } from '../runtime';
import { danger, white } from '../theme/variables';

interface Props {
  /** It went well, or is as it should be; or it isn't; or a mark of its own says how it is. */
  is: 'Done' | 'Wrong' | ReactElement;
  title: Pair;
  text?: Pair;
}

/** What a person has waited for, at one glance. */
export const ResultMessage = ({ is, title, text }: Props) => (
  <Container look="standsAlone" role="status">
    {isValidElement(is) ? (
      is
    ) : (
      <Container look={`answerMark answer${is}`}>
        {is === 'Done' ? <Icon name="check" size={40} color={white} /> : <Icon name="circle-alert" size={48} color={danger} />}
      </Container>
    )}
    <Text role="heading" look="headline standsAloneText" text={title} />
    {text && <Text look="body standsAloneText" text={text} />}
  </Container>
);
