/*
 * Draws a search's root as a page: a notice when NoDataFound is set, then one container for each
 * group that groupsOf returns. A group gets its rows from its own list function and the root,
 * through useSource. The class of a row decides what its tap does: a Search_Global goes to
 * ACT_ShowSearchResult, and a service of the catalogue is opened together with the page object.
 */
import { Container, List, part, Text, useNew, useSource } from '../../kit';
import { Page } from '../../layouts';
import type { Pair } from '../../runtime';
import type { Hide, QZService_Root } from '../catalogue/model';
import { openService } from '../catalogue/opening';
import { Service, ServiceCard } from '../catalogue/ServiceCard';
import { ACT_ShowSearchResult } from './hits';
import { Search_Global } from './model';
import { NothingFound } from './NothingFound';
import { Data_Search_Categories, groupsOf } from './results';

/** What a search has found: services and pages of the app, group by group. */
export const Results = part(({ of: root, title }: { of: QZService_Root; title: Pair }) => {
  // Made here and not in Group, so that services opened from different groups are handed the same
  // object.
  const page = useNew(Data_Search_Categories);
  return (
    <Page title={title}>
      {root.NoDataFound && <NothingFound words={root.KeyWord} />}
      {groupsOf(root).map(group => (
        <Group key={group.flag} of={group} root={root} page={page} />
      ))}
    </Page>
  );
});

/**
 * The list may hold two classes, which is why the rows test with instanceof. A missing label
 * becomes an empty string, because the name is a pair.
 */
const Group = part(({ of: { title, list }, root, page }: { of: ReturnType<typeof groupsOf>[number]; root: QZService_Root; page: Hide }) => (
  <Container look="serviceGroup">
    <Text role="heading" look="heading" text={title} />
    <List of={useSource(list, root)}>
      {found =>
        found instanceof Search_Global ? (
          <ServiceCard id={found.APP_ID} name={[found.Label_EN ?? '', found.Label_AR ?? '']} run={() => ACT_ShowSearchResult(found)} />
        ) : (
          <Service of={found} run={() => openService(found, page)} />
        )
      }
    </List>
  </Container>
));
