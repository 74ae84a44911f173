import { SUB_SaveDeviceStatus } from '../../src/common/model';
import { SUB_RemoveDeviceStatus } from '../../src/features/accounts/signin/model';
import { answers } from '../serve';

/** Where a device was heading when a service sent its guest to sign in. */
export const routes = new Map<string, string>();

export const actions = answers(
  { SUB_SaveDeviceStatus, SUB_RemoveDeviceStatus },
  {
    SUB_SaveDeviceStatus: ({ Enum_CurrentStatus = '' }, { device }) => void routes.set(device, Enum_CurrentStatus),
    SUB_RemoveDeviceStatus: (_, { device }) => void routes.delete(device),
  },
);
