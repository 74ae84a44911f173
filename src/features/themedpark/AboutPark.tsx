/*
 * Shows one section for each chapter of the park's content, with sights, hours, entry and rules.
 * The screen only walks through the chapters; Chapter takes the about part out of each and passes
 * it to the functions that pick the lists from it. Hours is the exception and gets the whole
 * chapter. Fields that are missing in the content become empty strings, so that titles and bullets
 * are still strings.
 */
import { Button, part, screen } from '../../kit';
import { BulletList, Card, Entries, Entry, Page, PageHero } from '../../layouts';
import { aboutOf, accessOf, chapters, destinationsOf, rulesOf } from './content';
import { Hours } from './Hours';
import { read_more_about_rta_nol_card } from './links';
import type { Acf, LumericParkRoot } from './model';

/** What the park is, when it is open, what it costs, and what it asks of its visitors. */
export default screen(function AboutPark(root: LumericParkRoot) {
  return (
    <Page title={['About the Park', 'معلومات عن الحديقة ']}>
      {chapters(root).map((chapter, i) => (
        <Chapter key={i} of={chapter} />
      ))}
    </Page>
  );
});

const Chapter = part(({ of: chapter }: { of: Acf }) => {
  const about = aboutOf(chapter);
  // A chapter without an about part shows nothing, its hours included, since the lists below all
  // need that part.
  if (!about) return null;
  return (
    <>
      <PageHero picture="Lumeric_about" title={['What to see', 'ما يستحق المشاهدة']}>
        <BulletList mark="dot" of={destinationsOf(about).map(({ Park_destination = '' }) => Park_destination)} />
      </PageHero>
      <Hours of={chapter} />
      <Card title={['Entry', 'الدخول']}>
        <Entries>
          {accessOf(about).map(({ Title = '', Value = '', Description }, i) => (
            <Entry key={i} icon="ticket" title={`${Title}: ${Value}`} line={Description} />
          ))}
        </Entries>
        <Button look="btnSecondary" text={['About the transit card', 'عن بطاقة المواصلات']} run={read_more_about_rta_nol_card} />
      </Card>
      <Card title={['Rules', 'القواعد']}>
        <BulletList mark="dot" of={rulesOf(about).map(({ Park_rules_regulation_description = '' }) => Park_rules_regulation_description)} />
      </Card>
    </>
  );
});
