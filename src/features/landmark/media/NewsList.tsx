/*
 * Loads the news of one edition and draws a teaser for each piece, from which readMore opens the
 * full text. The pair handed to say holds the two loaders uncalled, English first, so just the
 * chosen one is handed to useSource. Both throw when there is no answer, which keeps a failed call
 * apart from an empty list.
 */
import './look';
import { Container, part, Tap, Text, useSource } from '../../../kit';
import { Card, Entries } from '../../../layouts';
import { say } from '../../../runtime';
import { bind } from '../../../widgets/widget';
import { ACT_NewsResult_Ar_CallMF, newsInEnglish, readMore, type News } from './news';
import { Photo } from './Photo';

/** The landmark's news, in the edition of the visitor's language. */
export const NewsList = part(() => {
  const all = useSource(say([newsInEnglish, ACT_NewsResult_Ar_CallMF]));
  return (
    <Card>
      <Entries of={all} empty={['No news yet', 'لا توجد أخبار']}>
        {news => <Teaser of={news} />}
      </Entries>
    </Card>
  );
});

/**
 * English teasers are rows under a hairline, Arabic ones boxes. The link's label carries the
 * title, as the visible words are the same for each teaser.
 */
const Teaser = part(({ of: news }: { of: News }) => (
  <Container look={say(['mediaItem mediaRow', 'mediaItem mediaCenterBox mediaBox'])}>
    <Text role="heading" look="paraTextTitle mediaTitle" text={news.Title} />
    <Text look="paraTextEvent" text={news.Date} />
    <Photo of={bind(news, 'Cover_phone')} width={150} height={100} />
    <Text look="paraTextDetails" text={news.Short_description} />
    <Tap look="mediaMore" role="link" label={[`Read More: ${news.Title}`, `اقرأ المزيد: ${news.Title}`]} run={() => readMore(news)}>
      <Text look="paraTextLink" text={['Read More', 'اقرأ المزيد']} />
    </Tap>
  </Container>
));
