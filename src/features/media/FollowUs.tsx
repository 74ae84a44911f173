/*
 * Draws a card with one tile for each social network, under a title that the caller gives. The
 * table of channels supplies name, icon and action, and the tiles are made from it in the order of
 * its rows. Importing the look registers the mediaChannel styles, which have to be there before
 * they are used by name.
 */
import './look';
import { Container, Icon, part, Row } from '../../kit';
import { Card } from '../../layouts';
import { Tile } from '../../layouts/Tile';
import type { Pair } from '../../runtime';
import { look } from '../../theme';
import type { IconName } from '../../theme/icons';
import {
  NAV_Facebook_AboutUs_FolllowUs,
  NAV_Instagram_AboutUs_FolllowUs,
  NAV_LinkedIn_AboutUs_FolllowUs,
  NAV_Twitter_AboutUs_FolllowUs,
  NAV_YouTube_AboutUs_FolllowUs,
} from './channels';

/**
 * Name, icon and action of each channel. The name is both the caption and the React key, so it
 * must differ from row to row. A tile takes a third of the width, so these five stand as three and
 * two.
 */
const channels: readonly [name: string, icon: IconName, open: () => unknown][] = [
  ['Facebook', 'thumbs-up', NAV_Facebook_AboutUs_FolllowUs],
  ['Twitter', 'bird', NAV_Twitter_AboutUs_FolllowUs],
  ['Instagram', 'camera', NAV_Instagram_AboutUs_FolllowUs],
  ['LinkedIn', 'users', NAV_LinkedIn_AboutUs_FolllowUs],
  ['YouTube', 'play', NAV_YouTube_AboutUs_FolllowUs],
];

/** The city in the social networks. */
export const FollowUs = part(({ title }: { title: Pair }) => (
  <Card title={title}>
    <Row look="mediaChannels">
      {channels.map(([name, icon, open]) => (
        <Container key={name} look="mediaChannel">
          <Tile
            picture={
              <Container look="mediaChannelDisc">
                <Icon name={icon} size={22} color={look('mediaChannelDisc').icon?.color as string} />
              </Container>
            }
            title={name}
            run={open}
          />
        </Container>
      ))}
    </Row>
  </Card>
));
