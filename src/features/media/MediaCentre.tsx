/*
 * Puts the media centre together from the cards that Load_SmartCommnuity_Modified hangs on a new
 * root. The cards that are not social become entries of one list, each leading to another screen;
 * the social ones are drawn in place as news or as channels. The same root is passed on to the
 * rumours, where the loaded categories are kept on it.
 */
import { DSS_CreateLanguageContext } from '../../common/language';
import { Image, screen, useNew } from '../../kit';
import { Card, Entries, Entry, Page } from '../../layouts';
import type { Pair } from '../../runtime';
import type { PictureName } from '../../theme/pictures';
import { ACT_OpenQuoravel, GET_CommunityCards, GET_CommunityCards_RR, Load_SmartCommnuity_Modified, RumorInner } from './centre';
import { FollowUs } from './FollowUs';
import type { communityCards } from './model';
import { News } from './News';

/**
 * English comes first and Arabic second, as in every pair on this screen.
 */
const titleOf = ({ CardTitle = '', CardTitle_Ar = '' }: communityCards): Pair => [CardTitle, CardTitle_Ar];
/**
 * Any type but Rumours gets the dictionary picture, and the tap below makes the same split, so a
 * further type in this list would need a case in both places.
 */
const pictureOf = (card: communityCards): PictureName => (card.CardType === 'Rumours' ? 'Authentic_news' : 'UAE_Local_Dictionary');

/** What is new in the city, what is true of what people say, and what they mean by it. */
export default screen(function MediaCentre() {
  const language = useNew(DSS_CreateLanguageContext);
  const root = useNew(Load_SmartCommnuity_Modified);
  // CardType serves as the React key, so a list may hold one card of each type. Among the social
  // cards, whatever is not NewsEvents is drawn as FollowUs.
  return (
    <Page title={['Media Center', 'المركز الإعلامي']}>
      <Card>
        <Entries>
          {GET_CommunityCards_RR(root).map(card => (
            <Entry
              key={card.CardType}
              picture={<Image name={pictureOf(card)} look="entryPicture" />}
              title={titleOf(card)}
              line={[card.CardDescription ?? '', card.CardDescription_AR ?? '']}
              run={() => (card.CardType === 'Rumours' ? RumorInner(root) : ACT_OpenQuoravel())}
            />
          ))}
        </Entries>
      </Card>
      {GET_CommunityCards(root).map(card =>
        card.CardType === 'NewsEvents' ? (
          <News key={card.CardType} title={titleOf(card)} language={language} />
        ) : (
          <FollowUs key={card.CardType} title={titleOf(card)} />
        ),
      )}
    </Page>
  );
});
