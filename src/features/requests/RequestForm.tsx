/*
 * Joins the cards for problem, place and consent in one FormPage; all of them edit the same
 * request, which that page then sends.
 */
import { screen } from '../../kit';
import { Consent } from './Consent';
import { FormPage } from './FormPage';
import type { Root } from './model';
import { PlaceCard } from './place/PlaceCard';
import { ProblemCard } from './problem/ProblemCard';

/** What and where: the form of nearly every service. */
export default screen(function RequestForm(request: Root) {
  return (
    <FormPage of={request}>
      <ProblemCard of={request} />
      <PlaceCard of={request} />
      <Consent of={request} />
    </FormPage>
  );
});
