/*
 * Opens the map of clinics and shops under a progress display. The person's position is asked for
 * first, and only then are the service addresses built and put on a new AddressDetail, which the
 * map and the outlet's page share.
 */
import { findPosition } from '../../../common/location';
import { MF_API_GATEWAY_URL } from '../../../common/model';
import { create, log, open, say, setting, withProgress } from '../../../runtime';
import { forgetRoute } from '../../accounts/signin/entry';
import { AddressDetail } from './model';

/** The clinics and shops of the city, for whoever can say where they are. */
export const Act_AddPetMap = () =>
  withProgress(async () => {
    // Awaited before the position is sought, so it is done even when the map doesn't open.
    await forgetRoute();
    if (await findPosition(8000, 8000)) await showMap();
  });

async function showMap() {
  const base = await MF_API_GATEWAY_URL({ Input_Token: setting('CommonModule.PIMZO_SERVICE_PATH') });
  const AllURL = `${base ?? ''}petOrganization`;
  // Both narrow the full directory down by type, and the map gets all three addresses.
  const [ClinicURL, PetURL] = [`${AllURL}?type=Veterinary_clinics`, `${AllURL}?type=Pet_stores`];
  log.info(`Clinic= ${ClinicURL}\nAll= ${AllURL}\nPet= ${PetURL}\nAll`);
  open(say(['Pimzo.AddPet_Map_Page', 'Pimzo.AddPet_Map_Page_Ar']), create(AddressDetail, { AllURL, PetURL, ClinicURL }));
}

export const Act_ShowMapAddress = (chosen: AddressDetail) => open(say(['Pimzo.Show_Map_Address', 'Pimzo.Show_Map_Address_Ar']), chosen);
