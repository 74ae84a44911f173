/*
 * Asks for the reference number, below the description of the service, and offers a fold with a
 * picture of the letter that carries it. The button and the field's submit run the same `next`, so
 * both pass through the checks in `Nav_Userdetails`. What is typed and whether the fold is open
 * are kept on the `ReferenceNumber` object, not in this component.
 */
import { GroupBox, Image, screen, Text, TextBox, useSource } from '../../../kit';
import { Card, Entries, NextStep, Page } from '../../../layouts';
import { detailsOf } from '../../catalogue/details';
import { ServiceDetails } from '../../catalogue/ServiceDetails';
import type { ReferenceNumber } from '../model';
import { Nav_Userdetails, OnC_ShowSampleLetter } from './applicant';

/** Where a family begins that will build a home. */
export default screen(function Home(form: ReferenceNumber) {
  // While there are no details to show, the page leaves them out, and the number can be entered
  // all the same.
  const about = useSource(detailsOf, '7003');
  const next = () => Nav_Userdetails(form);
  return (
    <Page title={['Dovrela Application', 'طلب أرض سكنية']} next={<NextStep text={['Next', 'التالي']} run={next} />}>
      {about && <ServiceDetails of={about} />}
      <Card title={['Your reference number', 'رقمك المرجعي']}>
        <TextBox labelHidden of={form} at="RefNo" keyboard="number" max={30} label={['Reference number', 'الرقم المرجعي']} submit={next} />
        <Entries>
          <GroupBox
            look="entryFold"
            title={['Where do I find it?', 'أين أجده؟']}
            open={form.ShowInfo}
            fold={() => OnC_ShowSampleLetter(form)}
          >
            <Text look="body" text={['It stands at the top of our letter.', 'تجده في أعلى رسالتنا.']} />
            <Image name="Dovrela_letter" look="pageHeadPicture" />
          </GroupBox>
        </Entries>
      </Card>
    </Page>
  );
});
