/*
 * Shows the city's posts as a carousel, loaded in the language it is given. Each post is a story
 * under a fixed author line; a tap on it opens the post, and two buttons lead to liking or sharing
 * it. The links are built by the functions in news, and no state is kept here.
 */
import './look';
import type { Language } from '../../common/model';
import { Carousel, Container, IconButton, Image, part, Row, Text, useSource } from '../../kit';
import { Card, Loading } from '../../layouts';
import { Story } from '../../layouts/Story';
import type { Pair, Role } from '../../runtime';
import type { NewsEvents_NP } from './model';
import { Get_NewsEvents, TwitterLink, TwitterLink_Like, TwitterLink_share } from './news';

/** What the city has posted, to swipe through. */
export const News = part(({ title, language }: { title: Pair; language: Language }) => {
  const news = useSource(Get_NewsEvents, language);
  // Two cases end here: undefined means the posts are still on their way, an empty array means
  // there are none. The carousel below therefore starts with at least one post.
  if (!news?.length) return <Card title={title}>{news ? <Text look="body" text={['No news yet', 'لا توجد أخبار']} /> : <Loading />}</Card>;
  return (
    <Carousel of={news} label={title} head={<Text role="heading" look="headline" text={title} />}>
      {post => <Post of={post} />}
    </Carousel>
  );
});

/**
 * Shared by the like and share buttons, so that the same roles get both.
 */
const readers: Role[] = ['User', 'Anonymous', 'QuoravelAdmin'];
/**
 * When isFull is set, the picture stands alone and the brief text is left out. Like and share are
 * given the whole post, because they need its address as well as its id.
 */
const Post = part(({ of: post }: { of: NewsEvents_NP }) => (
  <Story
    by={<Author date={post.NewsEventsDateString} />}
    picture={post.NewEvents_URL}
    text={post.isFull ? undefined : post.NewsEvent_Brief}
    run={() => TwitterLink(post)}
  >
    <IconButton icon="heart" label={['Like', 'إعجاب']} roles={readers} run={() => TwitterLink_Like(post)} />
    <IconButton icon="share-2" label={['Share', 'مشاركة']} roles={readers} run={() => TwitterLink_share(post)} />
  </Story>
));

/**
 * The name, handle and picture are fixed, since all posts are shown as coming from the city; the
 * date is all that changes, and it arrives as finished text.
 */
const Author = part(({ date }: { date?: string }) => (
  <Row look="entryRowLine">
    <Container look="entryDisc">
      <Image name="QZLogo_2" look="mediaAvatar" />
    </Container>
    <Row look="entryInside">
      <Container look="entryWords">
        <Text look="strong" text={['Varno Municipality', 'بلدية فارنو']} />
        <Text look="note" text="@Korvelanthism" />
      </Container>
      <Text look="note" text={date} />
    </Row>
  </Row>
));
