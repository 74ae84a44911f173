/*
 * Styles search fields, the icons laid over them and the rows of results below. One rounded field
 * and one icon are built on import, and variants are merged from them. The right-to-left entries
 * mirror the finished result, so positions are worked out for one direction only. Icons inside a
 * field are placed absolutely, which is why the field must keep room for them itself.
 */
import { circle, framedField, linedField, panel, row } from '../families';
import { box, merge, mirrored, picture, words, type ClassSet, type StyleClass } from '../style';
import { blush, crimson, hairline, ink, maroon, quiet, white } from '../variables';

const searchField: StyleClass = framedField({ borderRadius: 30, paddingHorizontal: 18 });
/**
 * Two icon circles of 48 need up to 96. With offsets 0 and 44 the farther one ends at 44 + 48 =
 * 92, so typed text stops short of it. paddingRight wins over the field's horizontal 18.
 */
const besideIcons = merge(searchField, { input: { paddingRight: 96 } });
const icon = picture(22);
/**
 * right is the distance from the field's right edge: 0 for the outer icon, 44 for the one beside
 * it.
 */
const iconInField = (right: number) => merge(icon, circle(48, { position: 'absolute', top: 0, right }));

/** Search fields with what stands in and around them. */
export const search: ClassSet = {
  'SearchInputDashboard SearchInputPZDashboard SearchInputPayNow SearchInputVarno247 SearchInput SearchInputVehical': () => searchField,
  SearchInputLanding: () => besideIcons,
  SearchInputLandingArabic: () => mirrored(besideIcons),
  // The field of nearly every form.
  'SearchInputLandingPage SearchInputLandingPageTwo': () => framedField(),
  // Gives the same frame to the value slot, so a drop-down looks like the text fields around it.
  SearchInputLandingPageDropdown: () => merge(framedField(), { value: framedField().input! }),
  LandingPageBorderInput: () => linedField(),
  servicesInputLabel: () => ({ text: { fontSize: 15, fontWeight: '600', color: ink }, label: { fontSize: 15, fontWeight: '600', color: ink }, caption: { fontSize: 15 } }),
  SearchInputIconPNG: () => iconInField(0),
  'SearchInputIconMicPNG SearchInputIconMic': () => iconInField(0),
  'SearchInputIconCamPNG SearchInputIconCam SearchInputIconCamPNGPZ': () => iconInField(44),
  // Mirrors after the offset is set, so the 44 needs no second definition.
  SearchInputIconCamPNGArabic: () => mirrored(iconInField(44)),
  SearchInputIcon: () => icon,
  'CamIconTransparent SpeakerIconTransparent CamButton': () => ({ ...circle(48), icon: { color: crimson, size: 24 } }),
  SearchButton: () => ({ ...circle(48, { backgroundColor: crimson }), icon: { color: white, size: 22 } }),
  'SearchContainerDashboard SeachConatinerTxt': () => box({ width: '100%', marginVertical: 8 }),
  MarginSuggestedWords: () => box({ marginVertical: 6 }),
  searchCont: () => panel(white, { borderWidth: 1, borderColor: hairline }),
  // Rows of suggestions and of earlier searches.
  appsRow: () => row({ alignItems: 'center', gap: 12, minHeight: 56 }),
  // Starts from the width of its content, takes the space left in the row and gives way when there
  // is too little, so long names wrap rather than push the icons out.
  appsDesCont: () => box({ flexShrink: 1, flexGrow: 1 }),
  appsDesHeader: () => words({ fontSize: 15, fontWeight: '600', color: ink }),
  catText: () => words({ fontSize: 13, color: quiet }),
  NearTxt: () => words({ fontSize: 13, color: maroon }),
  reach: () => box({ backgroundColor: blush, borderRadius: 12, paddingHorizontal: 8, paddingVertical: 2 }),
};
