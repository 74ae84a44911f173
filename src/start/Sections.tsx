/*
 * Draws the rows of service cards on the home screen, as carousels or as lists depending on isCard
 * of the given Language. Each section calls its source for a CardRoot, reads the tiles from it and
 * draws each one with the picture and caption that its CardType has in a table here. A tap on a
 * tile goes to ACT_InnerCard_Services, which decides what opens.
 */
import type { Language } from '../common/model';
import { Carousel, Container, Image, List, part, Row, screen, Tap, Text, useDrawn, useNew } from '../kit/home';
import { say, type Pair } from '../runtime';
import { column } from '../theme/column';
import type { PictureName } from '../theme/pictures';
import {
  ACT_InnerCard_Services,
  DS_ContextForHorizantalScroll_NewCheck_GetStatus,
  DS_ContextForHorizantalScroll_Trevik,
  DS_ContextForHorizantalScrollTolvarNearestCenter,
  DS_ContextForVarnoBelvoriPimzoParvolo,
  DS_HorizantalScrollQzFinesAndSearchAndPay,
  GetSubTiles,
} from './cards';
import type { CardRoot, CardTile } from '../features/hub/model';

interface Kind {
  picture: PictureName;
  caption: Pair;
  /** How many blanks follow the English title. */
  blanks: number;
}
const search: Pair = ['Search', 'ابحث'];
/**
 * Keyed by the CardType given to the tiles in cards.ts, letter for letter: 'tolvar' and
 * 'zenmorida' begin with a small letter, and 'FoodEstabishmentInquiry' keeps its spelling. Because
 * the type allows any string, the compiler won't report a card that lacks an entry; Tile just
 * draws nothing for it.
 */
const kinds: Record<string, Kind> = {
  Pay: { picture: 'Pay_instantly', caption: ['Pay', 'ادفع'], blanks: 51 },
  QZFines: { picture: 'Clear_your_fines', caption: ['Check', 'تحقق'], blanks: 51 },
  CheckStatus: { picture: 'Request_Status', caption: search, blanks: 51 },
  GetStatus: { picture: 'Building_project_status', caption: search, blanks: 51 },
  DocumentVerification: { picture: 'Document_verifications', caption: search, blanks: 51 },
  FoodEnquiry: { picture: 'Food_product_inquiry', caption: search, blanks: 51 },
  FoodEstabishmentInquiry: { picture: 'Food_establishment', caption: search, blanks: 51 },
  Varno247: { picture: 'Varno_247', caption: ['Start', 'ابدأ'], blanks: 51 },
  Belvori: { picture: 'Belvori', caption: search, blanks: 51 },
  Pimzo: { picture: 'Pimzo', caption: ['Start', 'ابدأ'], blanks: 51 },
  Parvolo: { picture: 'Parvolo', caption: ['Book', 'احجز'], blanks: 51 },
  tolvar: { picture: 'Tolvar', caption: ['Start', 'ابدأ'], blanks: 52 },
  NearestCenter: { picture: 'Nearest_location', caption: ['Find', 'ابحث'], blanks: 52 },
  Dovrela: { picture: 'Dovrela', caption: ['Reserve', 'احجز'], blanks: 0 },
  Trevik: { picture: 'Trevik_Card', caption: ['Apply', 'تقديم'], blanks: 42 },
  zenmorida: { picture: 'Zenmorida', caption: search, blanks: 52 },
};

interface SectionProps {
  title: Pair;
  /**
   * Makes the root of a row together with its tiles; it is handed to useNew, not called directly
   * while drawing.
   */
  source: () => CardRoot;
  language: Language;
}
/**
 * Stands in the order of display, and the first entry is the one drawn ahead of the others. Titles
 * have to differ within each language, since they are the React keys.
 */
const sections: Omit<SectionProps, 'language'>[] = [
  { title: ['Check and pay', 'تحقق وادفع'], source: DS_HorizantalScrollQzFinesAndSearchAndPay },
  { title: ['Search and enquire', 'ابحث واستفسر'], source: DS_ContextForHorizantalScroll_NewCheck_GetStatus },
  { title: ['Food and city services', 'الغذاء وخدمات المدينة'], source: DS_ContextForVarnoBelvoriPimzoParvolo },
  { title: ['Find your way', 'اعرف طريقك'], source: DS_ContextForHorizantalScrollTolvarNearestCenter },
  { title: ['Happy home', 'بيت سعيد'], source: DS_ContextForHorizantalScroll_Trevik },
];

/** Those that a person sees first are drawn first. */
export const Sections = screen(function Sections(language: Language) {
  // At first this is 'Check and pay' alone, then all five. The first keeps its key, so it stays
  // mounted when the other four join it.
  const shown = useDrawn() ? sections : sections.slice(0, 1);
  return shown.map(section => <Section key={say(section.title)} {...section} language={language} />);
});

/** Two cards side by side, where that leaves room for their words. */
const share = column.width / column.letters < 320 ? 0.8 : 0.46;

const Section = part(({ title, source, language }: SectionProps) => {
  // Tiles are read from the root through their association, so a source needs to return no more
  // than the root.
  const tiles = GetSubTiles(useNew(source));
  const tile = (tile: CardTile) => <Tile tile={tile} language={language} />;
  const head = <Text role="heading" level={3} look="homeSectionTitle" text={title} />;
  // The carousel takes the heading as a prop, while the list gets it in a row above. Both use the
  // same tile function, so a change to Tile reaches both views.
  if (language.isCard)
    return (
      <Carousel of={tiles} label={title} head={head} share={share}>
        {tile}
      </Carousel>
    );
  return (
    <>
      <Row look="slideHead">{head}</Row>
      <List of={tiles} look="homeRows">
        {tile}
      </List>
    </>
  );
});

/** The whole card is one control; its caption is a label. */
const Tile = part(({ tile, language }: { tile: CardTile; language: Language }) => {
  // A tile without a CardType looks up the empty string, which is no key of the table, and is left
  // out like one of an unknown kind.
  const kind = kinds[tile.CardType ?? ''];
  if (!kind) return null;
  const { isCard } = language;
  // The empty default keeps a missing title from being joined to the blanks as the word
  // 'undefined'. Blanks go to the English text alone: a title of 10 letters with 51 blanks has 61
  // characters, and the Arabic one keeps its length.
  const { CardTitle = '', CardDescription } = tile;
  const content = (
    <>
      <Container look={isCard ? 'newCardImgContainer homeCardPicture' : 'newCardImgContainer homeRowPicture'}>
        <Image name={kind.picture} look="newCardImg" />
      </Container>
      <Container look={isCard ? 'newCardTextContainer' : 'newListTextContainer'}>
        <Text grows={1.3} look="TextHeading4 newCardTitle" text={[CardTitle + ' '.repeat(kind.blanks), CardTitle]} />
        <Text look="newCardDescr" text={CardDescription} />
      </Container>
      <Row look={isCard ? 'homeCardFoot' : ''}>
        <Container look="newCardBtn">
          <Text grows={1.15} look="newCardBtnText" text={kind.caption} />
        </Container>
      </Row>
    </>
  );
  // The content is a fragment of three siblings: a card stacks them straight inside the control, a
  // list entry needs the Row to set them side by side.
  return (
    <Tap look={isCard ? 'newCard homeCard' : 'newList homeRow'} run={() => ACT_InnerCard_Services(tile)}>
      {isCard ? content : <Row look="homeRowLine">{content}</Row>}
    </Tap>
  );
});
