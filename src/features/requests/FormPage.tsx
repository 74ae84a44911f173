/*
 * Frames the fields of a request form with the expected duration, the contact part and the like
 * and favourite buttons, and sends the request. The fields come in as children, and everything on
 * the page works on the same request. Submitting first waits for the caller's beforeSending, if
 * there is one, and then goes on to ACT_SubmitRequest.
 */
import './look';
import type { ReactNode } from 'react';
import { IconButton, part, Row, Text } from '../../kit';
import type { Screen } from '../../runtime';
import { timeOf } from '../catalogue/entries';
import { FavouriteButton } from './FavouriteButton';
import { LIke_Button_Display } from './favourites';
import type { Root } from './model';
import { Asking } from './sending/Asking';
import { ACT_SubmitRequest } from './sending/submit';
import { SendingPage } from './SendingPage';

interface Properties {
  of: Root;
  /** What has to end first, so that it goes along; nothing is sent when it answers false. */
  beforeSending?: () => Promise<boolean | undefined>;
  children: ReactNode;
}
/** The page of a request for a service of the catalogue. */
export const FormPage = part(({ of: request, beforeSending, children }: Properties) => {
  // timeOf expects the field names of a catalogue entry, so the request's own are mapped to them.
  // Without a result the line about the duration is left out.
  const time = timeOf({ Unique_Number: request.ServiceUniqueID, sla: request.Number_Working_Days });
  const submit = async (here: Screen) => {
    // Only a plain false holds the request back: undefined, which is also what a missing
    // beforeSending gives, lets it go on. If beforeSending throws, nothing is sent either.
    if ((await beforeSending?.()) !== false) await ACT_SubmitRequest(request, here);
  };
  return (
    <SendingPage of={request} submit={submit}>
      {time && <Text look="note" text={[`Takes ${time[0]}`, `مدة الإنجاز: ${time[1]}`]} />}
      {children}
      <Asking of={request} />
      <Row look="requestLine">
        <Text look="note textFills" text={['Do you like this service?', 'هل أعجبتك هذه الخدمة؟']} />
        <IconButton
          icon="thumbs-up"
          pressed={request.likeButton}
          label={['Like this service', 'أعجبتني هذه الخدمة']}
          run={() => LIke_Button_Display(request)}
        />
        <FavouriteButton of={request} />
      </Row>
    </SendingPage>
  );
});
