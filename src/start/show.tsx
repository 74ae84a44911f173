import { registerRootComponent } from 'expo';
import { App } from './App';

/** A phone wants to know the app at once. */
export const show = () => registerRootComponent(App);
