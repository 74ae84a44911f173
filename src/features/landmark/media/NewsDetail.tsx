/*
 * Lays out a single piece of news from either edition: both types in the News union use the same
 * field names, so one layout reads them without asking which it holds, and only the photo goes
 * through bind, because Photo takes an attribute.
 */
import './look';
import { Container, screen, Text } from '../../../kit';
import { Card, Page } from '../../../layouts';
import { bind } from '../../../widgets/widget';
import type { News } from './news';
import { Photo } from './Photo';

/** A piece of news in full. */
export default screen(function NewsDetail(news: News) {
  return (
    <Page title={['News', 'برواز فارنو']}>
      <Card>
        <Container look="mediaItem">
          <Text role="heading" look="heading" text={news.Title} />
          <Text look="note" text={news.Date} />
          <Photo of={bind(news, 'Cover_phone')} width={315} height={200} />
          <Text look="paraTextDetails" text={news.Descriptions} />
        </Container>
      </Card>
    </Page>
  );
});
