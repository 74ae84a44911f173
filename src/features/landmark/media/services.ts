import type { Language } from '../../../common/model';
import { create, log, open } from '../../../runtime';
import { Media } from './model';

/** The media centre opens with its news. */
export const DS_Media_MediaObject = () => create(Media, { IsLobby: true });

/** The social feed is a page of its own; all else stands in the media centre. */
export function Nanoflow({ MediaService }: Media, { Name }: Language) {
  if (MediaService !== 'Social_World') return;
  if (Name === 'English') open('Varno_Frame.Insta_Eng');
  else if (Name === 'Arabic') open('Varno_Frame.Insta_ar');
}

/** Opens the events of the chosen month; its keys, "_2026" and "_12", read "2026-12" together. */
function openEvents(media: Media, prefix: string, page: 'Varno_Frame.Event_View_Eng' | 'Varno_Frame.Event_View_Ar') {
  if (!media.Year || !media.EventMonth) return void (media.HasValidation = true);
  media.Date_Str = `${media.Year}-${media.EventMonth}`.replaceAll('_', '');
  log.info(prefix + media.Date_Str);
  open(page, media);
}
export const NAV_EventView_Eng_2 = (media: Media) => openEvents(media, 'Date str ...= ', 'Varno_Frame.Event_View_Eng');
export const NAV_EventView_Ar = (media: Media) => openEvents(media, 'Date str Ar...= ', 'Varno_Frame.Event_View_Ar');
