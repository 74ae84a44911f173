/*
 * Lays out a tile for each entry of `counters`, in that order, with its picture, figure and label.
 * The figure is drawn even where Counter doesn't let the tile be tapped, so a 0 stays visible.
 */
import '../look';
import { Image, screen, Text } from '../../../kit';
import { Page } from '../../../layouts';
import type { Dashboard } from '../model';
import { Counter, counters } from './Counter';

export default screen(function RequestOverview(dashboard: Dashboard) {
  return (
    <Page title={['Notifications', 'إشعارات']}>
      {counters.map(kind => (
        <Counter key={kind.at} of={dashboard} kind={kind} roles={['User', 'Anonymous', 'QuoravelAdmin']} look="pageCard overviewTile">
          <Image name={kind.picture} look="overviewPicture" />
          <Text look="figure" text={String(dashboard[kind.at])} />
          <Text look="body" text={kind.text} />
        </Counter>
      ))}
    </Page>
  );
});
