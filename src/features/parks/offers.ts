/*
 * Supplies the further entries for a park, chosen by its landing place. The landmark's list is
 * fixed, the beach park's comes from its own feature, and the themed park's is built for each call
 * around the content already loaded. A place other than "2", "4" or "5" gives an empty list, so
 * callers need no check for undefined.
 */
import { open, say, type Pair } from '../../runtime';
import type { IconName } from '../../theme/icons';
import type { PictureName } from '../../theme/pictures';
import { offers as beachPark } from '../beachpark/offers';
import { ACT_LumericParkView } from '../themedpark/content';
import type { LumericParkRoot } from '../themedpark/model';
import { ACT_NF_navigateToParkingSpot } from '../themedpark/parking';
import { NAV_ToMapWithOutConText } from '../themedpark/plan';

/** Something more that the app has for a park. */
interface Offer {
  /**
   * The type lets both icon and picture be left out; the offers below each give exactly one of
   * them.
   */
  icon?: IconName;
  picture?: PictureName;
  text: Pair;
  line: Pair;
  /**
   * Typed as unknown so that an action may return nothing, a value or a promise.
   */
  run(): unknown;
}

/** The themed park's pages show what it tells of itself; where that didn't come, the page is asked for again. */
function themedPark(loaded: LumericParkRoot | undefined): Offer[] {
  // Lists the page names without their prefix, so a misspelt one in an offer fails to compile
  // instead of failing at the tap.
  type Page =
    | 'Getting_to_the_park_VX'
    | 'Attractions_LandingPage'
    | 'FacilitesVX_2'
    | 'About_The_Park_VX_2'
    | 'ContactUsVX_2'
    | 'People_of_determination';
  // Returns an action instead of running it, so building the list opens nothing and asks for
  // nothing. The request is made at the tap, and only when no content was passed in. If it brings
  // nothing, no page opens. The answer is not kept in loaded, so another tap asks again.
  const page = (name: Page) => async () => {
    const content = loaded ?? (await ACT_LumericParkView());
    if (content) open(`LumericPark.${name}`, content);
  };
  // The plan and the parking spot start without the park's content; the other six go through page
  // and need it.
  return [
    {
      icon: 'map',
      text: ['Plan of the park', 'مخطط الحديقة'],
      line: ['Find a place, and the way to a gate', 'الأماكن والطريق إلى البوابات'],
      run: NAV_ToMapWithOutConText,
    },
    {
      icon: 'circle-parking',
      text: ['Where is my car?', 'أين سيارتي؟'],
      line: ['Keep your parking spot, and find it again', 'احفظ مكان سيارتك واعثر عليها لاحقًا'],
      run: ACT_NF_navigateToParkingSpot,
    },
    {
      icon: 'flower-2',
      text: ['Attractions', 'معالم الحديقة'],
      line: ['Orchards, the glass house, the cave', 'البساتين والبيت الزجاجي والكهف'],
      run: page('Attractions_LandingPage'),
    },
    {
      icon: 'coffee',
      text: ['Facilities', 'المرافق'],
      line: ['Toilets, café, mosque', 'دورات المياه والمقهى والمسجد'],
      run: page('FacilitesVX_2'),
    },
    {
      icon: 'info',
      text: ['About the park', 'معلومات عن الحديقة'],
      line: ['Opening hours, entry, rules', 'ساعات العمل والدخول والقواعد'],
      run: page('About_The_Park_VX_2'),
    },
    {
      icon: 'route',
      text: ['Getting there', 'الوصول إلى الحديقة'],
      line: ['Address and directions', 'العنوان والاتجاهات'],
      run: page('Getting_to_the_park_VX'),
    },
    {
      icon: 'accessibility',
      text: ['People of determination', 'أصحاب الهمم'],
      line: ['What makes a visit easier', 'تسهيلات الزيارة'],
      run: page('People_of_determination'),
    },
    {
      icon: 'phone',
      text: ['Contact', 'اتصل بنا'],
      line: ['Call or write to the park', 'اتصل بالحديقة أو راسلها'],
      run: page('ContactUsVX_2'),
    },
  ];
}

/**
 * These actions depend on nothing that has to be loaded, so one array serves every call.
 */
const landmark: Offer[] = [
  {
    picture: 'Visit_plan',
    text: ['Prices and the way there', 'الأسعار والطريق'],
    line: ['Free entry, weather, terms', 'الدخول المجاني والطقس والشروط'],
    run: () => open('Varno_Frame.PlanVisit_Page'),
  },
  {
    icon: 'ticket',
    text: ['Tickets', 'التذاكر'],
    line: ['Book before you come', 'احجز قبل زيارتك'],
    // say stands inside the action, so the page is chosen at the tap. Directly in the array it
    // would be chosen once, when the module loads.
    run: () => open(say(['Varno_Frame.BookTicket_Eng', 'Varno_Frame.BookTicket_Ar'])),
  },
  {
    picture: 'Visit_service',
    text: ['Visitor services', 'خدمات الزوار'],
    line: ['Groups, photos, lost property', 'المجموعات والتصوير والمفقودات'],
    run: () => open('Varno_Frame.VisitorServices_Page'),
  },
  {
    picture: 'Visit_media',
    text: ['Media centre', 'المركز الإعلامي'],
    line: ['News, pictures and events', 'الأخبار والصور والفعاليات'],
    run: () => open('Varno_Frame.MediaCenter_Page_2'),
  },
  {
    picture: 'Visit_about',
    text: ['About us', 'من نحن'],
    line: ['The story of the Frame', 'قصة البرواز'],
    run: () => open('Varno_Frame.AboutUs_Page'),
  },
];

/** By the park's landing place. */
export const offersOf = (place: string | undefined, content: LumericParkRoot | undefined): readonly Offer[] =>
  place === '2' ? beachPark : place === '4' ? themedPark(content) : place === '5' ? landmark : [];
