/*
 * Opens the terms and the privacy policy, noting the screen name for analytics first, and provides
 * the ways to reach someone about privacy. Those read their number, mail or web address from the
 * settings when they run.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { writeByMessenger } from '../../common/messenger';
import { open, setting } from '../../runtime';
import { dial, openAddress, writeTo } from '../../runtime/device/addresses';

export function ACT_OpenTermsConditions() {
  SUB_SetScreenName_Firebase('Terms_Conditions', 'More_Menu', 'More_Menu');
  open('Main.Terms_New');
}
export function ACT_OpenPolicy() {
  SUB_SetScreenName_Firebase('QZ_Policy', 'More_Menu', 'More_Menu');
  open('Main.Policy_New');
}

// Whom a person reaches about their privacy.
export const ACT_DraftMail = () => writeTo(setting('Main.PrivacyBreachMailID'));
/**
 * Uses the same setting as the phone call below, so a new number there changes both.
 */
export const ACT_OpenWhatsApp = () => writeByMessenger(setting('Main.PrivacyBreachNumber'));
export const ACT_OpenPhoneNumber = () => dial(setting('Main.PrivacyBreachNumber'));
export const ACT_DraftMailChoice = () => writeTo(setting('Main.PrivacyChoiceMail'));
export const ACT_OpenURL = () => openAddress(setting('Main.PrivacyQZURL'));
