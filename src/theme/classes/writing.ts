/*
 * Gives a long list of text classes their look from a few roles, which build on each other: title
 * comes from heading and small from note. An entry spreads a role and then names what differs, and
 * since later properties win, the differences have to stand after the spread. Further down are
 * classes that set just a colour, a size or a line height, then font sizes and sides that sized
 * passes through anywhere, and last the classes that style several parts. Many names can share one
 * key, separated by spaces, so editing an entry changes the look of each name in it.
 */
import { sized, texts, type ClassSet } from '../style';
import { amber, azure, crimson, danger, ink, line, maroon, quiet, white } from '../variables';
import { anywhere } from './basics';

/**
 * Concerns the letters only and doesn't move the box they are in. alignCenter hands this one
 * object to five parts, so a property added here reaches all of them as well as the captions that
 * spread it.
 */
const centred = { textAlign: 'center' } as const;

/**
 * The root of the bold maroon texts. Entries that change one property keep the rest: bigFont
 * becomes 28 and stays bold and maroon. Written the other way round, with the colour before the
 * spread, HeadingText would be maroon again and not ink.
 */
const heading = { fontSize: 18, fontWeight: 'bold', color: maroon } as const;
/**
 * The 16 stands after the spread and replaces the 18, while weight and colour still come from
 * heading. Recolouring heading therefore recolours title too, except where an entry sets its own
 * colour, as SubHeading2 does with ink.
 */
const title = { ...heading, fontSize: 16 } as const;
/**
 * As large as plain and in the same colour, but heavier. CardTxtLoginPageSelectedTxt relies on
 * this: it and CardTxtLoginPage both come out at size 15 with a line height of 30, so choosing one
 * changes weight and colour but not the height of the line.
 */
const name = { fontSize: 15, fontWeight: '600', color: ink } as const;
/**
 * Sets no weight, so one given by another class or by the component isn't overruled here.
 */
const plain = { fontSize: 15, color: ink } as const;
/**
 * Captions below icons take the size from here and replace the quiet colour with ink or maroon.
 * floorTextvertical also turns the words by -90 degrees, so they read upwards. A transform is
 * applied after layout: the text still takes up its unturned width of 90 in the row, and
 * neighbours are placed by that.
 */
const note = { fontSize: 13, color: quiet } as const;
/**
 * The footer's captions both start from this, and the active one adds only weight and colour. Its
 * letters stay at 12, so the caption keeps its height when a tab is chosen.
 */
const small = { ...note, fontSize: 12 } as const;
/**
 * Marks a link by weight and colour, without a line below; linkStyle is written separately and has
 * the underline but no size of its own.
 */
const link = { fontSize: 14, fontWeight: '600', color: crimson } as const;

/** Sizes, weights, sides and colours of texts, and the headings, names and notes that screens are made of. */
export const writing: ClassSet[] = [
  texts({
    'planYourVisitTitle titleText brandedAppsTitle moreTitle serviceTitle serviceTitleAR HelpTxtHeader HelpTxtHeaderTxt AddRumorsHeading reqHeader subHeaderZenmorida PimzoPetNameTxt AdoptionPetsTxt defaultCardTitle plotNumberText':
      heading,
    'HeadingText SubHeading ProfileNameTxt serviceCategoryTitle': { ...heading, color: ink },
    WecomeUserTxt: { ...heading, fontSize: 20 },
    bigFont: { ...heading, fontSize: 28 },
    dovrelaTimer: { ...heading, ...centred },
    'parkTitles landingInnerTitle parkRowTitle customCardTitle speakerTitle covid19Title notifyNumber notifyNumberAr': title,
    followUs: { ...title, ...centred },
    'SubHeading2 ElivationCaptionTxt dashboardfont16 dashboardfont16Ar dashboardBigfont16 dashboardBigfont16Alt dashboardBigfont16Ar': {
      ...title,
      color: ink,
    },
    SubHeading2Orange: { ...title, color: amber },
    'appsDesHeader customPlanYourVisitTitle IntroSubheading': name,
    servCategoryName: { ...name, flexShrink: 1 },

    'desInnerCardText desInnerCardTextAra TextPara allVoucherFont twitterText twitterDescr AskNuvelTextDemo TextDemoPage NewsText NewsTextAB RumorText AddRumorsText RMdescription CardTxtCaptionLite BackText':
      plain,
    'voiceText voiceTextHelp voiceTextVarno24': { ...plain, ...centred },
    CardTxtLoginPage: { ...plain, lineHeight: 30 },
    CardTxtLoginPageSelectedTxt: { ...name, lineHeight: 30, color: crimson },
    'customCardDescr speakerSubTitle planYourVisitDescr customPlanYourVisitDescr pDescr subText subTextARA catText twitterHandle allVoucherText MeAppLabel':
      note,
    'customPlanYourVisitDescrSmall smallFont twitterDate': small,
    // Below a picture or an icon.
    'Varno247Txt OurNearestCultureTxt VarnoBPSiconTxt QZIconText iconTextWrapper brandedAppsSingleTitle brandedAppsSingleTitleLight zenmoridaHomeIconLable LumericIconText lumericIconText':
      { ...note, ...centred, color: ink },
    brandedAppsSingleTitleLightActive: { ...note, ...centred, fontWeight: '600', color: maroon },
    footerCaptionStyle: { ...small, ...centred },
    footerCaptionActiveStyle: { ...small, ...centred, fontWeight: '600', color: crimson },
    UserNotificationIconTxt: { ...small, fontWeight: '600', color: maroon },
    // The finishing works of a building's floors.
    floorTextHorizontal: { ...note, ...centred, fontWeight: '600', color: ink },
    'floorTextvertical vericalTextFinshing': {
      ...note,
      ...centred,
      fontWeight: '600',
      color: ink,
      width: 90,
      transform: [{ rotate: '-90deg' }],
    },
    NearTxt: { ...note, color: maroon },
    AskNuvelText: { ...note, ...centred, color: maroon },

    'VewMoreTxt planYourVisitAll shareText registerNowLink': link,
    linkStyle: { color: crimson, textDecorationLine: 'underline' },
    'RequiredFlds ErrorMsgHeight': { ...note, color: danger },
    // On a dark ground.
    customCarouselHeaderText: { ...heading, fontSize: 20, color: white },
    customCarouselHeaderBadgeText: { ...small, fontWeight: '600', color: white },
    discSize: { ...heading, ...centred, color: white },

    'textColour customTextColor textFrame ContainerText textContrastDefault': { color: ink },
    'greyText DisabledTxtColor TextDisabledColor textContrastHigh': { color: quiet },
    'whiteText textOnColorBackground WhiteText textWhite': { color: white },
    'maroonText maroonTxt textBrand': { color: maroon },
    'orangeText fontTextOrange': { color: amber },
    BrownText: { color: '#683319' },
    'FontColorBlue textPrimary': { color: azure },
    textSuccess: { color: '#3c7200' },
    textWarning: { color: '#8f5200' },
    textDanger: { color: danger },
    green: { color: '#25693a' },
    slashLine: { color: line, marginHorizontal: 6 },

    FontSize14: { fontSize: 14 },
    conactUsFont16: { fontSize: 16, lineHeight: 22 },
    lineHeigh20: { lineHeight: 20 },
    'LIneHeightTxt LandingPageLineHeight LineHeightContact': { lineHeight: 24 },
    'boldlineHeightTextfix LineHeightForText': { lineHeight: 25 },
    lineHeigh30: { lineHeight: 30 },
    captionGiolation: { fontSize: 15, width: '90%' },
    text100: { width: '100%' },
    NoWrapText: { flexShrink: 1, numberOfLines: 1 },
    UnderlineTxt: { textDecorationLine: 'underline' },
    TermUnderline: { textDecorationLine: 'underline', color: '#0086a3' },
    rtlTxt: { textAlign: 'right', writingDirection: 'rtl' },
    privacyArText: { writingDirection: 'rtl' },
    IntroTextMinus: { marginTop: -10 },
    negMartop: { marginTop: -20 },
    // Spoken to those who don't see the picture or the card.
    'customLabelHidden customLabelHome': { position: 'absolute', width: 1, height: 1, opacity: 0, overflow: 'hidden' },
  }),
  sized(
    {
      font11: 11,
      font12: 12,
      font13: 13,
      font14: 14,
      font15: 15,
      font16: 16,
      font18: 18,
      'font20 font20a': 20,
      font21: 21,
      font30: 30,
    },
    fontSize => anywhere({ fontSize }),
  ),
  sized({ textLeft: 'left', textCenter: 'center', textRight: 'right' } as const, textAlign => anywhere({ textAlign })),
  {
    font8: { text: { fontSize: 8, lineHeight: 12 }, input: { fontSize: 8, lineHeight: 12 } },
    // textAlign moves letters within their box, which shows nothing when the box is just as wide
    // as its words. The container's alignSelf therefore moves the box itself to the end of the
    // cross axis. It stands after the spread, so it replaces a container that anywhere might
    // return.
    alignRight: () => ({ ...anywhere({ textAlign: 'right' }), container: { alignSelf: 'flex-end' } }),
    alignCenter: { container: centred, label: centred, input: centred, select: centred, text: centred },
    navTextENU1: { container: { flex: 10 }, text: { fontSize: 18, fontWeight: '600', lineHeight: 27 } },
    'CardTxtCaption ServiceNameTxt': { text: { ...title, color: ink }, caption: { fontWeight: 'bold' }, header: { ...title, color: ink } },
    'MoreMenuCaptionTxt MoreMenuContainerBoxTxt moreMenuLink moreMenuLink2 moreMenuLink3 moreMenuLinkLang': {
      text: { fontSize: 16 },
      caption: { fontSize: 16 },
    },
    servicesInputLabel: { text: name, label: name, caption: { fontSize: 15 } },
    toggleBtnFont: { caption: { fontSize: 14 } },
    SubmitButtonFont: { caption: { fontSize: 17, fontWeight: 'bold' } },
  },
];
