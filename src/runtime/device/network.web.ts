interface Connection {
  type?: string;
}
/** Few browsers tell; a computer at home or at work counts as on Wi-Fi. */
export const isOnWifi = async () => ((navigator as { connection?: Connection }).connection?.type ?? 'wifi') === 'wifi';
export const isConnected = async () => navigator.onLine;
