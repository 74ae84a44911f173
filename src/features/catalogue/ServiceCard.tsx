import './look';
import { Container, part, Row, Tap, Text } from '../../kit';
import type { Pair, Role, Screen } from '../../runtime';
import { timeOf } from './entries';
import type { QZservicesList } from './model';
import { ServiceMark } from './ServiceMark';

interface Props {
  /** Its number, or its id in the search: the mark goes by it. */
  id?: string;
  name: Pair;
  /** One line more, such as how long it takes. */
  line?: Pair;
  run(here: Screen): unknown;
  roles?: Role[];
}

/** A service or a page of the app, wherever people find it. */
export const ServiceCard = part(({ id, name, line, run, roles }: Props) => (
  <Tap look="serviceCategoryCard" roles={roles} run={run}>
    <Row look="serviceLine">
      <ServiceMark of={id} />
      <Container look="fillsLine">
        <Text look="servCategoryName" text={name} />
        {line && <Text look="note" text={line} />}
      </Container>
    </Row>
  </Tap>
));

export const Service = part(({ of, ...tap }: { of: QZservicesList } & Pick<Props, 'run' | 'roles'>) => (
  <ServiceCard id={of.Unique_Number} name={[of.service_title_en ?? '', of.service_title_ar ?? '']} line={timeOf(of)} {...tap} />
));
