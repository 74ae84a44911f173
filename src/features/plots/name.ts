import type { Pair } from '../../runtime';

/** What the service about plots of land is called. */
export const serviceName: Pair = ['Zenmorida', 'خدمة Zenmorida'];
