import '../look';
import { DropDown, part, Row, Tap, Text } from '../../../kit';
import { Card, Halves } from '../../../layouts';
import type { Pair } from '../../../runtime';
import type { PersonInfoBookChalet } from './model';
import { ACT_ChangeOutToPM, ACT_ChnageOutToAM, ACT_ChnageToAM, ACT_ChnageToPM, lengthOfStay } from './times';

/** From when to when the place is taken. */
export const Times = part(({ of: booking }: { of: PersonInfoBookChalet }) => (
  <Card title={['Times', 'الأوقات']} note={lengthOfStay(booking)}>
    <HalfDay label={['Arrival', 'الوصول']} isAM={booking.IsInTimeAM} toAM={() => ACT_ChnageToAM(booking)} toPM={() => ACT_ChnageToPM(booking)} />
    <Halves>
      <DropDown labelHidden of={booking} at="InTimeHr" label={['Arrival, hour', 'ساعة الوصول']} />
      <DropDown labelHidden of={booking} at="InTimeMinute" label={['Arrival, minutes', 'دقائق الوصول']} />
    </Halves>
    <HalfDay label={['Departure', 'المغادرة']} isAM={booking.IsOutTimeAM} toAM={() => ACT_ChnageOutToAM(booking)} toPM={() => ACT_ChangeOutToPM(booking)} />
    <Halves>
      <DropDown labelHidden of={booking} at="OutTimeHr" label={['Departure, hour', 'ساعة المغادرة']} />
      <DropDown labelHidden of={booking} at="OutTimeMinute" label={['Departure, minutes', 'دقائق المغادرة']} />
    </Halves>
  </Card>
));

interface Props {
  label: Pair;
  isAM: boolean;
  toAM(): void;
  toPM(): void;
}
/** What the time is for, and whether it lies before noon. */
const HalfDay = part(({ label, isAM, toAM, toPM }: Props) => (
  <Row look="cardHead" role="group" label={label}>
    <Text look="strong textFills" text={label} />
    <Row look="parkHalfDay">
      <Half text={['AM', 'ص']} spoken={['AM', 'صباحًا']} isOn={isAM} run={toAM} />
      <Half text={['PM', 'م']} spoken={['PM', 'مساءً']} isOn={!isAM} run={toPM} />
    </Row>
  </Row>
));
const Half = part(({ text, spoken, isOn, run }: { text: Pair; spoken: Pair; isOn: boolean; run(): void }) => (
  <Tap look={isOn ? 'choiceChip choiceChipHere' : 'choiceChip'} pressed={isOn} label={spoken} run={run}>
    <Text look={isOn ? 'choiceChip choiceChipHere' : 'choiceChip'} part="label" text={text} />
  </Tap>
));
