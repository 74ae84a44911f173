/*
 * Shows where a request is and offers the ways to change that: the map screen, the geo-addresses
 * nearby and the saved addresses. The card keeps no place of its own. Each choice goes through a
 * function that writes to the request, and the card draws what the request then holds. Its one
 * piece of state is which of the two sheets is open.
 */
import '../look';
import { useState } from 'react';
import { Button, Field, screen, TextBox, useSource } from '../../../kit';
import { Card, Entries, Entry } from '../../../layouts';
import { ltr, open, say, type Pair } from '../../../runtime';
import { CityMap } from '../../../widgets/map/CityMap';
import { coordinate, regionAround } from '../../../widgets/map/region';
import { look } from '../../../theme';
import type { Root } from '../model';
import { AddressSheet } from './AddressSheet';
import { GetLabelDropdown, GET_LabelAdress, NF_CallLabelClearData } from './labels';
import { Get_TolvarDropDown, isOther, NF_TolvarValidation, SelectTolvarFromArray } from './geoAddress';

const place: Pair = ['Place', 'الموقع'];

/** Where it is: found by the phone, moved on the map, or chosen from the addresses nearby and those that were saved. */
export const PlaceCard = screen(function PlaceCard(request: Root) {
  // Undefined means that no sheet is open; one value for both sheets keeps them from being open
  // together.
  const [list, show] = useState<'near' | 'saved'>();
  // Loaded here just to decide whether the entry for saved addresses appears; the sheet asks the
  // same source for its own rows.
  const saved = useSource(GetLabelDropdown, request);
  const { Location_X, Location_Y, Location, IsPlaceKnown, IsOther, Tolvar = '', AreaId, ShowLabelValue } = request;
  // Without a point there is no map. The pin also needs IsPlaceKnown, because until then the
  // coordinates are merely the middle of the city.
  const point = coordinate(Location_X, Location_Y);
  const change = () => open(say(['QZ_24_7_Main.Change_Location_EN', 'QZ_24_7_Main.Change_Location_AR']), request);
  const near = () => show('near');
  // AreaId decides, not Tolvar: while a number is being typed, NF_TolvarValidation keeps AreaId at
  // 0, so the entry goes on asking until the number has been accepted.
  const number: Pair = AreaId
    ? [`Geo-address ${Tolvar}`, `العنوان الجغرافي ${ltr(Tolvar)}`]
    : ['Choose the geo-address', 'اختر العنوان الجغرافي'];
  return (
    <Card title={place} more={IsPlaceKnown && <Button look="cardControl" text={['Change', 'تعديل']} run={change} />}>
      {point && (
        <CityMap
          region={regionAround(point, 0.004)}
          places={IsPlaceKnown ? [{ ...point, key: 'here', title: say(place) }] : []}
          tapped={change}
          style={look('requestMap').container}
        />
      )}
      <Field of={request} at="Location" kind="" label={place} labelHidden>
        <Entries>
          {!IsPlaceKnown && (
            <Entry
              icon="map-pin"
              title={['Where is it?', 'أين الموقع؟']}
              line={['Choose it on the map', 'اختر الموقع على الخريطة']}
              run={change}
            />
          )}
          {!!saved?.length && (
            <Entry icon="bookmark" title={ShowLabelValue || ['Saved addresses', 'العناوين المحفوظة']} run={() => show('saved')} />
          )}
          {IsPlaceKnown ? (
            <Entry icon="map-pin" title={Location ?? ''} line={number} run={near} />
          ) : (
            <Entry icon="building-2" title={number} run={near} />
          )}
        </Entries>
      </Field>
      {IsOther && (
        <TextBox
          of={request}
          at="Tolvar"
          keyboard="number"
          max={20}
          label={['Geo-address', 'العنوان الجغرافي']}
          placeholder={['10 digits', '10 أرقام']}
          onChange={() => NF_TolvarValidation(request)}
        />
      )}
      {list === 'near' && (
        <AddressSheet title={['Which building?', 'أي مبنى؟']} of={request} source={Get_TolvarDropDown} back={() => show(undefined)}>
          {row => ({
            title: isOther(row) ? ['Other', 'أخرى'] : `${row.street} - ${row.Building}`,
            line: isOther(row) ? ['Type its number', 'أدخل رقمه'] : row.TolvarNo,
            isChosen: isOther(row) ? IsOther : row.TolvarNo === Tolvar,
            // A listed address is looked up before the request changes. "Other" clears the old
            // geo-address and sets IsOther, which brings up the text box below the entries.
            run: () => SelectTolvarFromArray(row, request),
          })}
        </AddressSheet>
      )}
      {list === 'saved' && (
        <AddressSheet title={['Saved addresses', 'العناوين المحفوظة']} of={request} source={GetLabelDropdown} back={() => show(undefined)}>
          {label => {
            // Any other choice of place empties ShowLabelValue, so a saved address stays marked
            // only while the request still stands on it.
            const isChosen = label.Label === ShowLabelValue;
            return {
              title: label.Label,
              isChosen,
              // Tapping the chosen address again takes the choice back: name and geo-address go,
              // while the coordinates and the address text stay.
              run: () => (isChosen ? NF_CallLabelClearData(request) : GET_LabelAdress(request, label)),
            };
          }}
        </AddressSheet>
      )}
    </Card>
  );
});
