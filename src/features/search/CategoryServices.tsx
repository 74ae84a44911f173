/*
 * Lists the services of one category under its name. servicesOf supplies them for the category the
 * page was opened with, a tap opens the service, and an empty list shows NothingFound instead.
 */
import { Container, List, screen, Text, useNew, useSource } from '../../kit';
import { Page } from '../../layouts';
import { openService } from '../catalogue/opening';
import { Service } from '../catalogue/ServiceCard';
import { servicesOf } from './categories';
import { categories, type Categories } from './model';
import { NothingFound } from './NothingFound';
import { Data_Search_Categories } from './results';

/** The services of one category. */
export default screen(function CategoryServices(category: Categories) {
  // Made for this page and handed to openService with whichever service is tapped.
  const page = useNew(Data_Search_Categories);
  const { Categories: chosen } = category;
  return (
    <Page title={['Varno 24/7', 'Varno 24/7']}>
      <Container look="serviceGroup">
        {chosen && <Text role="heading" look="heading" text={categories[chosen]} />}
        <List of={useSource(servicesOf, category)} empty={<NothingFound />}>
          {service => <Service of={service} run={() => openService(service, page)} />}
        </List>
      </Container>
    </Page>
  );
});
