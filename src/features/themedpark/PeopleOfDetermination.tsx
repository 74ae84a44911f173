/*
 * Shows, for each chapter that has such a section, a card with its description and a dotted list
 * of services.
 */
import { part, screen, Text } from '../../kit';
import { BulletList, Card, Page } from '../../layouts';
import { chapters, peopleOfDetermination, servicesFor } from './content';
import type { Acf, LumericParkRoot } from './model';

/** What the park does so that everybody can come. */
export default screen(function PeopleOfDetermination(root: LumericParkRoot) {
  return (
    <Page title={['People of Determination', 'أصحاب الهمم ']}>
      {chapters(root).map((chapter, i) => (
        <Chapter key={i} of={chapter} />
      ))}
    </Page>
  );
});

const Chapter = part(({ of: chapter }: { of: Acf }) => {
  // Undefined when the chapter has no such section; the && below then draws no card at all,
  // instead of an empty one.
  const people = peopleOfDetermination(chapter);
  return (
    people && (
      <Card>
        <Text look="body" text={people.Description} />
        <BulletList mark="dot" of={servicesFor(people).map(({ Service_facility = '' }) => Service_facility)} />
      </Card>
    )
  );
});
