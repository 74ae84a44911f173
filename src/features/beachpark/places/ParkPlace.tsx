/*
 * Draws the card of one park place from what its caller hands in; it fetches nothing itself. Name,
 * picture and description show at once, while the details have three states: undefined shows
 * neither facts nor note, null shows the note, and an object shows the facts. Capacity and area
 * gain their units on the way, and anything that isn't a plain whole number is shown as it came.
 */
import type Big from 'big.js';
import type { ReactNode } from 'react';
import { arabicPlurals } from '../../../common/texts';
import { Image, part, Text } from '../../../kit';
import { Facts, PlaceCard } from '../../../layouts';
import { counted, type Pair, type Screen } from '../../../runtime';
import type { PictureName } from '../../../theme/pictures';

/** What the cards of places call their facts. */
export const parkWords = {
  capacity: ['Capacity:', 'السعة :'],
  area: ['Area/Size:', 'المساحة / الحجم :'],
  floor: ['Floor Type:', 'النوع :'],
  access: ['Access Type:', 'نوع الاستخدام :'],
  fare: ['Booking Fare:', 'رسوم الحجز :'],
} satisfies Record<string, Pair>;

interface Details {
  PlaceCapacity?: string;
  PlaceArea?: string;
  Price?: Big;
}
interface Props {
  picture?: PictureName;
  name?: Pair | string;
  description?: Pair | string;
  /** Nothing while they are on their way, `null` when the park can't tell. */
  details: Details | null | undefined;
  /**
   * Floor and access come from the caller, not from the details, yet they show only once the
   * details are there.
   */
  floor?: Pair | string;
  access?: Pair | string;
  /**
   * Another set must bring all five labels; fare names the price, the other four the facts.
   */
  words?: typeof parkWords;
  navigate: (here: Screen) => unknown;
  /** What can be done there. */
  text?: Pair;
  run?: (here: Screen) => unknown;
  children?: ReactNode;
}

/**
 * Digits only: '120' passes, while '12.5', '50-60' and a missing value, which becomes '', do not.
 */
const isNumber = (value = '') => /^\d+$/.test(value);
const people = (count?: string): Pair | string | undefined =>
  isNumber(count) ? [`${count} people`, counted(Number(count), arabicPlurals.person)] : count;
/**
 * '120' becomes '120 m²'; '50-60' stays as it is.
 */
const squareMetres = (area?: string): Pair | string | undefined => (isNumber(area) ? [`${area} m²`, `${area} م²`] : area);

/** A place in the beach park: what it is, how large, what it costs, and the way there. */
export const ParkPlace = part(
  ({ picture, name, description, details, floor, access, words = parkWords, navigate, text, run, children }: Props) => {
    // Two decimals, so 150 shows as '150.00'; without details or a price it stays undefined.
    const price = details?.Price?.toFixed(2);
    return (
      <PlaceCard
        picture={picture && <Image name={picture} look="entryPicture" />}
        title={name ?? ''}
        line={['General Information', 'معلومات عامة']}
        navigate={navigate}
        priceLabel={words.fare}
        price={price}
        text={text}
        run={run}
      >
        <Text look="body" text={description} />
        {details === null && <Text role="status" look="note" text={['Its details can’t be shown just now.', 'تعذر عرض التفاصيل حاليًا.']} />}
        {details && (
          <Facts
            of={[
              [words.capacity, people(details.PlaceCapacity)],
              [words.area, squareMetres(details.PlaceArea)],
              [words.floor, floor],
              [words.access, access],
            ]}
          />
        )}
        {children}
      </PlaceCard>
    );
  },
);
