/*
 * Lays out the form for reporting building noise at night: a recorder, a few words, the place and
 * the consent. The recorder writes sound, type and file name straight into the report through its
 * bindings, and its action then has keepRecording turn them into the report's one attachment. A
 * second recording therefore replaces the first.
 */
import { screen, TextBox } from '../../../kit';
import { Card } from '../../../layouts';
import { endRecording, QZAudioRecorder } from '../../../widgets/QZAudioRecorder';
import { toAction, bind } from '../../../widgets/widget';
import { Consent } from '../Consent';
import { FormPage } from '../FormPage';
import { longestDescription } from '../limits';
import type { Root } from '../model';
import { PlaceCard } from '../place/PlaceCard';
import { keepRecording } from './recording';

/** Building work at night: the noise itself is recorded. */
export default screen(function NoiseReport(report: Root) {
  // endRecording goes to the page as beforeSending, because a recording may still be running when
  // the person sends the form.
  return (
    <FormPage of={report} beforeSending={endRecording}>
      <Card title={['Noise', 'الضوضاء']}>
        <QZAudioRecorder
          baseSixtyFour={bind(report, 'base64')}
          soundType={bind(report, 'base64_type')}
          soundFileName={bind(report, 'ImageName')}
          fileName="noise"
          onClick={toAction(() => keepRecording(report))}
        />
        <TextBox
          of={report}
          at="Description"
          lines={3}
          max={longestDescription}
          label={['Description', 'الوصف']}
          placeholder={['For example: drilling since midnight', 'مثلًا: أعمال حفر منذ منتصف الليل']}
        />
      </Card>
      <PlaceCard of={report} />
      <Consent of={report} />
    </FormPage>
  );
});
