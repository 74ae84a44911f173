/*
 * Runs the kit's widgets as a small app of its own, with its own registry and root in place of the
 * full app's. Home lists the screens by name and opens them; Fields, Choices and Parts edit one
 * shared `form`, so a pet chosen on one is already chosen on the next. Handlers made by `changed`
 * add to `form.Changes`, which Fields and Choices print. At load the language is chosen and Home
 * is settled before the root component is registered.
 */
import { registerRootComponent } from 'expo';
import {
  Button, Carousel, CheckBox, Chooser, Container, DateBox, DropDown, FieldMessage, GroupBox, IntroSlides, List, part, Popup, ProgressBar, RadioRow, Row, SafeArea,
  screen, Scroll, Slider, Tabs, Tap, Text, TextBox, TimeBox, Toggle, type Tab,
} from '../../src/kit';
import { Holds } from '../../src/kit/Hold';
import { Messages } from '../../src/kit/Messages';
import { Progress } from '../../src/kit/Progress';
import { ask, choice, complain, create, domain, flag, know, message, number, one, open as openTyped, say, text, withProgress, type Pair } from '../../src/runtime';
import { language } from '../../src/runtime/language';
import { Screens } from '../../src/runtime/screens/Screens';
import { settle } from '../../src/runtime/screens/stack';
import { Frame } from '../../src/start/Frame';
import { loadFonts } from '../../src/theme/fonts';

// Every widget of the kit on a few screens; show('Fields') opens one, ?ar shows them in Arabic.

const Pets = { Cat: ['Cat', 'قطة'], Dog: ['Dog', 'كلب'], Falcon: ['Falcon', 'صقر'] } as const;
class Country extends domain('Bench.Country') {
  Name = text;
  NameAr = text;
}
class Form extends domain('Bench.Form') {
  Name = text;
  Email = text;
  Password = text;
  Note = text;
  Fixed = 'QZ-2041';
  Pet = choice(Pets);
  /**
   * Wrapped in a function, so the class is looked up only when it is needed.
   */
  Country = one(() => Country);
  Birth = text;
  Hour = text;
  Agreed = flag;
  Alerts = true;
  Number = number;
  AgeFrom = number;
  AgeTo = number;
  Popup = flag;
  /**
   * A running log of the change handlers that have fired, in order; it is not cleared here.
   */
  Changes = '';
}
know({ Country, Form });

const names: Pair[] = [
  ['United Arab Emirates', 'الإمارات'], ['Egypt', 'مصر'], ['Jordan', 'الأردن'], ['Lebanon', 'لبنان'], ['Oman', 'عُمان'], ['Kuwait', 'الكويت'], ['Bahrain', 'البحرين'],
  ['India', 'الهند'], ['Pakistan', 'باكستان'], ['Philippines', 'الفلبين'], ['Germany', 'ألمانيا'], ['Türkiye', 'تركيا'], ['France', 'فرنسا'], ['Kenya', 'كينيا'],
];
/**
 * Makes a long list for the Chooser: nine rounds of 14 names, 126 countries. The first round keeps
 * the bare names and later ones add their index to stay distinct, so index 14 becomes "United Arab
 * Emirates 14". The 14 in the tests is the length of `names` and must follow it.
 */
const countries = Array.from({ length: 9 }, () => names).flat().map(([en, ar], i) => create(Country, { Name: i < 14 ? en : `${en} ${i}`, NameAr: i < 14 ? ar : `${ar} ${i}` }));
const form = create(Form, { Number: 40, Name: 'Mariam' });
/**
 * Calling this only builds the handler; the text is added when the handler runs. After a change of
 * name and then of pet, Changes reads "name pet ".
 */
const changed = (name: string) => () => void (form.Changes += `${name} `);

/**
 * The frame of the screens here, apart from Intro; it is not the Page of the layouts.
 */
const Page = part(({ children }: { children: React.ReactNode }) => (
  <SafeArea look="page">
    <Scroll>
      <Container look="spacingInner">{children}</Container>
    </Scroll>
  </SafeArea>
));

/**
 * E-mail, password, request number and message have no `changed`, so editing them leaves nothing
 * in the log. Send complains about Email whatever is typed, which shows the error state at will.
 */
const Fields = screen(() => (
  <Page>
    <Text role="heading" level={1} look="TextHeading4 navTextENU" text={['Your details', 'بياناتك']} />
    <TextBox of={form} at="Name" label={['Name', 'الاسم']} changed={changed('name')} />
    <TextBox of={form} at="Email" label={['E-mail', 'البريد الإلكتروني']} placeholder={['name@example.com', 'name@example.com']} keyboard="email" />
    <TextBox of={form} at="Password" label={['Password', 'كلمة المرور']} hidden />
    <TextBox of={form} at="Fixed" label={['Request number', 'رقم الطلب']} readOnly />
    <DropDown of={form} at="Pet" label={['Pet', 'الحيوان']} changed={changed('pet')} none={['No pet', 'بدون حيوان']} />
    <Chooser of={form} at="Country" from={countries} label={['Nationality', 'الجنسية']} changed={changed('country')}>{country => say([country.Name, country.NameAr])}</Chooser>
    <DateBox of={form} at="Birth" label={['Date of birth', 'تاريخ الميلاد']} max="2026-12-31" changed={changed('birth')} />
    <TimeBox of={form} at="Hour" label={['Time', 'الوقت']} changed={changed('hour')} />
    <TextBox of={form} at="Note" label={['Message', 'الرسالة']} lines={4} />
    <Text text={form.Changes} />
    <Button text={['Send', 'إرسال']} run={() => complain(form, 'Email', ['Please enter a valid e-mail address', 'يرجى إدخال بريد إلكتروني صحيح'])} />
  </Page>
));

/**
 * Both radio rows edit the same Pet and move together, but only the first logs. The first slider
 * drives the progress bar through Number: it starts at 40 of 100, and an empty Number counts as 0.
 * Search holds the progress for two seconds with a promise that a timer resolves. If "never" turns
 * up in the log, the disabled button has run.
 */
const Choices = screen(() => (
  <Page>
    <RadioRow of={form} at="Pet" label={['Pet', 'الحيوان']} changed={changed('radio')} />
    <RadioRow of={form} at="Pet" label={['Stacked', 'عمودي']} stacked />
    <CheckBox of={form} at="Agreed" label={['I agree to the terms and conditions of the service and of all who take part in it', 'أوافق على شروط وأحكام الخدمة وجميع المشاركين فيها']} changed={changed('agreed')} />
    <FieldMessage when={!form.Agreed} />
    <Toggle of={form} at="Alerts" label={['Send me alerts', 'أرسل لي التنبيهات']} changed={changed('alerts')} />
    <Slider of={form} at="Number" from={10} to={100} step={10} label={['Slide to 60', 'مرر إلى 60']} changed={changed('slid')} />
    <Slider of={form} at="AgeFrom" until="AgeTo" to={15} label={['Age in years', 'العمر بالسنوات']} changed={changed('range')} />
    <ProgressBar to={100} value={form.Number ?? 0} label={['Progress', 'التقدم']} />
    <Text text={form.Changes} />
    <Row look="messageButtons">
      <Button look="btnSecondary messageButton" text={['Later', 'لاحقاً']} run={() => message(['Saved.', 'تم الحفظ.'])} />
      <Button look="messageButton" icon="search" text={['Search', 'بحث']} run={() => withProgress(() => new Promise(done => setTimeout(done, 2000)))} />
    </Row>
    <Button disabled text={['Not now', 'ليس الآن']} run={changed('never')} />
    <Button look="btnOutlined" text={['Ask', 'اسأل']} run={() => ask(['Delete this request?', 'هل تريد حذف هذا الطلب؟'])} />
  </Page>
));

const card = ([en, ar]: Pair) => (
  <Tap look="newCard" run={() => message([en, ar])}>
    <Container look="newCardImgContainer" />
    <Text look="newCardTitle" text={[en, ar]} />
  </Tap>
);
/**
 * Each `show` is a function, so Tabs decides when the content is built.
 */
const tabs: Tab[] = [
  { text: ['Vehicle', 'مركبة'], show: () => <Text text={['Plate number', 'رقم اللوحة']} /> },
  { text: ['Building', 'مبنى'], show: () => <Text text={['Licence number', 'رقم الرخصة']} /> },
  { text: ['Company', 'شركة'], show: () => <Text text={['Trade name', 'الاسم التجاري']} /> },
];
/**
 * `form.Popup` alone says whether the popup is open: Filter sets it and Apply clears it. The
 * fields inside edit the shared form directly, so Apply saves nothing and closing keeps what was
 * typed. Five countries in two columns leave the last row half filled, and the second list is
 * empty to show its `empty` text.
 */
const Parts = screen(() => (
  <Page>
    <Carousel of={names.slice(0, 4)} label={['Countries', 'الدول']}>{card}</Carousel>
    <Tabs of={tabs} label={['Kind of fine', 'نوع المخالفة']} />
    <GroupBox title={['Opening hours', 'ساعات العمل']} open>
      <Text text={['Sunday to Thursday, 8:00 to 14:30', 'من الأحد إلى الخميس، 8:00 إلى 14:30']} />
    </GroupBox>
    <GroupBox title={['What you need', 'المستندات المطلوبة']}>
      <Text text={['Your identity card', 'بطاقة الهوية']} />
    </GroupBox>
    <Button text={['Filter', 'تصفية']} run={() => void (form.Popup = true)} />
    <Popup of={form} at="Popup" label={['Filter', 'تصفية']} closed={changed('closed')}>
      <DropDown of={form} at="Pet" label={['Pet', 'الحيوان']} />
      <TextBox of={form} at="Name" label={['Name', 'الاسم']} />
      <Button text={['Apply', 'تطبيق']} run={() => void (form.Popup = false)} />
    </Popup>
    <List of={countries.slice(0, 5)} columns={2}>{country => <Text text={country.Name} />}</List>
    <List of={[]} empty={['No requests yet', 'لا توجد طلبات بعد']}>{() => null}</List>
  </Page>
));

const Intro = screen(() => (
  <IntroSlides of={names.slice(0, 4)} done={here => here.close()}>{name => <Container look="emptyPage"><Text look="emptyPageTitle" text={name} /></Container>}</IntroSlides>
));

/**
 * A screen added here gets both its button on Home and its place in the registry; the key is the
 * name for both.
 */
const bench = { Fields, Choices, Parts, Intro };
/**
 * The cast lets the bench's own names through, and so the compiler no longer catches a misspelt
 * one.
 */
const open = openTyped as (name: string) => void;
const Home = screen(() => (
  <Page>
    {Object.keys(bench).map(name => <Button key={name} text={name} run={() => open(name)} />)}
  </Page>
));
/**
 * Each screen is wrapped to look like a lazily imported module: an async function that yields an
 * object with `default`.
 */
const registry = Object.fromEntries(Object.entries({ Home, ...bench }).map(([name, made]) => [name, async () => ({ default: made })]));

// The letters may stand anywhere in the query; without them the language is English.
language.code = location.search.includes('ar') ? 'ar' : 'en';
settle('Home');
loadFonts();
Object.assign(window, { show: open });
// Holds, Progress and Messages stand beside Screens, not inside a screen, so they stay mounted
// while screens change.
registerRootComponent(() => (
  <Frame>
    <Screens registry={registry} />
    <Holds />
    <Progress />
    <Messages />
  </Frame>
));
