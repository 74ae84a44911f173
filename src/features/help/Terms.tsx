/*
 * Fetches the terms from the server through `useSource` and hands the result to `Articles` under a
 * two-language title.
 */
import { screen, useSource } from '../../kit';
import { Page } from '../../layouts';
import { Articles } from './Articles';
import { TC_RetM } from './model';

const terms = () => TC_RetM();

export default screen(function Terms() {
  return (
    <Page title={['Terms and Conditions', 'الشروط و الأحكام']}>
      <Articles of={useSource(terms)} />
    </Page>
  );
});
