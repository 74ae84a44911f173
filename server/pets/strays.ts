import { cityNow } from '../../src/common/days';
import { createHash } from 'node:crypto';
import dayjs from 'dayjs';
import { isBlank, isEmail, isMobile, isName } from '../../src/common/patterns';
import * as model from '../../src/features/pets/stray/model';
import { create } from '../../src/runtime/objects';
import { answers } from '../serve';
import { belongings } from '../sessions';

/** How long ago an animal may have been found. */
const days = 30;
/** Where the reporter is, it may be tomorrow already. */
const isLately = (day?: string) =>
  !!day && !dayjs(day).isAfter(cityNow().add(1, 'day')) && dayjs(day).isAfter(cityNow().subtract(days, 'day'));
/** What each device has reported, by its photo: whoever sends a report again, because no answer came, puts it in the place of the first. */
const reports = belongings(
  () => new Map<string, { number: number; about: (string | undefined)[] }>(),
  ({ device }) => device,
);
const most = 50;
let next = 6101;

/** The longest field of the form takes 200 letters. */
const isGiven = (text?: string) => !isBlank(text) && text!.length <= 200;
const isPlace = (...degrees: (string | undefined)[]) => degrees.every(text => Math.abs(Number(text)) <= 180);

export const actions = answers(model, {
  MF_Date_Validation: ({ Date: day }) => isLately(day),
  MF_Time_Validation: ({ Date: day }) => !dayjs(day).isBefore(cityNow(), 'day'),

  MF_ReportStray({ Root: report, Contact_3: reporter }, session) {
    const {
      Species,
      Breed,
      Color,
      Gender,
      TagColor,
      TagNumber,
      FoundDate,
      XCoordinate,
      YCoordinate,
      ImageDataBase64: photo,
    } = report ?? {};
    const { FullName, MobileNo, Email } = reporter ?? {};
    const about = [Species, Breed, Color, Gender, TagColor, TagNumber, FoundDate, XCoordinate, YCoordinate, FullName, MobileNo, Email];
    if (!photo || !about.every(isGiven) || !isLately(FoundDate) || !isPlace(XCoordinate, YCoordinate)) return undefined;
    if (!isName(FullName) || !isMobile(MobileNo) || !isEmail(Email)) return undefined;

    const own = reports(session);
    const print = createHash('sha256').update(photo).digest('hex');
    const before = own.get(print);
    if (!before && own.size >= most) return undefined;
    const number = before?.number ?? next++;
    own.set(print, { number, about });
    return create(model.ReportStray_Root, { PzId: String(number) });
  },
});
