import { screen } from '../../kit';
import { Card, Page } from '../../layouts';
import type { FAQMainNP } from './model';
import { QuestionList } from './Questions';

export default screen(function QuestionsOfGroup(group: FAQMainNP) {
  return (
    <Page title={['Help Center', 'المساعدة والأسئلة الشائعة']}>
      <Card title={[group.AppType ?? '', group.AppTypeAr ?? '']}>
        <QuestionList of={group} />
      </Card>
    </Page>
  );
});
