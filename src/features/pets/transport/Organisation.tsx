/*
 * Shows one driver's contact details, with buttons that pass the same organization to the actions
 * in directory.ts. It comes with both its names but a single City, so the Arabic city is asked for
 * separately.
 */
import { screen, useSource } from '../../../kit';
import { Page } from '../../../layouts';
import { language, say } from '../../../runtime';
import { Reach } from '../Reach';
import { Act_GetTextInArabic } from '../translation';
import {
  ACT_PetTransport_Call,
  ACT_PetTransport_Naviagte,
  ACT_PetTransport_SendMail,
  ACT_PetTransport_ShowMap_DataView,
} from './directory';
import type { JsonObject_PetTransport } from './model';

/** Somebody who drives pets. */
export default screen(function Organisation(organization: JsonObject_PetTransport) {
  const { EnglishName, ArabicName, City, PhoneNumber, Email, Xcoordinate, Ycoordinate } = organization;
  // Act_GetTextInArabic destructures its argument, so it relies on useSource not calling it for
  // undefined, which stands here for any language but Arabic. While the answer is pending, or once
  // its catch has yielded undefined, the city shows as City.
  const arabic = useSource(Act_GetTextInArabic, language.code === 'ar' ? organization : undefined);
  return (
    <Page title={['Outlet detail', 'تفاصيل المتجر']}>
      <Reach
        name={say([EnglishName, ArabicName])}
        city={say([City, arabic?.ValueAr ?? City])}
        phone={PhoneNumber}
        mail={Email}
        latitude={Xcoordinate}
        longitude={Ycoordinate}
        call={() => ACT_PetTransport_Call(organization)}
        write={() => ACT_PetTransport_SendMail(organization)}
        directions={() => ACT_PetTransport_Naviagte(organization)}
        map={() => ACT_PetTransport_ShowMap_DataView(organization)}
      />
    </Page>
  );
});
