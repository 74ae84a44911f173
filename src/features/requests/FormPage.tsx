import './look';
import type { ReactNode } from 'react';
import { IconButton, part, Row, Text } from '../../kit';
import { NextStep, Page, Steps } from '../../layouts';
import { say, type Pair, type Screen } from '../../runtime';
import { timeOf } from '../catalogue/entries';
import { Fav_Button_Display, LIke_Button_Display } from './favourites';
import type { Root } from './model';
import { Asking } from './sending/Asking';
import { ACT_SubmitRequest, isKnown } from './sending/submit';

interface Properties {
  of: Root;
  /** What has to end first, so that it goes along; nothing is sent when it answers false. */
  beforeSending?: () => Promise<boolean | undefined>;
  children: ReactNode;
}
/** The page of a request, headed with its service; whoever is known sends it, others say who they are in a second step. */
export const FormPage = part(({ of: request, beforeSending, children }: Properties) => {
  const { Service_Header_En = '', Service_Header_Ar = '', Service_Name_En = '', Service_Name_Ar = '' } = request;
  const isWhole = isKnown(request);
  const name: Pair = [Service_Name_En, Service_Name_Ar];
  const time = timeOf({ Unique_Number: request.ServiceUniqueID, sla: request.Number_Working_Days });
  const submit = async (here: Screen) => {
    if ((await beforeSending?.()) !== false) await ACT_SubmitRequest(request, here);
  };
  const next = isWhole ? (
    <NextStep
      label={request.isAnonymous ? undefined : ['In the name of', 'باسم']}
      value={request.ContactFullName}
      text={['Submit Request', 'إرسال']}
      run={submit}
    />
  ) : (
    <NextStep label={['Next', 'التالي']} value={['Your number', 'رقم هاتفك']} text={['Proceed', 'تقدم']} run={submit} />
  );
  return (
    <Page title={say([Service_Header_En, Service_Header_Ar])} headline={isWhole ? name : undefined} next={next}>
      {!isWhole && <Steps at={1} of={2} title={name} />}
      {time && <Text look="note" text={[`Takes ${time[0]}`, `مدة الإنجاز: ${time[1]}`]} />}
      {children}
      {isWhole && !request.isAnonymous && <Asking of={request} />}
      <Row look="requestLine">
        <Text look="note textFills" text={['Do you like this service?', 'هل أعجبتك هذه الخدمة؟']} />
        <IconButton
          icon="thumbs-up"
          pressed={request.likeButton}
          label={['Like this service', 'أعجبتني هذه الخدمة']}
          run={() => LIke_Button_Display(request)}
        />
        <IconButton
          icon="heart"
          pressed={request.favouriteButton}
          label={['Keep as a favourite', 'إضافة إلى المفضلة']}
          run={() => Fav_Button_Display(request)}
        />
      </Row>
    </Page>
  );
});
