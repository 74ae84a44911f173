/*
 * Gives writing its defaults in `Text`, while the other classes change one or two properties each,
 * so several can be combined on one widget. `sized` takes a table of names and values and a
 * function that turns a value into styles. Classes that set both `text` and `caption` serve plain
 * texts as well as buttons.
 */
import { sized, words, type ClassSet } from '../style';
import { CustomVariables, ink, maroon, quiet, white } from '../variables';

const { font } = CustomVariables;

export const texts: ClassSet = {
  Text: () => words({ fontSize: font.size, color: ink, fontWeight: 'normal' }),
  ...sized(
    { TextHeading1: font.sizeH1, TextHeading2: font.sizeH2, TextHeading3: font.sizeH3, TextHeading4: font.sizeH4, TextHeading5: font.sizeH5, TextHeading6: font.sizeH6 },
    fontSize => words({ fontSize, fontWeight: 'bold' }),
  ),
  ...sized({ textXSmall: font.sizeXSmall, textSmall: font.sizeSmall }, fontSize => ({ text: { fontSize }, caption: { fontSize } })),
  // The caption's 18 is a fixed number, so a change to `font.sizeLarge` reaches only the text.
  textLarge: () => ({ text: { fontSize: font.sizeLarge }, caption: { fontSize: 18 } }),
  ...sized({ textLight: '300', textNormal: 'normal', textSemiBold: '600' }, fontWeight => ({
    text: { fontWeight: fontWeight as 'normal' },
    caption: { fontWeight: fontWeight as 'normal' },
  })),
  ...sized({ textLeft: 'left', textCenter: 'center', textRight: 'right' }, side => {
    // The cast only satisfies the type; `center` and `right` pass through unchanged at run time.
    const textAlign = side as 'left';
    return { text: { textAlign }, caption: { textAlign }, label: { textAlign }, input: { textAlign }, value: { textAlign } };
  }),
  ...sized(
    {
      textPrimary: '#0073a8',
      textSuccess: '#3c7200',
      textWarning: '#8f5200',
      textDanger: '#c8101a',
      textWhite: white,
      textBrand: maroon,
      textContrastDefault: ink,
      textContrastHigh: quiet,
    },
    color => words({ color }),
  ),
};
