/*
 * Draws the periods of the day that have weather, each with its icon, and notes the city's time
 * when it can be read.
 */
import '../look';
import { Container, Icon, part, Row, Text } from '../../../kit';
import { Card } from '../../../layouts';
import { timeInCity, type Visit } from './content';

/**
 * Matched by position to the weather array of content.ts: morning, afternoon, night. They also
 * serve as keys, so they must differ.
 */
const icons = ['cloud-sun', 'sun', 'moon'] as const;

/** How warm the day is at the landmark, from morning to night. */
export const Weather = part(({ of: { weather, time } }: { of: Visit }) => {
  // The icon is picked before gaps are dropped: without a morning, the afternoon still gets index
  // 1, "sun".
  const periods = weather.flatMap((period, i) => (period ? [{ period, icon: icons[i]! }] : []));
  const now = timeInCity(time?.Time);
  if (!periods.length) return null;
  return (
    <Card title={['Weather today', 'طقس اليوم']} note={now ? [`It is ${now} in the city.`, `الساعة الآن في المدينة ${now}.`] : undefined}>
      <Row look="landmarkDay" role="group" label={['Weather today', 'طقس اليوم']}>
        {periods.map(({ period, icon }) => (
          <Container key={icon} look="landmarkWeather">
            <Icon name={icon} size={28} color="#b26a00" />
            <Text look="body landmarkCentred" text={period.Title} />
            <Text look="headline landmarkCentred" text={period.Temp && `${period.Temp}°C`} />
          </Container>
        ))}
      </Row>
    </Card>
  );
});
