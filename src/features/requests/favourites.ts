/*
 * Switches the like and favourite marks of a request and passes them on. A like changes just the
 * request in memory, while a favourite is also saved at once through the catalogue's actions.
 * Save_LIke_Fav later reads both marks from the request and reports them together, so it has to
 * run after the person's last tap.
 */
import { CallRestService, gatewayHeaders } from '../../common/webRequests';
import { ACT_GetCurrentPortalUser } from '../../common/user';
import { log, message, refresh, setting, withProgress } from '../../runtime';
import { deviceInformation } from '../../runtime/device/information';
import { MF_API_GATEWAY_URL } from '../../common/model';
import { SelectFavourite, SelectFavourite_DeviceBased } from '../catalogue/model';
import { ACT_LoadDashBoard_Modified } from '../dashboard/home/loading';
import type { Root } from './model';
import { logStep } from './analytics';

/** A like goes to the city with the request. */
export async function LIke_Button_Display(request: Root) {
  logStep('Service_Like', request);
  // Nothing is sent here, so there is nothing to undo. Taking a like back shows no message.
  request.likeButton = !request.likeButton;
  if (request.likeButton) await message(['Service is Liked', 'تم الإعجاب بالخدمة']);
}

/** A favourite is kept at once, for the person or for a guest's device. */
export async function Fav_Button_Display(request: Root) {
  logStep('Service_Favorite', request);
  // The new state is fixed once, before any waiting, so the call, the rollback and the message all
  // speak of the same tap.
  const Selected = !request.favouriteButton;
  request.favouriteButton = Selected;
  try {
    await withProgress(() => keepFavourite(request, Selected)); // the page, opened again meanwhile, would show what was before
    refresh(ACT_LoadDashBoard_Modified); // the lists beneath
  } catch (error) {
    // The heart was switched before the call ended. A failure puts it back, and the error is
    // passed on, so the success message below is never reached.
    request.favouriteButton = !Selected;
    throw error;
  }
  await message(
    Selected
      ? ['Service is added to Favorite', 'تم إضافة الخدمة إلى قائمة المفضلة']
      : ['Service is removed from favorites', 'تم إزالة الخدمة من قائمة المفضلة'],
  );
}
async function keepFavourite(request: Root, Selected: boolean) {
  const user = ACT_GetCurrentPortalUser();
  const service = {
    Selected,
    UniqueNumber: request.ServiceUniqueID,
    CategoryID: request.ServiceCategoryId,
    ServiceID: request.ServiceId,
    ServiceNameEn: request.Service_Name_En,
    ServiveNameAr: request.Service_Name_Ar,
    ServiceHeader_En: request.Service_Header_En,
    ServiceHeader_Ar: request.Service_Header_Ar,
    MainID: request.MainServiceRegisterID,
    MainServiceEn: request.MainService_En,
    MainServiceAR: request.MainService_Ar,
  };
  // Someone signed in is identified by user name. A guest, meaning no user or an anonymous one, is
  // identified by the device's id, which is looked up only in that case.
  if (user && !user.IsAnonymous) return SelectFavourite({ ...service, PortalUser: user.Name });
  const { UniqueId } = await deviceInformation();
  return SelectFavourite_DeviceBased({ ...service, UniqueID: UniqueId });
}

/** Tells the city's feedback service whether the person likes and keeps the service. */
export async function Save_LIke_Fav({ likeButton, favouriteButton }: Root) {
  // The name of this constant is part of what is sent: the shorthand in JSON.stringify below makes
  // it the outer key of the body, so renaming it changes the request. A mark that was never set
  // goes out as 'N'.
  const addUserFeedbackRequest = {
    loginName: setting('CommonModule.Like_Fav_LoginName'),
    srvcId: '198',
    isLiked: likeButton ? 'Y' : 'N',
    isShared: 'N',
    isFavrt: favouriteButton ? 'Y' : 'N',
  };
  const url = await MF_API_GATEWAY_URL({ Input_Token: setting('CommonModule.Like_Fav_Path') });
  log.info(await CallRestService(url!, 'POST', gatewayHeaders('CommonModule.Like_Fav_APIKey'), JSON.stringify({ addUserFeedbackRequest })));
}
