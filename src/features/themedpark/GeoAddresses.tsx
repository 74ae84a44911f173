import { Container, part, Text } from '../../kit';
import { ltr } from '../../runtime';
import { geoAddresses } from './content';
import type { Acf } from './model';

/** The numbers by which the city's maps know the gates. */
export const GeoAddresses = part(({ of: chapter }: { of: Acf }) => (
  <Container>
    {geoAddresses(chapter).map(({ Title = '', Value = '' }, i) => (
      <Text key={i} look="body" text={`${Title} : ${ltr(Value)}`} />
    ))}
  </Container>
));
