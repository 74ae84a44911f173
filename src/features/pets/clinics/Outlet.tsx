/*
 * Shows the clinic or shop that was picked on the map. It takes the texts from the AddressDetail
 * object and ties each press in Reach to a contact function for that object.
 */
import { screen } from '../../../kit';
import { Page } from '../../../layouts';
import { say } from '../../../runtime';
import { Reach } from '../Reach';
import type { AddressDetail } from './model';
import { ACT_AddPet_Naviagte, ACT_AddPet_ShowMap, ACT_Info_SentMail, ACT_Phone_Call } from './contact';

/** A clinic or a pet shop. */
export default screen(function Outlet(outlet: AddressDetail) {
  const { Title = '', TitleAr, PhoneNumber, Email, Latitude, Longitude } = outlet;
  // The English page title is the outlet's name, so the card leaves it out. The Arabic title is a
  // fixed text, so there the card says the name.
  return (
    <Page title={[Title, 'إضافة حيوانك الأليف']}>
      <Reach
        name={say([Title, TitleAr])}
        isNamed={say([true, false])}
        phone={PhoneNumber}
        mail={Email}
        latitude={Latitude}
        longitude={Longitude}
        call={() => ACT_Phone_Call(outlet)}
        write={() => ACT_Info_SentMail(outlet)}
        directions={() => ACT_AddPet_Naviagte(outlet)}
        map={() => ACT_AddPet_ShowMap(outlet)}
      />
    </Page>
  );
});
