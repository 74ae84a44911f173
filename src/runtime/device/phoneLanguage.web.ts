/**
 * Any Arabic locale, such as ar-EG, gives ar_AE; others give en_US.
 */
export const phoneLanguage = () => (navigator.language.startsWith('ar') ? 'ar_AE' : 'en_US');
