/*
 * Shows the conditions for a plot in the language of the app, and leads on to the map with the
 * same object.
 */
import { screen } from '../../../kit';
import { BulletList, Card, NextStep, Page } from '../../../layouts';
import { say } from '../../../runtime';
import { Nav_MapViewScreen } from '../choosing/map';
import type { ApplicantDetailsRoot } from '../model';

/** What holds for everybody who gets a plot. */
export default screen(function Conditions(root: ApplicantDetailsRoot) {
  // The defaults let `split` work when a text is undefined. A text is cut at its line breaks, so
  // `A\nB` gives two bullets.
  const { CONDITIONS_E = '', CONDITIONS_A = '' } = root;
  return (
    <Page
      title={['Conditions', 'الاشتراطات']}
      next={<NextStep text={['Choose a plot', 'اختيار أرض']} run={() => Nav_MapViewScreen(root)} />}
    >
      <Card title={['What you agree to', 'ما توافق عليه']}>
        <BulletList mark="dot" of={say([CONDITIONS_E, CONDITIONS_A]).split('\n')} />
      </Card>
    </Page>
  );
});
