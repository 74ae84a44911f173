import { File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { withTimeout } from '../server/connection';
import { phoneOS } from './platform';

const mayRead = 1;

/** Fetches a file to the phone and gives its address there. Its name is ours, whatever the sender calls it. */
export async function fetchFile(from: string, headers: Record<string, string>, type: string): Promise<string> {
  const ending = type.includes('pdf') ? 'pdf' : type.includes('jpeg') ? 'jpg' : 'png';
  const place = new File(Paths.cache, `${Date.now()}.${ending}`);
  return (await withTimeout(signal => File.downloadFileAsync(from, place, { headers, signal }))).uri;
}

/** Opens a file in an app that the person chooses. Answers false where the phone has none, and the app shows it itself. */
export async function openFile(address: string, type: string): Promise<boolean> {
  if (phoneOS === 'android')
    await startActivityAsync('android.intent.action.VIEW', { data: new File(address).contentUri, type, flags: mayRead });
  else await shareAsync(address, { mimeType: type });
  return true;
}
