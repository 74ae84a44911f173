import { storage } from './storage';

// A browser asks the device's own authenticator. That needs a key on the device, which the first check makes.

const place = 'unlockKey';
const challenge = () => crypto.getRandomValues(new Uint8Array(32));
const patience = 60_000;

export const biometrics = {
  isSupported: async () => (await globalThis.PublicKeyCredential?.isUserVerifyingPlatformAuthenticatorAvailable()) ?? false,

  async authenticate(reason: string) {
    const kept = await storage.get(place);
    return kept ? useKey(kept) : makeKey(reason);
  },
};

async function useKey(id: string) {
  const allowed = { type: 'public-key', id: Uint8Array.from(atob(id), sign => sign.charCodeAt(0)) } as const;
  const answer = (await navigator.credentials.get({
    publicKey: { challenge: challenge(), allowCredentials: [allowed], userVerification: 'required', timeout: patience },
  })) as PublicKeyCredential | null;
  return !!answer && wasVerified((answer.response as AuthenticatorAssertionResponse).authenticatorData);
}

async function makeKey(reason: string) {
  const answer = (await navigator.credentials.create({
    publicKey: {
      challenge: challenge(),
      rp: { name: document.title },
      user: { id: challenge(), name: reason, displayName: reason },
      pubKeyCredParams: [
        { type: 'public-key', alg: -7 },
        { type: 'public-key', alg: -257 },
      ],
      authenticatorSelection: { authenticatorAttachment: 'platform', userVerification: 'required' },
      timeout: patience,
    },
  })) as PublicKeyCredential | null;
  if (!answer || !wasVerified((answer.response as AuthenticatorAttestationResponse).getAuthenticatorData())) return false;
  await storage.set(place, btoa(String.fromCharCode(...new Uint8Array(answer.rawId))));
  return true;
}

/** The authenticator tells in its flags whether it has checked the person, and not only that someone was there. */
const wasVerified = (data: ArrayBuffer) => (new Uint8Array(data)[32]! & 0b100) !== 0;
