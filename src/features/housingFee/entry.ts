import { create, open, say, setting, withProgress } from '../../runtime';
import { openAddress } from '../../runtime/device/addresses';
import { catalogue, serviceNumbered } from '../catalogue/entries';
import { Hide, type QZservicesList } from '../catalogue/model';
import { openService } from '../catalogue/opening';
import { logStep } from '../requests/analytics';
import { findAsker, serviceIn } from '../requests/launch';
import { HousingFeeMain } from './model';

/** Begins a request about a housing fee, from its entry in the catalogue. */
export const HF_New = (entry: QZservicesList, page?: Hide) => HF_Select_services(create(HousingFeeMain, serviceIn(entry, page)));

/** The same from the search, where no page of the catalogue is open. */
export async function HousingFee() {
  await catalogue();
  await openService(serviceNumbered('7012'), create(Hide));
}

async function HF_Select_services(request: HousingFeeMain) {
  logStep(`Service_UID_${request.ServiceUniqueID}`, request);
  await withProgress(() => findAsker(request));
  open(say(['Housing_Fee.HF_Home_EN', 'Housing_Fee.HF_Home_AR']), request);
}

/** A film that shows the way through the request. */
export const HowtoApply = () => openAddress(`${setting('Housing_Fee.Portal_URL')}/assets/video/howtoapply.mp4`);
