import '../look';
import { Container, Image, screen, Text } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import type { Dashboard } from '../model';
import { Counter, counters } from './Counter';

export default screen(function RequestOverview(dashboard: Dashboard) {
  return (
    <HeaderLayout title={['Notifications', 'إشعارات']}>
      <Container look="personalPage">
        {counters.map(kind => (
          <Counter key={kind.at} of={dashboard} kind={kind} roles={['User', 'Anonymous', 'QuoravelAdmin']} look="overviewTile">
            <Image name={kind.picture} look="overviewPicture" />
            <Text look="overviewFigure" text={String(dashboard[kind.at])} />
            <Text look="overviewText" text={kind.text} />
          </Counter>
        ))}
      </Container>
    </HeaderLayout>
  );
});
