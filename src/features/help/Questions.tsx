/*
 * Shows frequently asked questions by topic, where a tap opens a topic and another tap opens a
 * question in it. What is open is kept on the group and question objects themselves, not in the
 * components. A long topic shows just its first questions and a button that opens the whole list
 * on another page, which uses the same QuestionList.
 */
import './look';
import { Button, Container, Icon, part, Row, screen, Tap, Text, useSource } from '../../kit';
import { Card, Entries } from '../../layouts';
import { open, say } from '../../runtime';
import { crimson } from '../../theme';
import type { FAQCommonNP, FAQMainNP } from './model';
import { ACT_FAQ_AppHide, ACT_FAQ_Hide, DS_FAQCommon, DS_FAQCount, DS_FAQMain } from './questions';

/** What others have asked, by topic. */
export const Questions = part(() => {
  const groups = useSource(DS_FAQMain);
  return (
    <Card title={['What do you need to know?', 'بماذا يمكننا مساعدتك؟']}>
      <Entries of={groups} empty={['There are no questions yet.', 'لا توجد أسئلة بعد.']}>
        {group => <Group of={group} />}
      </Entries>
    </Card>
  );
});

/**
 * The most questions a topic shows in place. With a Count of 12, ten appear with the button below;
 * with exactly 10, all appear and there is no button.
 */
const many = 10;
const Group = screen(function Group(group: FAQMainNP) {
  // AppHide means the reverse of its name here: true shows the questions.
  const { AppType = '', AppTypeAr = '', AppHide: isOpen, Count = 0 } = group;
  // The result isn't used; the count is read from the group, and counts as 0 while it is missing.
  useSource(DS_FAQCount, group);
  return (
    <Container>
      <Tap look="headerFaqs" expanded={isOpen} run={() => ACT_FAQ_AppHide(group)}>
        <Row>
          <Text look="faqTitlte helpGroupName" text={[AppType, AppTypeAr]} />
          <Icon name={isOpen ? 'minus' : 'plus'} size={20} color={crimson} />
        </Row>
      </Tap>
      {isOpen && (
        <Container look="helpGroup">
          <QuestionList of={group} most={Count > many ? many : undefined} />
          {Count > many && (
            <Button
              look="viewAllFAQbtn"
              text={['View All', 'عرض الكل']}
              run={() => open(say(['Main.FAQ_Design_EN', 'Main.FAQ_Design_AR']), group)}
            />
          )}
        </Container>
      )}
    </Container>
  );
});

/** The questions of a group. */
export const QuestionList = part(({ of: group, most }: { of: FAQMainNP; most?: number }) => {
  // While the questions are undefined, slice is skipped and Entries gets undefined, not an empty
  // list. Without most, slice keeps them all.
  const questions = useSource(DS_FAQCommon, group);
  return (
    <Entries of={questions?.slice(0, most)} empty={['There are no questions yet.', 'لا توجد أسئلة بعد.']}>
      {question => <Question of={question} />}
    </Entries>
  );
});

const Question = screen(function Question(question: FAQCommonNP) {
  // As with the groups, a true Hide shows the answer.
  const { QuestionEN = '', QuestionAR = '', AnswerEN = '', AnswerAR = '', Hide: isOpen } = question;
  return (
    <Container look="entryRow">
      <Tap expanded={isOpen} run={() => ACT_FAQ_Hide(question)}>
        <Row look="helpQuestion">
          <Text look="boldlineHeightText textFills" text={[QuestionEN, QuestionAR]} />
          <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={crimson} />
        </Row>
      </Tap>
      {isOpen && <Text look="body" text={[AnswerEN, AnswerAR]} />}
    </Container>
  );
});
