import { open } from '../../runtime';

export const Nanoflow_Parvolo = () => open('ParvoloModule.Parvolo_All');

/** A new queue ticket, whatever the service. */
export const Call_Parrvolo = Nanoflow_Parvolo;
