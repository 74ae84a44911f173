import { SUB_SaveDeviceStatus } from '../../src/common/model';
import { SUB_RemoveDeviceStatus } from '../../src/features/accounts/signin/model';
import { answers, HttpError } from '../serve';
import { areWithin } from '../writing';

/** Where a device was heading when a service sent its guest to sign in. */
export const routes = new Map<string, string>();

export const actions = answers(
  { SUB_SaveDeviceStatus, SUB_RemoveDeviceStatus },
  {
    SUB_SaveDeviceStatus({ Enum_CurrentStatus: route = '' }, { device }) {
      if (!areWithin(100, route)) throw new HttpError(400);
      routes.set(device, route);
    },
    SUB_RemoveDeviceStatus: (_, { device }) => void routes.delete(device),
  },
);
