import { authenticateAsync, hasHardwareAsync, isEnrolledAsync } from 'expo-local-authentication';

/** The phone's own check of who holds it, by finger or face. */
export const biometrics = {
  isSupported: async () => (await hasHardwareAsync()) && (await isEnrolledAsync()),
  /** The reason is shown in the phone's prompt. */
  authenticate: async (reason: string) => (await authenticateAsync({ promptMessage: reason })).success,
};
