import { say } from '../runtime/language';
import { part } from '../runtime/screens/Screens';
import { look } from '../theme';
import { Row } from './Container';
import { Box } from './plain';
import { Text } from './Text';

const mostDots = 10;

/** Which of the slides is shown: a dot for each, or numbers where they are many. */
export const SlidePlace = part(({ place, count }: { place: number; count: number }) => {
  if (count > mostDots) return <Text look="slideCount" text={say([`${place + 1} of ${count}`, `${place + 1} من ${count}`])} />;
  return (
    <Row look="slideDots" role="img" label={[`${place + 1} of ${count}`, `${place + 1} من ${count}`]}>
      {Array.from({ length: count }, (_, at) => (
        <Box key={at} style={look(at === place ? 'slideDot slideDotHere' : 'slideDot').container} />
      ))}
    </Row>
  );
});
