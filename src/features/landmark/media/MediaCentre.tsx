/*
 * Switches between news, photos, events and the social feed by tabs. The chosen service is kept in
 * the media object, which the events form fills in as well and which the step onward passes to the
 * events screen. Each choice also runs Nanoflow with the media object and the language.
 */
import { DSS_CreateLanguageContext } from '../../../common/language';
import { screen, Tabs, useNew } from '../../../kit';
import { Card, Entries, Entry, NextStep, Page } from '../../../layouts';
import { say } from '../../../runtime';
import { EventsChoice } from './EventsChoice';
import { Gallery } from './Gallery';
import { MediaService } from './model';
import { NewsList } from './NewsList';
import { DS_Media_MediaObject, NAV_EventView_Ar, NAV_EventView_Eng_2, Nanoflow } from './services';

/**
 * The keys give the tabs and their order, and their values the labels. Object.keys is typed as
 * plain strings, hence the cast; a new key gets a tab at once but needs its own branch below to
 * show anything.
 */
const services = Object.keys(MediaService) as (keyof typeof MediaService)[];

/** News, photos, events and the social feed of the landmark. */
export default screen(function MediaCentre() {
  const media = useNew(DS_Media_MediaObject);
  const language = useNew(DSS_CreateLanguageContext);
  // News is only a fallback for display; media.MediaService stays unset until a tab is chosen.
  const shown = media.MediaService ?? 'News';
  // The choice is stored first, so Nanoflow receives the media object with the new service already
  // in it.
  const choose = (service: typeof shown) => {
    media.MediaService = service;
    Nanoflow(media, language);
  };
  // Only the events have a step onward. The entry under Social_World chooses the tab that is
  // already shown, which runs Nanoflow once more.
  return (
    <Page
      title={['Media Center', 'المركز الإعلامي']}
      next={
        shown === 'Events' && (
          <NextStep text={['Show events', 'عرض الفعاليات']} run={() => say([NAV_EventView_Eng_2, NAV_EventView_Ar])(media)} />
        )
      }
    >
      <Tabs
        label={['What would you like to see?', 'ماذا تريد أن ترى؟']}
        of={services.map(service => ({ text: MediaService[service], isShown: service === shown, run: () => choose(service) }))}
      />
      {shown === 'News' && <NewsList />}
      {shown === 'Photo_Gallery' && <Gallery />}
      {shown === 'Events' && <EventsChoice of={media} />}
      {shown === 'Social_World' && (
        <Card>
          <Entries>
            <Entry
              icon="camera"
              title={['Varno Frame on Instagram', 'برواز فارنو على Instagram']}
              line={['Photos of our visitors', 'صور من زوارنا']}
              run={() => choose('Social_World')}
            />
          </Entries>
        </Card>
      )}
    </Page>
  );
});
