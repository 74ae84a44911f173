/** No page can open the settings of the device that it runs on. */
export const hasSettings = false;
export const openSettings = async (_page: 'location' | 'display' | 'accessibility') => false;
