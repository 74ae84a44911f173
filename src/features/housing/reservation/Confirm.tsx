/*
 * Shows the chosen plot with the time left, and offers two ways on: Act_ConfirmParcel reserves it,
 * Act_CancelFromReserveScreen gives it up.
 */
import { Button, screen, Text } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import { HoldTime } from '../choosing/HoldTime';
import type { DownloadDetails } from '../model';
import { Act_CancelFromReserveScreen, Act_ConfirmParcel } from './confirming';
import { PlotStory } from './PlotStory';

/** Everything once more, before the plot is reserved. */
export default screen(function Confirm(reservation: DownloadDetails) {
  // ExistingParcel is shown only for a change: with IsChange set and ExistingParcel "12", the card
  // says that the new plot takes the place of plot 12. A first reservation replaces nothing, so
  // the card is left out.
  const { IsChange, ExistingParcel: before } = reservation;
  return (
    <Page
      title={['Applicant’s Details', 'معلومات مقدم الطلب']}
      headline={['Reserve this plot?', 'هل تريد حجز هذه القطعة؟']}
      next={
        <NextStep
          label={['Time left', 'الوقت المتبقي']}
          value={<HoldTime of={reservation} />}
          text={['Reserve', 'حجز']}
          run={() => Act_ConfirmParcel(reservation)}
        />
      }
    >
      <PlotStory of={reservation} />
      {IsChange && (
        <Card>
          <Text
            look="body"
            text={[
              `It takes the place of plot ${before}, which is then free for others.`,
              `ستحل محل قطعة الأرض ${before}، التي ستصبح متاحة لغيرك.`,
            ]}
          />
        </Card>
      )}
      <Button look="btnText" text={['Cancel', 'إلغاء']} run={() => Act_CancelFromReserveScreen(reservation)} />
    </Page>
  );
});
