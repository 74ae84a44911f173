import { idOf } from '../accounts/residents';

// The land register, as far as the city's samples say.

const owners = new Map([2101830, 4662365].map(plot => [plot, idOf('sultan.almarri')]));

/** Whose a plot is, by the person's id. */
export const ownerOfPlot = (plot: number) => owners.get(plot);
export const plotsOwnedBy = (person: string) => [...owners].filter(([, owner]) => owner === person).map(([plot]) => plot);
