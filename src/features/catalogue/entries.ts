import { stored } from '../../runtime';
import { QZservicesList } from './model';

/** The service with this number, as the device knows it. */
export const serviceNumbered = (number: string, category?: string): QZservicesList | undefined =>
  stored(QZservicesList, ({ Unique_Number, category_id }) => Unique_Number === number && (!category || category_id === category))[0];
