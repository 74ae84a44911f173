import { open } from '../../runtime';

export const ShowPimzo = () => open('Pimzo.Pimzo_Home_Page');
