/*
 * Shows sample pages for typical city services, from request and payment to booking, help and the
 * states of a list. Pages that take input make their own `Form` or list of places through
 * `useNew`, and inputs name their field with `of` and `at`; counts, prices and filtered lists are
 * worked out again from those fields at each render. Handlers change such a field, show a field
 * error or do nothing, so the pages hold fixed data and do not pass input on to each other.
 * Several figures are repeated as literals, within a page and between pages, and have to be
 * changed together.
 */
import dayjs from 'dayjs';
import { dayInWords } from '../../src/common/days';
import {
  Button,
  CheckBox,
  Container,
  GroupBox,
  IconButton,
  Image,
  part,
  RadioRow,
  screen,
  Text,
  TextBox,
  TimeBox,
  Toggle,
  useNew,
} from '../../src/kit';
import {
  Card,
  Day,
  Days,
  EmptyState,
  Entries,
  Entry,
  Fact,
  Facts,
  Failed,
  Halves,
  NextStep,
  Page,
  PlaceCard,
  Price,
  Status,
  Steps,
  Sum,
  ThankYou,
  Timeline,
} from '../../src/layouts';
import { choice, create, domain, flag, say, showFieldError, text, type Pair } from '../../src/runtime';
import type { IconName } from '../../src/theme/icons';
import { CityMap } from '../../src/widgets/map/CityMap';
import { regionAround } from '../../src/widgets/map/region';
import { photos } from './photos';

// Pages as they could be, made of the shared parts alone. bench.show('SampleRequest') opens the first.

const kinds = { All: ['All', 'الكل'], Food: ['Food', 'مطاعم'], Sport: ['Sport', 'رياضة'], Garden: ['Gardens', 'بساتين'] } as const;
/**
 * The keys are what a form stores, the pairs are what people read, English first and Arabic
 * second. `SampleSummary` takes its text from `problems.Full`, so that key is used beyond the
 * form.
 */
const problems = {
  Full: ['Bin is full', 'الحاوية ممتلئة'],
  Broken: ['Bin is broken', 'الحاوية مكسورة'],
  Street: ['Waste on the street', 'نفايات في الشارع'],
} as const;
/**
 * The keys are text, so `SampleInstalments` turns the chosen one into a number. It divides by that
 * number less one, which means a choice of `1` must not be added here. JavaScript lists
 * whole-number keys in rising order, however they are written.
 */
const numbers = { '2': ['2', '2'], '3': ['3', '3'], '4': ['4', '4'], '6': ['6', '6'], '12': ['12', '12'] } as const;

/** What the samples' forms write into. */
class Form extends domain('Bench.Form') {
  /**
   * One form serves several samples, each using a few of its fields; the values given here are
   * what those pages open with. `Channel` is plain text and has to match a key passed to `way` in
   * `SamplePayment`. `Day` is a position in `free`, counted from zero, and not a day of the month.
   */
  Problem = choice(problems);
  Description = text;
  Anonymous = flag;
  Terms = flag;
  Name = 'Maryam Al Hashimi';
  Email = 'maryam@example.com';
  Mobile = '971501234567';
  Channel = 'Gateway';
  Kind = choice(kinds);
  Word = text;
  Day = 2;
  From = '10:00';
  To = '20:00';
  Instalments = choice(numbers);
}
/**
 * A place in the list of `SamplePlaces`. `Kind` holds a key of `kinds`, as the filter compares the
 * two directly, and `Picture` holds a key of `photos`. Both are declared as plain text, so the
 * check on `Picture` happens in `place`, where its parameter is typed.
 */
class Place extends domain('Bench.Place') {
  Name = '';
  Line = '';
  Kind = '';
  Picture = '';
  Open = flag;
}
/**
 * A handler that does nothing, for controls that should look usable without leading anywhere. It
 * is a value, unrelated to TypeScript's type `never`.
 */
const never = () => {};

/**
 * The cast lets a plain text field choose the picture. It also silences the compiler: a name that
 * `photos` lacks gives an undefined source instead of an error.
 */
const Photo = ({ of }: { of: string }) => <Image source={photos[of as keyof typeof photos]} look="entryPicture" />;

export const SampleRequest = screen(() => {
  const request = useNew(() => create(Form, { Problem: 'Full' }));
  // Used twice, for the region of the map and for its single marker, so the two cannot drift apart
  // when the point changes.
  const home = { latitude: 25.2646, longitude: 55.3116 };
  // Shows the error on the description at every press, whatever the field holds, so that the look
  // of a failed field can be seen on this page.
  const proceed = () => showFieldError(request, 'Description', ['Please describe the problem.', 'يرجى وصف المشكلة.']);
  return (
    <Page
      title={['Waste collection', 'جمع النفايات']}
      next={<NextStep label={['Next', 'التالي']} value={['Your number', 'رقم هاتفك']} text={['Proceed', 'تقدم']} run={proceed} />}
    >
      <Steps at={1} of={2} title={['What should we collect?', 'ما الذي تريد منا جمعه؟']} />
      <Card title={['Place', 'الموقع']} more={<Button look="cardControl" text={['Change', 'تعديل']} run={never} />}>
        <CityMap
          region={regionAround(home, 0.004)}
          places={[{ ...home, key: 'here', title: say(['Your place', 'موقعك']) }]}
          style={{ height: 140, borderRadius: 14, marginBottom: 8 }}
        />
        <Entries>
          <Entry
            icon="map-pin"
            title={['Palm Street 14, Creek District', 'شارع النخيل 14، حي الخور']}
            line={['Geo-address 24602 79549', 'العنوان الجغرافي \u206624602 79549\u2069']}
          />
        </Entries>
      </Card>
      <Card title={['Problem', 'المشكلة']}>
        <RadioRow chips of={request} at="Problem" label={['What is wrong?', 'ما المشكلة؟']} />
        <TextBox
          of={request}
          at="Description"
          lines={3}
          max={500}
          label={['Description', 'الوصف']}
          placeholder={['For example: two bins behind the bakery', 'مثلًا: حاويتان خلف المخبز']}
        />
        <Button look="btnSecondary" icon="camera" text={['Add a photo', 'إضافة صورة']} run={never} />
      </Card>
      <Card>
        <Toggle of={request} at="Anonymous" label={['Keep me anonymous', 'إبقاء معلوماتي سرية']} />
        <CheckBox of={request} at="Terms" label={['I accept the terms and conditions', 'أوافق على الشروط والأحكام']} />
      </Card>
    </Page>
  );
});

/**
 * Step two of the waste request. Its facts are written out here and not read from the form of
 * `SampleRequest`, so choices made there do not appear.
 */
export const SampleSummary = screen(() => {
  // One element placed in three cards. React elements are immutable descriptions, so each card
  // still gets its own button.
  const change = <Button look="cardControl" text={['Change', 'تعديل']} run={never} />;
  return (
    <Page
      title={['Waste collection', 'جمع النفايات']}
      next={<NextStep label={['Cost', 'التكلفة']} value={['Free', 'مجاني']} text={['Submit Request', 'إرسال']} run={never} />}
    >
      <Steps at={2} of={2} title={['Is everything right?', 'هل البيانات صحيحة؟']} />
      <Card title={['Place', 'الموقع']} more={change}>
        <Fact label={['Address', 'العنوان']} value={['Palm Street 14, Creek District', 'شارع النخيل 14، حي الخور']} />
        <Fact label={['Geo-address', 'العنوان الجغرافي']} value="24602 79549" />
      </Card>
      <Card title={['Problem', 'المشكلة']} more={change}>
        <Fact label={['What', 'النوع']} value={problems.Full} />
        <Fact
          label={['Description', 'الوصف']}
          value={['Two bins behind the bakery overflow since Monday.', 'حاويتان خلف المخبز ممتلئتان منذ يوم الاثنين.']}
        />
        <Fact label={['Photos', 'الصور']} value="2" />
      </Card>
      <Card title={['You', 'بياناتك']} more={change}>
        <Fact label={['Name', 'الاسم']} value={['Maryam Al Hashimi', 'مريم الهاشمي']} />
        <Fact label={['Mobile', 'الهاتف المحمول']} value="971501234567" />
      </Card>
    </Page>
  );
});

/**
 * The amounts are literals that must agree: 600 for the fine and 20 for the fee make 620, which
 * stands both in the total and in the bar at the bottom.
 */
export const SamplePayment = screen(() => {
  const payer = useNew(() => create(Form));
  // Builds one row of a single choice. The same `key` identifies the row, is stored on press and
  // is compared to mark the chosen row, so one row at most is marked; `Channel` starts as
  // `Gateway`, which marks the bank card. `void` drops the result of the assignment, so the
  // handler returns nothing.
  const way = (key: string, icon: IconName, title: Pair, line: Pair) => (
    <Entry key={key} icon={icon} title={title} line={line} isChosen={payer.Channel === key} run={() => void (payer.Channel = key)} />
  );
  // Puts the error on the e-mail field at each press, even though the form opens with an address
  // filled in.
  const pay = () => showFieldError(payer, 'Email', ['Please enter a valid e-mail address.', 'يرجى إدخال بريد إلكتروني صحيح.']);
  return (
    <Page
      title={['Payment', 'الدفع']}
      next={<NextStep label={['To pay', 'المبلغ المستحق']} price={620} text={['Pay', 'ادفع']} run={pay} />}
    >
      <Card title={['Parking fine', 'غرامة وقوف خاطئ']}>
        <Fact label={['Voucher', 'سند الدفع']} value="2026-118-40277" />
        <Fact label={['Vehicle', 'المركبة']} value={['Varno N 48213', 'فارنو N 48213']} />
        <Fact label={['Date', 'التاريخ']} value="18/12/2026" />
        <Sum label={['Fine', 'الغرامة']} of={600} />
        <Sum label={['Service fee', 'رسوم الخدمة']} of={20} />
        <Sum isTotal label={['Total', 'المبلغ الإجمالي']} of={620} />
      </Card>
      <Card title={['Pay with', 'طريقة الدفع']}>
        <Entries>
          {way('Gateway', 'credit-card', ['Bank card', 'بطاقة مصرفية'], ['On the city’s payment page', 'عبر صفحة الدفع الخاصة بالبلدية'])}
          {way('Wallet', 'smartphone', ['Phone wallet', 'محفظة الهاتف'], ['Confirm with your fingerprint', 'التأكيد ببصمة الإصبع'])}
        </Entries>
      </Card>
      <Card title={['Receipt for', 'الإيصال باسم']}>
        <TextBox of={payer} at="Name" label={['Name', 'الاسم']} />
        <TextBox of={payer} at="Email" keyboard="email" label={['E-mail address', 'البريد الإلكتروني']} />
        <TextBox of={payer} at="Mobile" keyboard="phone" label={['Mobile number', 'رقم الهاتف المحمول']} />
      </Card>
    </Page>
  );
});

/**
 * Typing `Picture` by the keys of `photos` makes a misspelt picture fail to compile, a check that
 * `Photo` gives up. The pairs go through `say` because `Name` and `Line` are plain text fields.
 * Places are open unless the last argument says otherwise, as for the volleyball courts.
 */
const place = (Kind: string, Picture: keyof typeof photos, name: Pair, line: Pair, Open = true) =>
  create(Place, { Kind, Picture, Name: say(name), Line: say(line), Open });
/**
 * A function and not a ready list, so the records are made when the page asks for them and not
 * when the module loads. They stand from nearest to farthest, and nothing sorts them later.
 */
const allPlaces = () => [
  place('Food', 'Coffee', ['Harbour Coffee House', 'مقهى الميناء'], ['200 m, until 23:00', '200 م، حتى 23:00']),
  place('Garden', 'Palms', ['Palm Orchard', 'بستان النخيل'], ['350 m, until 22:00', '350 م، حتى 22:00']),
  place('Sport', 'Net', ['Beach Volleyball Courts', 'ملاعب الكرة الطائرة الشاطئية'], ['600 m, from 16:00', '600 م، من 16:00'], false),
  place('Garden', 'Glass', ['The Glass House', 'البيت الزجاجي'], ['800 m, until 20:00', '800 م، حتى 20:00']),
  place('Food', 'Grill', ['Grill Terrace', 'شرفة المشاوي'], ['1.1 km, until 24:00', '1.1 كم، حتى 24:00']),
];
/**
 * The title and the list both use `found`, so the number always matches the rows. Each kind has at
 * least one place, so the empty state appears only if a kind loses its last one.
 */
export const SamplePlaces = screen(() => {
  const filter = useNew(() => create(Form, { Kind: 'All' }));
  const all = useNew(allPlaces);
  // `All` is a choice of the filter and not a kind that a place has, so it needs its own test.
  // With the five places above, `All` finds 5, `Food` 2, `Garden` 2 and `Sport` 1; `filter` keeps
  // their order by distance.
  const found = all.filter(({ Kind }) => filter.Kind === 'All' || Kind === filter.Kind);
  return (
    <Page title={['Places in the beach park', 'أماكن في حديقة الشاطئ']}>
      <RadioRow chips labelHidden of={filter} at="Kind" label={['Kind of place', 'نوع المكان']} />
      <Card title={[`${found.length} places near you`, `أماكن بالقرب منك: ${found.length}`]}>
        <Entries
          of={found}
          empty={
            <EmptyState
              picture="Nothing_found"
              title={['No such place', 'لا توجد أماكن من هذا النوع']}
              text={['Try another kind.', 'يرجى اختيار نوع آخر.']}
            />
          }
        >
          {({ Name, Line, Picture, Open }) => (
            <Entry
              picture={<Photo of={Picture} />}
              title={Name}
              line={Line}
              status={Open ? <Status is="Done" text={['Open', 'مفتوح']} /> : <Status is="Ended" text={['Closed', 'مغلق']} />}
              run={never}
            />
          )}
        </Entries>
      </Card>
    </Page>
  );
});

/**
 * Free chalets per day, where the position is the number of days after 24 December 2026: position
 * 0 is the 24th with none left, and position 9 is 2 January with 3. The card title in
 * `SampleBooking` spells out this range, so it must change when entries are added or removed.
 */
const free = [0, 2, 5, 1, 7, 9, 8, 4, 0, 3];
/**
 * `booking.Day` ties the page together: pressing a day stores its position, and from that follow
 * the marked day, the number left and the date in the bar.
 */
export const SampleBooking = screen(() => {
  const booking = useNew(() => create(Form));
  // Turns a position in `free` into a date: 2 gives 26 December, and 8 rolls over into 1 January.
  // `add` returns a new object, so each call counts from the 24th again. Day.js reads a bare date
  // as local midnight, which keeps the day the same in any time zone.
  const dayOf = (place: number) => dayjs('2026-12-24').add(place, 'day').toDate();
  // The page opens with `Day` at 2, so this is 5 at first. The callback of `free.map` below has
  // its own `left`, the number of the day being drawn and not of the chosen one.
  const left = free[booking.Day];
  return (
    <Page
      title={['Book Chalet', 'حجز الشاليه']}
      next={
        <NextStep
          label={[`${left} chalets free`, `الشاليهات المتاحة: ${left}`]}
          value={dayInWords(dayOf(booking.Day))}
          text={['Choose a chalet', 'اختر الشاليه']}
          run={never}
        />
      }
    >
      <Card
        title={['24 Dec to 2 Jan', 'من 24 ديسمبر إلى 2 يناير']}
        more={
          <>
            <IconButton icon="chevron-left" directional label={['Earlier days', 'الأيام السابقة']} run={never} />
            <IconButton icon="chevron-right" directional label={['Later days', 'الأيام التالية']} run={never} />
          </>
        }
      >
        <Days label={['Day', 'اليوم']}>
          {free.map((left, place) => (
            <Day key={place} date={dayOf(place)} free={left} isChosen={booking.Day === place} run={() => void (booking.Day = place)} />
          ))}
        </Days>
      </Card>
      <Card
        title={['Times', 'الأوقات']}
        note={['Chalets open at 9:00 and close at 23:00.', 'تفتح الشاليهات الساعة 9:00 وتغلق الساعة 23:00.']}
      >
        <Halves>
          <TimeBox of={booking} at="From" label={['Arrival', 'الوصول']} />
          <TimeBox of={booking} at="To" label={['Departure', 'المغادرة']} />
        </Halves>
      </Card>
    </Page>
  );
});

/**
 * Continues from the day that `SampleBooking` opens with: position 2 in `free` is Saturday 26
 * December with 5 chalets. The sentence is fixed, so it has to follow changes there. In `Facts`
 * the brackets nest three deep: the list, then a row of label and value, then the two languages of
 * each.
 */
export const SampleChalets = screen(() => (
  <Page title={['Book Chalet', 'حجز الشاليه']}>
    <Text look="body" text={['5 chalets are free on Saturday 26 December.', 'تتوفر 5 شاليهات يوم السبت 26 ديسمبر.']} />
    <PlaceCard
      picture={<Photo of="Sea" />}
      title={['Chalet 12', 'شاليه 12']}
      line={['By the sea, with shade and a grill', 'على البحر، مظلل ومزود بشواية']}
      navigate={never}
      price={450}
      text={['Book Now', 'احجز الأن']}
      run={never}
    >
      <Facts
        of={[
          [
            ['Capacity:', 'السعة :'],
            ['12 people', '12 شخصًا'],
          ],
          [
            ['Floor Type:', 'النوع :'],
            ['Wood', 'خشب'],
          ],
        ]}
      />
    </PlaceCard>
    <PlaceCard
      picture={<Photo of="Garden" />}
      title={['Chalet 7', 'شاليه 7']}
      line={['Quiet, beside the playground', 'هادئ، بجانب ملعب الأطفال']}
      navigate={never}
      price={380}
      text={['Book Now', 'احجز الأن']}
      run={never}
    >
      <Facts
        of={[
          [
            ['Capacity:', 'السعة :'],
            ['8 people', '8 أشخاص'],
          ],
          [
            ['Floor Type:', 'النوع :'],
            ['Grass', 'عشب'],
          ],
        ]}
      />
    </PlaceCard>
  </Page>
));

/**
 * The timeline is written in order of time, with finished steps first, one marked `Now` and the
 * rest `Later`. The last step has no `line`, as there is no time to give yet. The request number
 * is the same one that `SampleThanks` shows, so the two pages read as one story.
 */
export const SampleStatus = screen(() => (
  <Page title={['Request status', 'حالة الطلب']}>
    <Card title={['Full bin', 'حاوية ممتلئة']} more={<Status is="Runs" text={['In progress', 'قيد الإجراء']} />}>
      <Fact label={['Number', 'الرقم']} value="WM-204817" />
      <Fact label={['Place', 'الموقع']} value={['Palm Street 14, Creek District', 'شارع النخيل 14، حي الخور']} />
    </Card>
    <Card title={['Progress', 'سير الطلب']}>
      <Timeline
        of={[
          { is: 'Done', title: ['Received', 'تم الاستلام'], line: ['Today at 08:12', 'اليوم الساعة 08:12'] },
          { is: 'Done', title: ['Passed to the waste team', 'تم تحويله إلى فريق النظافة'], line: ['Today at 08:40', 'اليوم الساعة 08:40'] },
          {
            is: 'Now',
            title: ['A truck is on its way', 'الشاحنة في الطريق'],
            line: ['Expected today before 14:00', 'الوصول المتوقع اليوم قبل 14:00'],
          },
          { is: 'Later', title: ['Done, and you hear from us', 'إنجاز الطلب وإشعارك بذلك'] },
        ]}
      />
    </Card>
    <Card>
      <Entries>
        <Entry icon="message-circle" title={['Ask about this request', 'اسأل عن هذا الطلب']} run={never} />
        <Entry icon="phone" title={['Call the city', 'اتصل بالبلدية']} line="800 900" run={never} />
      </Entries>
    </Card>
  </Page>
));

/**
 * Splits 20000 into a down payment of 5000 and a remaining 15000 over the other instalments. Rows
 * are numbered from `i + 2` because the down payment counts as the first. Dates start on 1
 * February 2027, and since each falls on the first of a month, adding months never meets a month
 * too short for the day; with 12 instalments the last is 1 December.
 */
export const SampleInstalments = screen(() => {
  // The choice is text, as the keys of `numbers` are, so `'4'` needs its quotes.
  const plan = useNew(() => create(Form, { Instalments: '4' }));
  const count = Number(plan.Instalments);
  // Rounds down to whole amounts and leaves the difference to the last row, so the sum stays
  // exact. With 12 instalments, 15000 / 11 gives 1363; ten rows make 13630 and the last is 1370.
  // With 4, each of the three is 5000. With 2, the single row is also the last, nothing is
  // subtracted, and it carries the full 15000.
  const rest = Math.floor(15000 / (count - 1));
  return (
    <Page
      title={['Installment Details', 'تفاصيل القسط']}
      next={<NextStep label={['First payment', 'الدفعة الأولى']} price={5000} text={['Next', 'التالي']} run={never} />}
    >
      <Steps at={2} of={4} title={['How do you want to pay?', 'كيف تريد الدفع؟']} />
      <Card title={['Your plan', 'خطة التقسيط']}>
        <RadioRow chips of={plan} at="Instalments" label={['Number of instalments', 'عدد الأقساط']} />
        <Entries>
          <Entry title={['Down payment', 'الدفعة الأولى']} line="01/01/2027" end={<Price of={5000} />} />
          {Array.from({ length: count - 1 }, (_, i) => (
            <Entry
              key={i}
              title={[`Instalment ${i + 2}`, `القسط ${i + 2}`]}
              line={dayjs('2027-02-01').add(i, 'month').format('DD/MM/YYYY')}
              end={<Price of={i === count - 2 ? 15000 - rest * (count - 2) : rest} />}
            />
          ))}
        </Entries>
        <Sum isTotal label={['Total', 'المبلغ الإجمالي']} of={20000} />
      </Card>
    </Page>
  );
});

/**
 * The prop `text` is renamed to `asked` inside, which keeps it apart from the imported `text`.
 * `open` may be left out, and only the first question on the help page sets it.
 */
const Question = part(({ text: asked, open, answer }: { text: Pair; open?: boolean; answer: Pair }) => (
  <GroupBox look="entryFold" title={asked} open={open}>
    <Text look="body" text={answer} />
  </GroupBox>
));
export const SampleHelp = screen(() => {
  // The search box needs a record to write into, so the page makes a form and uses its `Word`
  // alone. The questions are fixed and do not read it.
  const search = useNew(() => create(Form));
  return (
    <Page title={['Help', 'المساعدة']}>
      <TextBox
        labelHidden
        of={search}
        at="Word"
        label={['Search the questions', 'ابحث في الأسئلة']}
        placeholder={['What do you need to know?', 'ماذا تريد أن تعرف؟']}
      />
      <Card title={['Paying', 'الدفع']} more={<Button look="cardControl" text={['View all', 'عرض الكل']} run={never} />}>
        <Entries>
          <Question
            open
            text={['How do I pay a fine?', 'كيف أدفع غرامة؟']}
            answer={[
              'On home choose “Pay instantly”, type the voucher number and pay by card. The receipt comes by e-mail.',
              'من الصفحة الرئيسية اختر «ادفع فورًا»، ثم أدخل رقم سند الدفع وادفع بالبطاقة. يصلك الإيصال بالبريد الإلكتروني.',
            ]}
          />
          <Question text={['Can I pay in instalments?', 'هل يمكنني الدفع بالتقسيط؟']} answer={['Yes.', 'نعم.']} />
          <Question text={['When do I get my money back?', 'متى أستعيد أموالي؟']} answer={['Soon.', 'قريبًا.']} />
        </Entries>
      </Card>
      <Card title={['Still stuck?', 'ما زلت بحاجة إلى مساعدة؟']}>
        <Entries>
          <Entry
            icon="message-circle"
            title={['Chat with us', 'تحدث معنا']}
            line={['We answer within two minutes', 'نرد خلال دقيقتين']}
            run={never}
          />
          <Entry icon="phone" title={['Call 800 900', 'اتصل على \u2066800 900\u2069']} line={['Day and night', 'ليلًا ونهارًا']} run={never} />
        </Entries>
      </Card>
    </Page>
  );
});

/**
 * Its bar has only a button, without the label and value that other samples put beside it. The
 * promised time, before 14:00, is also the one given in `SampleStatus`.
 */
export const SampleThanks = screen(() => (
  <Page title={['Thank you', 'شكرًا لك']} next={<NextStep text={['Follow your request', 'تابع طلبك']} run={never} />}>
    <ThankYou
      title={['We have your request', 'استلمنا طلبك']}
      text={[
        'The waste team comes today before 14:00. We send you a message when it is done.',
        'يصل فريق النظافة اليوم قبل 14:00، ونرسل لك رسالة عند الانتهاء.',
      ]}
      label={['Request number', 'رقم الطلب']}
      number="WM-204817"
    />
    <Card>
      <Entries>
        <Entry icon="heart" title={['Keep this service as a favourite', 'احفظ هذه الخدمة في المفضلة']} run={never} />
        <Entry icon="house" title={['Back to home', 'العودة إلى الرئيسية']} run={never} />
      </Entries>
    </Card>
  </Page>
));

/**
 * Puts states side by side that normally exclude each other. `of={undefined}` stands for a list
 * still on its way, unlike an empty array, which is a list that arrived with nothing in it; the
 * child function returns null because there are no rows to draw. The last card sets the five kinds
 * of `Status` together, so a change in their look can be compared at once.
 */
export const SampleStates = screen(() => (
  <Page title={['My requests', 'طلباتي']}>
    <Card title={['On its way', 'جار التحميل']}>
      <Entries of={undefined} empty={null}>
        {() => null}
      </Entries>
    </Card>
    <Card>
      <EmptyState
        picture="No_requests"
        title={['No requests yet', 'لا توجد طلبات']}
        text={['What you ask of the city stands here.', 'تظهر هنا طلباتك لدى البلدية.']}
      >
        <Container>
          <Button look="btnSecondary" text={['Find a service', 'ابحث عن خدمة']} run={never} />
        </Container>
      </EmptyState>
    </Card>
    <Card>
      <Failed onRetry={never} />
    </Card>
    <Card>
      <Status is="Done" text={['Completed', 'مكتمل']} />
      <Status is="Runs" text={['In progress', 'قيد الإجراء']} />
      <Status is="Waits" text={['Waits for your payment', 'بانتظار الدفع']} />
      <Status is="Ended" text={['Cancelled', 'ملغى']} />
      <Status is="Wrong" text={['Returned to you', 'معاد للتعديل']} />
    </Card>
  </Page>
));
