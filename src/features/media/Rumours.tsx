/*
 * Shows the rumours of one category, newest first, as stories that unfold. They are read from the
 * category, so this screen sends no request of its own. Get_Rumors sorts them and isTold drops
 * those with nothing to tell. Whether a rumour is unfolded is kept on the rumour object itself,
 * not in the screen.
 */
import { formatDate } from '../../common/days';
import { Button, part, screen } from '../../kit';
import { Cards, Page } from '../../layouts';
import { Story } from '../../layouts/Story';
import { say } from '../../runtime';
import { look } from '../../theme';
import { ImageFromURL } from '../../widgets/ImageFromURL';
import { bind } from '../../widgets/widget';
import type { Category_NP, Rumors_NP } from './model';
import { ACT_PopulateIsFullRumors, Get_Rumors, isTold } from './rumours';

/** What people say, and what is true of it. */
export default screen(function Rumours(category: Category_NP) {
  // The name of a category comes in one language only, the one it was asked for in, so both halves
  // of the headline pair carry the same text.
  return (
    <Page title={['Rumors', 'الخبر اليقين']} headline={[category.CategoryName ?? '', category.CategoryName ?? '']}>
      <Cards of={Get_Rumors(category).filter(isTold)} empty={['No rumours yet', 'لا توجد شائعات']} page={1000}>
        {rumour => <Rumour of={rumour} />}
      </Cards>
    </Page>
  );
});

/**
 * One flag decides both the text and the caption of the button: folded shows RumorBodySubStr and
 * "View more", unfolded shows RumorBody and "View less". The button flips that flag.
 */
const Rumour = part(({ of: rumour }: { of: Rumors_NP }) => {
  const { IsFull, RumorTitle = '', RumorDate, RumorBody, RumorBodySubStr } = rumour;
  // A rumour without an image address gets no picture at all, so the widget is not started with an
  // empty path.
  return (
    <Story
      picture={rumour.RumorImage && <Picture of={rumour} />}
      title={RumorTitle}
      line={formatDate(RumorDate)}
      text={IsFull ? RumorBody : RumorBodySubStr}
    >
      <Button
        look="btnSecondary"
        text={IsFull ? ['View less', 'عرض أقل'] : ['View more', 'عرض المزيد']}
        run={() => ACT_PopulateIsFullRumors(rumour)}
      />
    </Story>
  );
});

/**
 * The widget takes a property bound to its object instead of a plain string, hence bind. The width
 * of 450 and height of 230 are numbers because the size type says so, and stretch fills that frame
 * whatever the picture's own proportions.
 */
const Picture = part(({ of: rumour }: { of: Rumors_NP }) => (
  <ImageFromURL
    imagePath={bind(rumour, 'RumorImage')}
    imageSizeType="number"
    imageWidth={450}
    imageHeight={230}
    imageBorderSize={0}
    resizeMode="stretch"
    serviceEmptyRecord="No image found"
    imageAccessible={say(['Picture from Varno Municipality', 'صورة من بلدية فارنو'])}
    style={[look('storyWidget')]}
  />
));
