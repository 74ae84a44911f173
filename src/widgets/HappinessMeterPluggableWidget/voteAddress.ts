import { CryptoDigestAlgorithm, digestStringAsync, getRandomValues } from 'expo-crypto';

interface Vote {
  /** The query is appended to it as it stands. */
  happinessMeterUrl: string;
  /** Shared with the vote service; only its digests travel. */
  secretKey: string;
  serviceProvider: string;
  clientID: string;
  applicationID: string;
  /** The app's page in the phone's store. */
  applicationURL: string;
  platform: 'IOS' | 'ANDROID';
  appLanguage: string;
  themeColor: string;
}

/** The address of the vote page with its signed query. */
export async function voteAddress(vote: Vote, at: Date, random = sixteenDigits()): Promise<string> {
  const timestamp = stamp(at);
  const payload = payloadOf(vote, timestamp);
  const query = {
    signature: await digest(`${payload}|${vote.secretKey}`),
    lang: vote.appLanguage,
    json_payload: payload,
    client_id: vote.clientID,
    random,
    timestamp,
    nonce: await digest(`${random}|${timestamp}|${vote.secretKey}`),
  };
  return (
    vote.happinessMeterUrl +
    Object.entries(query)
      .map(([name, value]) => `${name}=${encoded(value)}`)
      .join('&')
  );
}

const digest = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA512, text);

/** dd/MM/yyyy HH:mm:00 in universal time. */
function stamp(at: Date) {
  const [year, month, day, hour, minute] = at.toISOString().split(/\D/);
  return `${day}/${month}/${year} ${hour}:${minute}:00`;
}

/** The signature covers this very text, blanks included. */
function payloadOf(vote: Vote, timestamp: string) {
  const json = JSON.stringify;
  return (
    `{"user":{"source": "ANONYMOUS","username": "","email": "","mobile": ""},` +
    `"header": {"timestamp": ${json(timestamp)},"serviceProvider": ${json(vote.serviceProvider)},"themeColor": ${json(vote.themeColor)}},` +
    `"application":{"applicationID": ${json(vote.applicationID)},"type": "SMARTAPP","platform": "${vote.platform}","url": ${json(vote.applicationURL)},"notes": "MobileSDK Vote"}}`
  );
}

/** As in a whole address, but what would end the value is escaped too. */
const encoded = (value: string) => encodeURI(value).replace(/[&#+]/g, encodeURIComponent);

/** Every number of sixteen digits is as likely as another. */
function sixteenDigits(): string {
  const [high, low] = getRandomValues(new Uint32Array(2)) as unknown as [number, number];
  const drawn = (high >>> 11) * 2 ** 32 + low;
  if (drawn >= 9e15) return sixteenDigits();
  return `${1 + Math.floor(drawn / 1e15)}${String(drawn % 1e15).padStart(15, '0')}`;
}
