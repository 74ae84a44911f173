import { open, say } from '../../runtime';
import type { Hide, QZservicesList } from '../catalogue/model';

/** Starts the housing-fee service from its entry in the catalogue. */
export const HF_New = (_entry?: QZservicesList, _page?: Hide) => open(say(['Housing_Fee.HF_Home_EN', 'Housing_Fee.HF_Home_AR']));
