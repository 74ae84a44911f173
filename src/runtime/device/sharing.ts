import { File, Paths } from 'expo-file-system';
import * as Sharing from 'expo-sharing';
import { Share } from 'react-native';
import { fullAddress } from '../server/connection';

/** Opens the phone's share sheet; a person who closes it has not failed. */
export async function shareText(text: string): Promise<true | 'copied'> {
  await Share.share({ message: text });
  return true;
}

/** Shares a file under a name of its own. */
export async function shareFile(name: string, address: string, title: string) {
  const file = new File(Paths.cache, name.replace(/[^\w.-]/g, '_'));
  if (file.exists) file.delete();
  if (address.startsWith('data:')) {
    file.create();
    file.write(address.slice(address.indexOf(',') + 1), { encoding: 'base64' });
  } else if (address.startsWith('file:')) await new File(address).copy(file);
  else await File.downloadFileAsync(fullAddress(address), file);
  await Sharing.shareAsync(file.uri, { dialogTitle: title });
  return true;
}
