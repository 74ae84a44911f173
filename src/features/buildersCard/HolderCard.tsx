/*
 * Draws the card with its number and the holder's name in both languages, and offers it as a
 * download. The first import takes no names and is there for its effect alone, so it looks unused
 * but is not.
 */
import './look';
import { Button, Container, Icon, Row, screen, Text } from '../../kit';
import { Card } from '../../layouts';
import { white } from '../../theme';
import { DownloadCard } from './card';
import type { Cards } from './model';

/** A card as its holder shows it at the counter. */
export const HolderCard = screen(function HolderCard(card: Cards) {
  // Number is the card's number here and hides the global of that name inside this component.
  const { Number, HolderEn = '', HolderAr = '' } = card;
  return (
    <Card>
      <Container look="buildersCard">
        <Row>
          <Text look="heading buildersCardText textFills" text={['Builder’s card', 'بطاقة البناء']} />
          <Icon name="house" size={32} color={white} />
        </Row>
        <Container>
          <Text look="figure buildersCardText" text={Number} />
          <Text look="strong buildersCardText" text={[HolderEn, HolderAr]} />
        </Container>
      </Container>
      <Button look="btnSecondary" icon="download" text={['Download', 'تنزيل']} run={() => DownloadCard(card)} />
    </Card>
  );
});
