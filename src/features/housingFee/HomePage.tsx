/*
 * Collects the kind of home, the area and the problem in the request, then leaves it to HF_Submit
 * to check them and either send the request or ask who the applicant is.
 */
import { DropDown, RadioRow, screen, useSource } from '../../kit';
import { Card } from '../../layouts';
import { ProblemCard } from '../requests/problem/ProblemCard';
import { Asking } from '../requests/sending/Asking';
import { SendingPage } from '../requests/SendingPage';
import type { HousingFeeMain } from './model';
import { HF_Submit, RET_AreaList, RET_PropertyList } from './sending';

/** What kind of home the fee is for, and what the city shall do about it. */
export default screen(function HomePage(request: HousingFeeMain) {
  // Until the lists have arrived both are empty objects, so the page can already be drawn, just
  // without options.
  const types = useSource(RET_PropertyList) ?? {};
  const areas = useSource(RET_AreaList) ?? {};
  return (
    <SendingPage of={request} before={1} title={['Your home', 'مسكنك']} submit={here => HF_Submit(request, here)}>
      <Card>
        <RadioRow chips of={request} at="PropertyID" options={types} label={['Kind of home', 'نوع المسكن']} />
        <DropDown of={request} at="areaID" options={areas} label={['Area', 'المنطقة']} />
      </Card>
      <ProblemCard of={request} />
      <Asking of={request} />
    </SendingPage>
  );
});
