/*
 * Shows a topic's questions without a limit. In Arabic the page has the general help title, and
 * the topic's name heads the card instead.
 */
import { screen } from '../../kit';
import { Card, Page } from '../../layouts';
import { say } from '../../runtime';
import type { FAQMainNP } from './model';
import { QuestionList } from './Questions';

export default screen(function QuestionsOfGroup(group: FAQMainNP) {
  const { AppType = '', AppTypeAr = '' } = group;
  return (
    <Page title={[AppType, 'المساعدة والأسئلة الشائعة']}>
      <Card title={say(['', AppTypeAr])}>
        <QuestionList of={group} />
      </Card>
    </Page>
  );
});
