import { screen } from '../../kit';
import { Consent } from './Consent';
import { FormPage } from './FormPage';
import type { Root } from './model';
import { PlaceCard } from './place/PlaceCard';
import { ProblemCard } from './problem/ProblemCard';

/** Where and what: the form of nearly every service. */
export default screen(function RequestForm(request: Root) {
  return (
    <FormPage of={request}>
      <PlaceCard of={request} />
      <ProblemCard of={request} />
      <Consent of={request} />
    </FormPage>
  );
});
