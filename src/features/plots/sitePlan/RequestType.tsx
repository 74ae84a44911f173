/*
 * First of the two steps of a request. The answers go straight into ownerType and Is_owner, the
 * two values by which NAV_RetrieveProfileDocs asks for documents. Next stays on this screen when
 * the tick claims an ownership that the city has not confirmed.
 */
import { CheckBox, RadioRow, screen, useSource } from '../../../kit';
import { Card, NextStep, Page, Steps } from '../../../layouts';
import { ServiceDetails } from '../../catalogue/ServiceDetails';
import { serviceName } from '../name';
import { ACT_SiteplanServiceCardDetails } from './beginning';
import { NAV_RetrieveProfileDocs } from './documents';
import type { SitePlanInputDTO } from './model';

/** Who owns the land, and whether it is the applicant: that decides which documents are needed. */
export default screen(function RequestType(request: SitePlanInputDTO) {
  // The service's details are an addition: while there are none, their card is left out and the
  // questions can still be answered.
  const service = useSource(ACT_SiteplanServiceCardDetails);
  return (
    <Page
      title={serviceName}
      next={
        <NextStep
          label={['Next', 'التالي']}
          value={['Documents', 'المستندات']}
          text={['Next', 'التالي']}
          run={() => NAV_RetrieveProfileDocs(request)}
        />
      }
    >
      <Steps at={1} of={2} title={['Who owns the plot?', 'من يملك قطعة الأرض؟']} />
      <Card title={[`Plot ${request.Parcel_id}`, `قطعة الأرض ${request.Parcel_id}`]}>
        <RadioRow chips of={request} at="ownerType" label={['The owner is', 'المالك']} />
        <CheckBox of={request} at="Is_owner" label={['I am the owner', 'أنا المالك']} />
      </Card>
      {service && <ServiceDetails of={service} />}
    </Page>
  );
});
