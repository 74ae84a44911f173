import { serve } from '../serve';

/** Where a device was heading when a service sent its guest to sign in. */
const routes = new Map<string, string>();

export const actions = serve({
  'Pimzo.SUB_SaveDeviceStatus': ({ Enum_CurrentStatus }: { UniqueID: string; Enum_CurrentStatus: string }, { device }) => void routes.set(device, Enum_CurrentStatus),
  'Tolvar.SUB_SaveDeviceStatusForTolvar': (_: { UniqueID: string }, { device }) => void routes.set(device, 'Tolvar_Fav'),
  'Pimzo.SUB_RemoveDeviceStatus': (_: { UniqueID: string }, { device }) => void routes.delete(device),
  /** Handed out once: the next start stays on the home screen. */
  'QZ_24_7_Main.Router_Mobile': (_: { uniqueID: string }, { device }) => {
    const route = routes.get(device);
    routes.delete(device);
    return route;
  },
});
