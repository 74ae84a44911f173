/*
 * Lists the activities allowed on a plot and lets people search them. The search text is kept on
 * the answer itself: the search line is bound to SearchText, and the source of the list reads it
 * from there. The same answer goes on to the enquiry, which needs its PlotNumber.
 */
import { screen, useSource } from '../../../kit';
import { Card, EmptyState, Entries, Entry, NextStep, Page } from '../../../layouts';
import { SearchLine } from '../../../layouts/SearchLine';
import { ACT_GetLandActivityWrapper, ACT_SetSearchText } from './activities';
import { ACT_NAV_SubmitEnq } from './enquiry';
import type { LandActivity_root } from './model';

/** What people may do on a plot. */
export default screen(function LandActivities(answer: LandActivity_root) {
  // Searching takes two steps: find merely refreshes the answer, and the list depends on that
  // refresh to run ACT_GetLandActivityWrapper again. An activity without a code or description
  // gets empty texts, so "undefined" is never printed in its line.
  return (
    <Page
      title={['Land Activities', 'أنشطة الأرض']}
      next={
        <NextStep
          label={['Any questions?', 'هل لديك سؤال؟']}
          value={[`Plot ${answer.PlotNumber}`, `قطعة الأرض ${answer.PlotNumber}`]}
          text={['Ask us', 'اسألنا']}
          run={() => ACT_NAV_SubmitEnq(answer)}
        />
      }
    >
      <SearchLine
        of={answer}
        at="SearchText"
        label={['Search the activities', 'البحث في الأنشطة']}
        placeholder={['Shop, workshop, code...', 'متجر، ورشة، رمز...']}
        find={() => ACT_SetSearchText(answer)}
      />
      <Card>
        <Entries
          of={useSource(ACT_GetLandActivityWrapper, answer)}
          empty={
            <EmptyState
              picture="Nothing_found"
              title={['No such activity here', 'لا يوجد نشاط مطابق']}
              text={['Try another word, or ask us about it.', 'جرب كلمة أخرى أو اسألنا عنه.']}
            />
          }
        >
          {({ ACTIVITY_CODE = '', DESC_E = '', DESC_A = '' }) => (
            <Entry title={[DESC_E, DESC_A]} line={[`Activity Code ${ACTIVITY_CODE}`, `رمز النشاط ${ACTIVITY_CODE}`]} />
          )}
        </Entries>
      </Card>
    </Page>
  );
});
