/*
 * Draws one group of places: a heading, a drop-down where there are kinds to choose from, and a
 * carousel. A raised flag in shown gives the chosen list, a choice without the flag gives the
 * loading card, and neither gives the first list. Changing the drop-down calls refresh, which
 * lowers a raised flag and raises it again, so that the chosen list mounts anew and asks for the
 * new kind.
 */
import { Carousel, DropDown, part, screen, Text, useSource } from '../../../kit';
import { Card, Loading } from '../../../layouts';
import type { Pair } from '../../../runtime';
import { ACT_NavigateToPlace } from '../places/directions';
import type { ByLocation_JsonObject } from '../places/model';
import { ParkPlace } from '../places/ParkPlace';
import { ACT_GetPlaceDetailsByPlaceDid } from './find';
import type { AL_Sorvel_Dropdown, AL_Sorvel_Dropdown_Visibillity } from './model';

export interface Group {
  title: Pair;
  /** Where the choice is kept; prayer rooms are of one kind. */
  at?: keyof AL_Sorvel_Dropdown & ('EventPlaces' | 'Sports' | 'Mobility' | 'WC');
  /**
   * Names a member of the visibility object, whereas at names one of the choices. The two objects
   * are separate, so a choice can already be made while its list isn't up yet.
   */
  flag: keyof AL_Sorvel_Dropdown_Visibillity & ('EventPlaces' | 'PrayerRooms' | 'Sports' | 'Mobility' | 'WC');
  /**
   * Takes no choice, so this list is the one for a visitor who hasn't picked anything.
   */
  first(): Promise<ByLocation_JsonObject[]>;
  chosen(by: AL_Sorvel_Dropdown): Promise<ByLocation_JsonObject[]>;
  /**
   * Has to leave the flag raised after a choice, or the loading card would stay.
   */
  refresh(by: AL_Sorvel_Dropdown, shown: AL_Sorvel_Dropdown_Visibillity): Promise<void>;
}
interface Props extends Group {
  by: AL_Sorvel_Dropdown;
  shown: AL_Sorvel_Dropdown_Visibillity;
}

/** Places of one group, side by side; which kind, the visitor chooses. */
export const PlaceGroup = part(({ title, at, flag, first, chosen, refresh, by, shown }: Props) => (
  <>
    <Text role="heading" look="headline" text={title} />
    {at && (
      <DropDown
        of={by}
        at={at}
        label={['What are you looking for?', 'عمّ تبحث؟']}
        placeholder={['Choose', 'اختر']}
        onChange={() => refresh(by, shown)}
      />
    )}
    {shown[flag] ? (
      <Chosen title={title} list={chosen} by={by} />
    ) : at && by[at] ? (
      <Card>
        <Loading />
      </Card>
    ) : (
      <First title={title} list={first} />
    )}
  </>
));
/**
 * First and Chosen each fetch from within, so only the one that is drawn asks the park.
 */
const First = part(({ title, list }: { title: Pair; list: Group['first'] }) => <Places title={title} of={useSource(list)} />);
const Chosen = part(({ title, list, by }: { title: Pair; list: Group['chosen']; by: AL_Sorvel_Dropdown }) => (
  <Places title={title} of={useSource(list, by)} />
));

/**
 * An undefined list is still on its way, while an empty one is an answer and gets its own line.
 */
const Places = part(({ title, of }: { title: Pair; of?: ByLocation_JsonObject[] }) => {
  if (!of)
    return (
      <Card>
        <Loading />
      </Card>
    );
  if (!of.length) return <Text look="body" text={['There is none in the park.', 'لا يوجد مكان من هذا النوع في الحديقة.']} />;
  return (
    <Carousel of={of} label={title}>
      {place => <Place of={place} />}
    </Carousel>
  );
});

const Place = screen(function Place(place: ByLocation_JsonObject) {
  const { PlaceDetailedName = '', PlaceDetailedNameAr = '', PlaceDescription = '', PlaceDescriptionAr = '' } = place;
  // Asked for by each place on its own. Until the details come, the name and description already
  // stand, and floor and access are empty text.
  const details = useSource(ACT_GetPlaceDetailsByPlaceDid, place);
  return (
    <ParkPlace
      name={[PlaceDetailedName, PlaceDetailedNameAr]}
      description={[PlaceDescription, PlaceDescriptionAr]}
      details={details}
      floor={[details?.FloorType ?? '', details?.FloorTypeAr ?? '']}
      access={[details?.AccessType ?? '', details?.AccessTypeAr ?? '']}
      navigate={() => ACT_NavigateToPlace(place)}
    />
  );
});
