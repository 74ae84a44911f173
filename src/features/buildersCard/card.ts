import { message, withProgress } from '../../runtime';
import { sharePdf } from '../../common/sharing';
import { Download_File, GetCard, type Cards } from './model';

/** The person's own card; null where they have none. */
export const ACT_GETCard = async () => (await GetCard()) ?? null;

/** Hands the card over as a file, to be kept or printed. */
export async function DownloadCard({ Number }: Cards) {
  const Doc = await withProgress(() => Download_File());
  if (Doc) await sharePdf(`builders-card-${Number}`, Doc);
  else await message(['This card isn’t yours any more.', 'لم تعد هذه البطاقة لك.']);
}
