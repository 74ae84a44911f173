/*
 * Fills the shared layouts with invented facts, so that each can be seen as a finished page.
 * Screens with fields to edit take a Search record of their own through `useNew(search)`, while
 * SamplePick and SampleScan are bound to the bench's shared `given`. Most actions are `never`, so
 * pressing them changes nothing and raises no count. Dates are reckoned from today, and texts are
 * pairs with English first and Arabic second.
 */
import dayjs from 'dayjs';
import { dayInWords, formatDate } from '../../src/common/days';
import { arabicPlurals } from '../../src/common/texts';
import { Button, DropDown, IconButton, RadioRow, screen, Slider, TextBox, useNew } from '../../src/kit';
import { Card, Entries, Entry, Facts, NextStep, Page, Status } from '../../src/layouts';
import { CodeCard } from '../../src/layouts/CodeCard';
import { Filters } from '../../src/layouts/Filters';
import { MapPage } from '../../src/layouts/MapPage';
import { PickPlace } from '../../src/layouts/PickPlace';
import { ScanPage } from '../../src/layouts/ScanPage';
import { Story } from '../../src/layouts/Story';
import { Ticket } from '../../src/layouts/Ticket';
import { Ticks } from '../../src/layouts/Ticks';
import { TimeLeft } from '../../src/layouts/TimeLeft';
import { choice, counted, create, domain, say, text, type Pair } from '../../src/runtime';
import { look } from '../../src/theme';
import { QzMapPolygon } from '../../src/widgets/QzMapPolygon';
import { toAction, bind } from '../../src/widgets/widget';
import { given } from './given';
import { photos } from './photos';

// The parts that no feature at the app's start needs, each on a page as it could be. bench.show('SampleMap') opens one.

const communities = {
  Barari: ['Al Barari', 'البراري'],
  Samar: ['Al Samar', 'السمر'],
  Tin: ['Al Tin 1', 'التين 1'],
  Reef: ['Al Reef', 'الريف'],
} as const;
/**
 * Serves twice: its keys are the choices of the filter, and its pairs name the kind of each pet
 * below. `Any` is the key that `search` starts with.
 */
const species = { Any: ['All', 'الكل'], Dog: ['Dog', 'كلب'], Cat: ['Cat', 'قطة'], Rabbit: ['Rabbit', 'أرنب'] } as const;
const genders = { Any: ['All', 'الكل'], Female: ['Female', 'أنثى'], Male: ['Male', 'ذكر'] } as const;

/**
 * One record type for several samples, each using only some of the fields: the map takes Community
 * and Shape, the code page Code, the filters the middle ones, and the countdown Left and Alert.
 */
class Search extends domain('Bench.Search') {
  Community = choice(communities);
  Species = choice(species);
  Gender = choice(genders);
  /**
   * With EndAge this is the range the age slider opens on, 0 to 10 on a scale that runs to 100.
   */
  StartAge = 0;
  EndAge = 10;
  Breed = text;
  Code = text;
  /**
   * Four corners as latitude and longitude, with the first repeated at the end to close the
   * outline.
   */
  Shape = '25.251276,55.492255,25.251530,55.492406,25.251335,55.492710,25.251081,55.492559,25.251276,55.492255';
  /**
   * Kept as text, like the Duration and Alert of `given`. It starts above Alert, 510000 against
   * 120000, so the page opens before the alert is due.
   */
  Left = '510000';
  Alert = '120000';
}
/**
 * A function, so that each screen can make a record of its own; what is typed on one sample does
 * not show on another. The choices are given by key, not by their texts.
 */
const search = () => create(Search, { Community: 'Barari', Species: 'Any', Gender: 'Any' });
const never = () => {};
/**
 * Counts whole days from now: day(-12) is twelve days ago and day(1) is tomorrow, so the samples
 * do not age.
 */
const day = (from: number) => dayjs().add(from, 'day').toDate();

/**
 * A row holds a label, a value and sometimes a kind, here 'amount' for the fees. Numbers and codes
 * that read the same in both languages are plain strings; a value that needs translating is a
 * pair.
 */
export const SampleFacts = screen(() => (
  <Page title={['Building permits', 'تراخيص البناء']}>
    <Card title={['Villa', 'فيلا']} more={<Status is="Waits" text={['Returned to you', 'معاد للتعديل']} />}>
      <Facts
        of={[
          [['Project', 'المشروع'], '520118'],
          [['Plot number', 'رقم قطعة الأرض'], '4662365'],
          [['Community', 'المنطقة'], communities.Reef],
          [
            ['Phase', 'المرحلة'],
            ['Structure, 45%', 'الهيكل، 45%'],
          ],
          [
            ['Consultant', 'الاستشاري'],
            ['Dana Hisham Farouk', 'دانا هشام فاروق'],
          ],
          [['Returned on', 'تاريخ الإعادة'], formatDate(day(-12))],
          [
            ['What to change', 'المطلوب تعديله'],
            ['The garden wall stands less than 3 m from the edge of the plot.', 'يبعد سور الحديقة أقل من 3 م عن حد قطعة الأرض.'],
          ],
          [['Fees', 'الرسوم'], '470.00 AED', 'amount'],
        ]}
      />
    </Card>
    <Card title={['Site plan', 'الخارطة الموقعية']} more={<Status is="Waits" text={['Awaiting payment', 'بانتظار الدفع']} />}>
      <Facts
        of={[
          [['Request number', 'رقم الطلب'], '81002'],
          [['Voucher', 'سند الدفع'], 'V-1022'],
          [['Plot number', 'رقم قطعة الأرض'], '4662365'],
          [['Fees', 'الرسوم'], '220.00 AED', 'amount'],
        ]}
      />
      <Button look="btnSecondary" text={['Pay now', 'ادفع الآن']} run={never} />
    </Card>
  </Page>
));

/**
 * Draws the plot handed in through `of`, not the shape in `given`. It stays unexported on purpose
 * of naming: index.tsx spreads this module after maps.tsx, so an exported Outline would replace
 * the screen of that name there.
 */
const Outline = screen((plot: Search) => (
  <QzMapPolygon
    polygon={bind(plot, 'Shape')}
    reverseMode={false}
    strokeColor="#c7261ae0"
    provider="google"
    mapType="standard"
    locationData={say(['There is no map of this plot.', 'لا توجد خريطة لقطعة الأرض.'])}
    style={[look('wholeMap')]}
  />
));

/**
 * The drop-down changes only Community. The outline is bound to Shape and the entry is fixed text,
 * so neither follows the choice.
 */
export const SampleMap = screen(() => {
  const plot = useNew(search);
  return (
    <MapPage
      title={['Housing plots', 'أراضي الإسكان']}
      above={<DropDown of={plot} at="Community" label={['Community', 'المنطقة']} />}
      about={
        <Entries>
          <Entry
            icon="land-plot"
            title={['Plot 8622083', 'قطعة الأرض 8622083']}
            line={['1,188 m²', '1,188 م²']}
            status={<Status is="Done" text={['Available', 'متاحة']} />}
          />
        </Entries>
      }
      next={<NextStep text={['Choose this plot', 'اختيار قطعة الأرض']} run={never} />}
    >
      <Outline of={plot} />
    </MapPage>
  );
});

/**
 * Bound to the same position and key as Picker in maps.tsx, so a place written on one is where the
 * other starts. `isPicked` is fixed to true here and does not depend on any choice.
 */
export const SamplePick = screen(() => (
  <PickPlace
    title={['Change Location', 'تغيير الموقع']}
    latitude={bind(given, 'Latitude')}
    longitude={bind(given, 'Longitude')}
    searchKey={bind(given, 'Key')}
    isPicked
    text={['Ok', 'حفظ']}
    run={never}
  />
));

/**
 * The code goes into this form's own Code, apart from the `given.Code` that the scanners use.
 * Resending, submitting and the next step all do nothing, so the page stays as it is.
 */
export const SampleCode = screen(() => {
  const form = useNew(search);
  return (
    <Page title={['Check Code', 'تحقق من الرمز']} next={<NextStep text={['Verification', 'تحقق']} run={never} />}>
      <CodeCard
        of={form}
        at="Code"
        note={['We have sent it to your mobile number.', 'أرسلناه إلى رقم هاتفك المحمول.']}
        onResend={never}
        submit={never}
      />
    </Page>
  );
});

/**
 * The Arabic ages are built by `counted` from the runtime, which is not the action of that name in
 * given.ts: it joins a number with the right plural, and "و" links years to months. The English
 * ages are written out by hand, so both halves of a pair must be changed together. The list is
 * built once, at load.
 */
const pets: [name: Pair, kind: Pair, age: Pair][] = [
  [['Pepper', 'فلفل'], species.Dog, ['2 years 4 months', `${counted(2, arabicPlurals.year)} و${counted(4, arabicPlurals.month)}`]],
  [['Simsim', 'سمسم'], species.Cat, ['5 months', counted(5, arabicPlurals.month)]],
  [['Zaatar', 'زعتر'], species.Cat, ['9 years', counted(9, arabicPlurals.year)]],
];
/**
 * The fields can be changed, but the list is drawn from `pets` as it stands, and the 3 in both
 * halves of the card's title is fixed text to be kept in step with it. English names serve as keys
 * and must differ. Each line joins kind and age within one language: Pepper gives "Dog, 2 years 4
 * months", and the Arabic half has its own comma.
 */
export const SampleFilters = screen(() => {
  const filter = useNew(search);
  return (
    <Page title={['Adopt a pet', 'تبني حيوان أليف']}>
      <Filters open reset={never}>
        <RadioRow chips of={filter} at="Species" label={['Species', 'النوع']} />
        <RadioRow chips of={filter} at="Gender" label={['Gender', 'الجنس']} />
        <Slider of={filter} at="StartAge" until="EndAge" to={100} label={['Age (Years)', 'العمر (بالسنوات)']} />
        <TextBox of={filter} at="Breed" max={10} label={['Breed', 'السلالة']} />
      </Filters>
      <Card title={['3 pets look for a home', 'حيوانات أليفة تبحث عن منزل: 3']}>
        <Entries>
          {pets.map(([name, kind, age]) => (
            <Entry key={name[0]} icon="paw-print" title={name} line={[`${kind[0]}, ${age[0]}`, `${kind[1]}، ${age[1]}`]} run={never} />
          ))}
        </Entries>
      </Card>
    </Page>
  );
});

/**
 * Two forms of one layout: the first story has a picture and buttons as its children, the second
 * has neither.
 */
export const SampleStories = screen(() => (
  <Page title={['News', 'الأخبار']}>
    <Story
      picture={photos.Sea}
      title={['Al Rawda Park has new boats', 'قوارب جديدة في حديقة الروضة']}
      line={formatDate(day(-1))}
      text={['Twelve boats wait at the lake, every day until sunset.', 'ينتظرك اثنا عشر قاربًا عند البحيرة كل يوم حتى الغروب.']}
      run={never}
    >
      <IconButton icon="heart" label={['Like', 'إعجاب']} run={never} />
      <IconButton icon="share-2" label={['Share', 'مشاركة']} run={never} />
    </Story>
    <Story
      title={['Waste containers for hire in two days', 'استئجار حاويات النفايات خلال يومين']}
      line={formatDate(day(-9))}
      text={['Order one in the app, and it stands at your door the day after tomorrow.', 'اطلب الحاوية من التطبيق لتصلك بعد غد.']}
      run={never}
    />
  </Page>
));

/**
 * The day is always tomorrow, put in words, while the time is a fixed string that reads the same
 * in both languages.
 */
export const SampleTicket = screen(() => (
  <Page title={['My Ticket', 'تذكرتي']}>
    <Ticket
      number="M-042"
      title={['General services', 'خدمات عامة']}
      of={[
        [
          ['Service centre', 'مركز الخدمة'],
          ['Al Khor Service Centre', 'مركز خدمة الخور'],
        ],
        [['Day', 'التاريخ'], dayInWords(day(1))],
        [['Time', 'الوقت'], '09:40'],
        [['People waiting', 'عدد المنتظرين'], '12'],
      ]}
      directions={never}
      remove={never}
    />
  </Page>
));

export const SampleTimeLeft = screen(() => {
  const plot = useNew(search);
  // `timerCompleted` takes a widget action, so the plain function is wrapped by `toAction`,
  // whereas the `run` properties take it bare. The finished element is then handed to NextStep as
  // its value, which puts the countdown beside the Reserve step.
  const left = <TimeLeft totalDuration={bind(plot, 'Left')} redAlert={bind(plot, 'Alert')} timerCompleted={toAction(never)} />;
  return (
    <Page
      title={['Applicant’s Details', 'معلومات مقدم الطلب']}
      next={<NextStep label={['Time left', 'الوقت المتبقي']} value={left} text={['Reserve', 'حجز']} run={never} />}
    >
      <Card title={['Plot 8622083', 'قطعة الأرض 8622083']} more={<Button look="cardControl" text={['Cancel', 'إلغاء']} run={never} />}>
        <Facts
          of={[
            [
              ['Applicant', 'مقدم الطلب'],
              ['Noura Salem Al Bahri', 'نورة سالم البحري'],
            ],
            [['Reference number', 'الرقم المرجعي'], '70014418'],
            [['Community', 'المنطقة'], communities.Barari],
            [
              ['Area', 'المساحة'],
              ['1,188 m²', '1,188 م²'],
            ],
          ]}
        />
      </Card>
    </Page>
  );
});

/**
 * The order matters: SampleTicks uses the position as the floor's number, with the ground floor at
 * 0.
 */
const floors: Pair[] = [
  ['Ground floor', 'الطابق الأرضي'],
  ['1st floor', 'الطابق الأول'],
  ['2nd floor', 'الطابق الثاني'],
  ['3rd floor', 'الطابق الثالث'],
  ['4th floor', 'الطابق الرابع'],
  ['5th floor', 'الطابق الخامس'],
  ['6th floor', 'الطابق السادس'],
  ['7th floor', 'الطابق السابع'],
];
/**
 * Each row's ticks match `items` by position, so a new service needs a new tick in the same place.
 * The 5th floor has index 5 and gets fire, electricity and water but no camera or internet; the
 * 7th is left with electricity alone. The names go through `say` here, while `items` are passed as
 * pairs.
 */
export const SampleTicks = screen(() => (
  <Page title={['Building', 'المبنى']}>
    <Card title={['Creek Tower', 'برج الخور']} note={['Services on each floor', 'الخدمات في كل طابق']}>
      <Ticks
        items={[
          ['Fire', 'مكافحة الحريق'],
          ['Camera', 'الكاميرات'],
          ['Internet', 'الإنترنت'],
          ['Electricity', 'الكهرباء'],
          ['Water', 'المياه'],
        ]}
        of={floors.map((name, floor) => ({ name: say(name), ticks: [floor < 6, floor < 5, floor < 3, true, floor < 7] }))}
      />
    </Card>
  </Page>
));

/**
 * Uses the same `given.Code` as Scanner in files.tsx, so a code left there is present here too;
 * `canType` is switched on, and running the inquiry does nothing.
 */
export const SampleScan = screen(() => (
  <ScanPage canType title={['Food Product Inquiry', 'الاستعلام عن منتج غذائي']} code={bind(given, 'Code')} run={never} />
));
