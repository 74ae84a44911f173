import type { Feature } from '../serve';
import * as applications from './applications';
import * as buildings from './buildings';
import * as projects from './projects';

// Anybody may ask by a number that stands on papers: nobody learns from it who owns what.

export const actions: Feature['actions'] = { ...projects.actions, ...applications.actions, ...buildings.actions };
