import './look';
import { Container, Image, part, Row, Tap, Text } from '../../kit';
import type { Pair, Role, Screen } from '../../runtime';
import { servicePicture, type PictureName } from '../../theme/pictures';
import { timeOf } from './entries';
import type { QZservicesList } from './model';

interface Props {
  picture: PictureName;
  name: Pair;
  /** One line more, such as how long it takes. */
  line?: Pair;
  run(here: Screen): unknown;
  roles?: Role[];
}

/** A service or a page of the app, wherever people find it. */
export const ServiceCard = part(({ picture, name, line, run, roles }: Props) => (
  <Tap look="serviceCategoryCard" roles={roles} run={run}>
    <Row look="serviceLine">
      <Image name={picture} look="serviceImg" />
      <Container look="fillsLine">
        <Text look="servCategoryName" text={name} />
        {line && <Text look="note" text={line} />}
      </Container>
    </Row>
  </Tap>
));

export const Service = part(({ of, ...tap }: { of: QZservicesList } & Pick<Props, 'run' | 'roles'>) => (
  <ServiceCard picture={servicePicture(of.Unique_Number)} name={[of.service_title_en ?? '', of.service_title_ar ?? '']} line={timeOf(of)} {...tap} />
));
