import { Container, part } from '../../../kit';
import { Facts } from '../../../layouts';
import { Story } from '../../../layouts/Story';
import { areaIn } from '../area';
import type { DownloadDetails } from '../model';

/** The plot of a reservation, and for whom it is. */
export const PlotStory = part(({ of: plot }: { of: DownloadDetails }) => (
  <Story picture={plot.Picture} title={[`Plot ${plot.PARCEL_ID}`, `قطعة الأرض ${plot.PARCEL_ID}`]}>
    <Container look="fillsLine">
      <Facts
        of={[
          [
            ['Community', 'المنطقة'],
            [plot.COMMUNITY_E ?? '', plot.COMMUNITY_A ?? ''],
          ],
          [['Area', 'المساحة'], areaIn(plot.PARCEL_AREA)],
          [
            ['Applicant', 'مقدم الطلب'],
            [plot.NAME_E ?? '', plot.NAME_A ?? ''],
          ],
          [['Reference number', 'الرقم المرجعي'], plot.REFERENCE_NO],
        ]}
      />
    </Container>
  </Story>
));
