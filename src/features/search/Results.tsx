import { Container, List, part, Text, useNew, useSource } from '../../kit';
import { Page } from '../../layouts';
import type { Pair } from '../../runtime';
import type { Hide, QZService_Root } from '../catalogue/model';
import { openService } from '../catalogue/opening';
import { Service, ServiceCard } from '../catalogue/ServiceCard';
import { ACT_ShowSearchResult } from './hits';
import { NothingFound } from './NothingFound';
import { Data_Search_Categories, GET_GlobalResults, listed } from './results';

/** What a search has found: the services, group by group, then the pages of the app. */
export const Results = part(({ of: root, title }: { of: QZService_Root; title: Pair }) => {
  const page = useNew(Data_Search_Categories);
  return (
    <Page title={title}>
      {root.NoDataFound && <NothingFound words={root.KeyWord} />}
      {listed.map(group => root[group.flag] && <Group key={group.flag} of={group} root={root} page={page} />)}
      {root.IsOthers && <Pages of={root} />}
    </Page>
  );
});

const Group = part(({ of: { title, list }, root, page }: { of: (typeof listed)[number]; root: QZService_Root; page: Hide }) => (
  <Container look="serviceGroup">
    <Text role="heading" look="heading" text={title} />
    <List of={useSource(list, root)}>{service => <Service of={service} run={() => openService(service, page)} />}</List>
  </Container>
));

const Pages = part(({ of }: { of: QZService_Root }) => (
  <Container look="serviceGroup">
    <Text role="heading" look="heading" text={['In the app', 'في التطبيق']} />
    <List of={useSource(GET_GlobalResults, of)}>
      {hit => <ServiceCard id={hit.APP_ID} name={[hit.Label_EN ?? '', hit.Label_AR ?? '']} run={() => ACT_ShowSearchResult(hit)} />}
    </List>
  </Container>
));
