/** A place of the park, and the rectangle on the plan by which it is touched. */
export interface Area {
  /**
   * A number written as text. It is compared as text when an area is looked up, but the plan turns
   * it into a number to decide which areas carry a label.
   */
  readonly id: string;
  /**
   * The Arabic name may be empty, as for 33 and 34. Whoever needs a name for those takes it from
   * the first area with the same overlay.
   */
  readonly name: readonly [english: string, arabic: string];
  /**
   * Left edge, counted from the plan's left in the plan's own units, not in those of the visible
   * window.
   */
  readonly x1: number;
  /**
   * Top edge, counted downwards from the plan's top.
   */
  readonly y1: number;
  /**
   * Added to x1 it must stay within the plan: area 34 reaches from 1770 to 2120, of 2122.
   */
  readonly width: number;
  /**
   * Likewise downwards: area 30 reaches from 1240 to 1490, of 1500.
   */
  readonly height: number;
  /**
   * In degrees, and independent of the rectangle: moving one doesn't move the other.
   */
  readonly latitude: number;
  /**
   * A position doesn't identify an area: 29 and 33 have the same one, being two rectangles of one
   * car park.
   */
  readonly longitude: number;
  /** The picture that lies over the plan while the place is chosen. */
  readonly overlay: Overlay;
}
/**
 * The union of the names in the rows' last column, index 9 counted from 0. It relies on the rows
 * being constant; otherwise it would widen to string. A new name there also becomes an optional
 * picture property of the navigator, and a name used twice, such as Parking_1, counts once.
 */
export type Overlay = (typeof rows)[number][9];

/**
 * The size at which the plan is drawn, without scaling. All rectangles are measured against it, so
 * a plan of another size needs new numbers in every row.
 */
export const plan = { width: 2122, height: 1500 };

// The columns: id, names, left edge, top edge, width, height, latitude, longitude, overlay.
const rows = [
  ['1', 'Solar Tree', 'شجرة الطاقة', 610, 766, 100, 60, 25.237633, 55.47238, 'SolarTree'],
  ['2', 'The Glass House', 'البيت الزجاجي', 830, 463, 130, 60, 25.239663, 55.471845, 'TheGlassHouse'],
  [
    '3',
    'The Lake "Miracle of the split of the sea"',
    'معجزة انفلاق البحر"البحيرة"',
    1065,
    627,
    170,
    60,
    25.23933,
    55.473666,
    'TheLakeMiracleoftheSea',
  ],
  ['4', 'Onion Orchard', 'بستان البصل', 490, 882, 120, 60, 25.23694, 55.472934, 'OnionOrchard'],
  ['5', 'Citron Orchard', 'بستان الأترج', 780, 981, 140, 60, 25.237054, 55.474545, 'CitronOrchard'],
  ['6', 'Cucumber Orchard', 'بستان الخيار', 975, 1051, 150, 60, 25.237286, 55.475608, 'CucumberOrchard'],
  ['7', 'Sidra Orchard', 'بستان السدر', 1100, 978, 130, 60, 25.238305, 55.476026, 'SidraOrchard'],
  ['8', 'Cave of Miracles', 'كهف المعجزات', 1240, 859, 150, 60, 25.239675, 55.476181, 'CaveofMiracles'],
  ['9', 'Grapes Orchard', 'بستان العنب', 1365, 798, 130, 60, 25.240371, 55.47572, 'GrapesOrchard'],
  ['10', 'Lentil Orchard', 'بستان العدس', 1645, 672, 125, 60, 25.241007, 55.476281, 'LentilOrchard'],
  ['11', 'Basil Orchard', 'بستان الريحان', 1480, 487, 120, 60, 25.241779, 55.474943, 'BasilOrchard'],
  ['12', 'Black Seed Orchard', 'بستان الحبة السوداء', 1285, 326, 150, 60, 25.242134, 55.472821, 'BlackSeedOrchard'],
  ['13', 'Palm Orchard / Ehsan Oasis', 'بستان النخيل/واحة الإحسان', 1005, 190, 220, 60, 25.242482, 55.471137, 'PalmOrchard'],
  ['14', 'Ginger Orchard', 'بستان الزنجبيل', 1010, 328, 140, 60, 25.241352, 55.471382, 'GingerOrchard'],
  ['15', 'Play Area-1', '1-منطقة الألعاب', 515, 417, 120, 60, 25.239133, 55.469874, 'PlayArea1'],
  ['16', 'Play Area-2', '2-منطقة الألعاب', 795, 254, 120, 60, 25.241044, 55.469965, 'PlayArea2'],
  ['17', 'Pomegranate Orchard', 'بستان الرمان', 460, 548, 180, 60, 25.238216, 55.470783, 'PomogranateOrchard'],
  ['18', 'Olives & Fig Orchard', 'بستان التين والزيتون', 450, 704, 150, 60, 25.237259, 55.471043, 'OliveOrchard'],
  ['19', 'Restroom 1', 'مرحاض 1', 1150, 160, 120, 120, 25.241822, 55.470138, 'RestRooms_1'],
  ['20', 'Restroom 2', 'مرحاض 2', 1820, 700, 100, 110, 25.24135, 55.477001, 'RestRooms_2'],
  ['21', 'Restroom 3', 'مرحاض 3', 1710, 740, 110, 100, 25.241363, 55.477257, 'RestRooms_3'],
  ['22', 'Restroom 4', 'مرحاض 4', 910, 1260, 100, 130, 25.237459, 55.468658, 'RestRooms_4'],
  ['23', 'Restroom 5', 'مرحاض 5', 430, 735, 80, 100, 25.237164, 55.471465, 'RestRooms_5'],
  ['24', 'Restroom 6', 'مرحاض 6', 150, 515, 100, 100, 25.23746, 55.468642, 'RestRooms_6'],
  ['25', 'One house coffee', 'قهوة منزلية واحدة', 1710, 740, 110, 100, 25.241363, 55.477257, 'OneCoffeeHouse'],
  ['26', 'Gate 1', 'بوابة 1', 155, 940, 200, 100, 25.23658, 55.472177, 'Gate_1'],
  ['27', 'Gate 2', 'بوابة 2', 1500, 1050, 200, 140, 25.239107, 55.476675, 'Gate_2'],
  ['28', 'Gate 3', 'بوابة 3', 520, 210, 180, 150, 25.240157, 55.469037, 'Gate_3'],
  ['29', 'Parking Near Gate-1', 'وقوف السيارات بالقرب من البوابة رقم 1', 0, 740, 200, 200, 25.236363, 55.471292, 'Parking_1'],
  ['30', 'Parking Near Gate-2', 'وقوف السيارات بالقرب من البوابة 2', 1060, 1240, 520, 250, 25.240435, 55.477397, 'Parking_2'],
  ['31', 'Admin Office', 'مكتب الإدارة', 790, 1220, 200, 100, 25.236363, 55.475158, 'AdminOffice'],
  ['32', 'Mosque', 'مسجد', 0, 390, 130, 120, 25.237275, 55.467602, 'Mosque'],
  ['33', 'Parking Near Gate-1', '', 260, 1090, 250, 250, 25.236363, 55.471292, 'Parking_1'],
  ['34', 'Parking Near Gate-2', '', 1770, 940, 350, 220, 25.240435, 55.477397, 'Parking_2'],
] as const;

/**
 * Turns each row into an object by position, so a column can't be moved without changing this
 * pattern. The objects are made once and shared, which lets the navigator recognise the chosen
 * area by identity. Row order matters too: a search by overlay must meet 29 before 33, as only the
 * first has an Arabic name.
 */
export const LUMERINC_PARK_MAP: readonly Area[] = rows.map(
  ([id, english, arabic, x1, y1, width, height, latitude, longitude, overlay]) => ({
    id,
    name: [english, arabic],
    x1,
    y1,
    width,
    height,
    latitude,
    longitude,
    overlay,
  }),
);

/** The car parks at two gates have a second rectangle each, which nobody needs to choose. */
const repeated = ['33', '34'];
/**
 * The id must match exactly: "27" finds Gate 2, while "99", an empty text or " 27" with a space
 * gives undefined. Callers have to deal with that.
 */
export const areaWith = (id: string) => LUMERINC_PARK_MAP.find(area => area.id === id);

/** The areas with these ids, in their order; without any id all areas. */
export const areasWith = (ids = ''): readonly Area[] =>
  ids
    ? ids
        .split(',')
        .map(areaWith)
        .filter(area => area !== undefined)
    : LUMERINC_PARK_MAP.filter(({ id }) => !repeated.includes(id));
