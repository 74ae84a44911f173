/*
 * Holds the app's search to what people really type, in English and Arabic, by running find and
 * looking at the names and order of its hits. The large table drives the broad check: each
 * sentence must bring its name near the top, and nearly all must bring it first. The smaller tests
 * after it pin single behaviours, such as swapped letters, plurals, nonsense and doubled entries.
 * Everything is compared by the English name, exactly as spelled, so renaming a service or page
 * means renaming it here as well.
 */
import { expect, test } from 'vitest';
import { find } from './hits';

/** What people type, and where it shall lead: spoken words, mistakes and whole sentences, in both languages. */
// oxfmt-ignore
const said: Record<string, string> = {
  'Abandoned vehicle': 'abandoned car / سيارة مهجوره',
  'About the app': 'how old is the app version',
  'Air pollution': 'smell of smoke from factory / دخان من مصنع / حرق القمامة / يحرقون الزبالة',
  'Al Sorvel Beach Park': 'swimming pool prices beach park / سعر دخول حديقة الشاطي',
  Beggars: 'man asking for money at the traffic light / متسول عند المسجد',
  'Blocked street drain': 'sewage water on the street / manhole cover missing / blocked toilet pipe / ماي المجاري في الشارع / غطا منهول مكسور / المجاري مسدوده',
  'Book a chalet by the sea': 'book a chalet',
  'Book a place at the beach park': 'bbq at the beach / وين اقدر اشوي',
  'Book a playground': 'football pitch',
  'Broken street light': 'street lamp not working / streetlight is out / ليت الشارع خربان',
  'Builder’s card': 'builders card / discount on building materials / بطاقة البناء / خصم على مواد البناء',
  'Building project status': 'building permit status / how far is my building permit / has my architect sent the drawings / رخصة بناء / وين وصل ترخيص البناء',
  'Building without a permit': 'building without a permit / neighbour is building without a permit / جاري يبني بدون ترخيص',
  'Bulky waste removal': 'old sofa pick up / get rid of furniture / pick up old fridge / ابغي اتخلص من الاثاث القديم / كنب قديم / اغراض قديمه ابا ارميها',
  'Chalet booking': 'chalet next weekend / حجز شاليه / شاليهات',
  'Chat with us': 'talk to a human / ابا اكلم موظف',
  'Clear your fines': 'pay my fine / i got a fine for littering / parking ticket / traffic violation / مخالفات / مخالفة مرورية / ابا ادفع الغرامه',
  'Contact us': 'phone number of the municipality / email of the city / emergency / there is a fire / civil defence / police / traffic jam / زحمة مرور / ازدحام مروري / شرطة / حريق في البناية / الدفاع المدني / رقم البلديه / ايميل البلدية',
  'Covid-19': 'covid / corona / كورونا',
  'City platform': 'interactive platform / المنصة التفاعلية',
  'Damaged advertisement': 'billboard about to fall',
  'Damaged pavement': 'hole in the sidewalk / pothole / speed bump / مطب مكسور / حفرة في الرصيف / شارع مكسور',
  'Dangerous chemicals': 'chemical barrels behind the factory',
  Dashboard: 'dashboard / لوحتي',
  'Dictionary of the dialect': 'what does dreesha mean / translate a word / شو معنى دريشه',
  'Dilapidated building': 'crack in my building / شق في الجدار',
  'Disfigured building front': 'someone painted on our wall / my neighbours balcony is full of laundry',
  'Document verification': 'verify / verify a document / التحقق من وثيقه',
  'Events at the beach park': 'what’s on this weekend / فعاليات نهاية الاسبوع',
  'Facility booking': 'reserve a place for football / rent a grill / شواء على البحر / استئجار شواية',
  'Fallen or dangerous tree': 'tree fell on the road / cut the tree in front of my house / palm tree dead / شجرة طاحت في الشارع / قص الشجر / نخله ميته',
  'Favourite services': 'my favorites',
  Feedback: 'complaint about the app / complaint about the service / complaint about a bus driver / شكوى عن موظف / اشتكي / اقتراح',
  'Find an address': 'find an address / geo address of my house / directions to city hall / عنوان بيتي / العنوان الجغرافي / كيف اروح للبلديه / where am i / وين انا / كيف أصل إلى مبنى',
  'Food establishment inquiry': 'is this restaurant clean / check a restaurant / restaurants nearby / المطعم نظيف ولا لا / تقييم مطعم',
  'Food poisoning': 'food poisoning / hair in my food / تسمم من مطعم / اكل خربان / حليب منتهي الصلاحية',
  'Food product inquiry': 'baby food / infant formula / حليب اطفال',
  'Full waste container': 'garbage not collected / rubbish / bin is full / الزبالة ما شالوها / جمع القمامة / القمامة لم تجمع منذ أسبوع / الحاوية متروسه',
  'Garden waste removal': 'garden waste not collected / branches pickup / جمع الأغصان',
  'Hall for a wedding or a wake': 'wedding hall / قاعة عرس',
  'Hire of a waste container': 'need a skip for building rubble / ابغي حاوية لمخلفات البناء',
  'Housing fee': 'cancel the fee on my rent / رسوم السكن / الغاء رسوم البلدية على الايجار',
  'Housing plot': 'free land for citizens / ابي ارض من الحكومة / ارض سكنيه',
  'Hygiene of a building': 'elevator in our building is filthy / swimming pool dirty / اللفت وسخ / مسبح وصخ',
  'Hygiene of a salon or gym': 'barber uses dirty tools / salon not clean / الحلاق وسخ / صالون مب نظيف',
  'Land activities': 'am i allowed to open a bakery on my land',
  'Housing plots': 'dovrela / دوفريلا',
  'Land plots': 'site plan for my land / how many floors can i build / who owns this plot / كم طابق اقدر ابني',
  'Language and settings': 'face id / change language / dark mode / log out / غير اللغه / تسجيل خروج',
  'Leaking waste pipe': 'bad smell from the drain / water leak / ريحة مجاري',
  'Lost and found at the beach park': 'i lost my phone at the beach park / ضيعت تلفوني في البحر',
  'Lost pet': 'lost my dog / parrot escaped / ضاع كلبي',
  'Lost property of the buses': 'left my bag on the bus / نسيت شنطتي في الباص',
  'Lumeric Park': 'lumeric / لوميريك',
  'Nearest service centre': 'nearest service centre / اقرب مركز خدمه / ساعات العمل',
  'News and rumours': 'news / city news / اخبار / آخر الأخبار',
  'Other stray animals': 'there is a snake in my garden / goat on the highway / تيس في الشارع / حمام فوق السطح',
  'Park subscription': 'annual beach pass / annual pass for family',
  'Parks and beaches': 'park near me / jogging track / الحديقة زحمة / حديقة قريبه / ممشى للركض',
  'Pay by number': 'how much do i owe / كم علي فلوس',
  'Pay in instalments': 'pay in instalments / i cant pay it all at once / تقسيط / ادفع بالاقساط',
  'Payment history': 'my receipts / ايصالات',
  'Pet registration': 'تسجيل قطة',
  'Pet services': 'adopt a kitten / microchip my dog / register my cat / ابي اتبنى قطوه / تبني كلب / شريحة للكلب',
  'Pet vaccination': 'rabies shot for my dog / تطعيم كلب',
  'Playground booking': 'العاب اطفال / حجز ملعب / حجز ملعب كوره',
  'Polluted water': 'oil spill in the creek / زيت في البحر',
  'Privacy policy': 'who sees my data',
  'Product registration': 'is this cream registered / scan barcode / هل المنتج مسجل / باركود',
  'Queue ticket': 'queue ticket / appointment at service center / queue for visa / تذكرة انتظار / ابغي رقم في الطابور / محكمة موعد',
  'Rainwater on the street': 'water everywhere after the rain / ماي المطر في الشارع',
  'Rate the app': 'rate the app / تقييم التطبيق',
  'Rats and mice': 'rats in the building / في فيران في البناية',
  'Report Construction Noise': 'noisy construction at night / ازعاج بناء بالليل',
  'Request status': 'check my request / find my request / what happened to my complaint / حالة طلبي / طلباتي / شو صار على الشكوى',
  'Rumours, and what is true': 'check a rumour / is this message true / اشاعه / هل الخبر صحيح',
  'Sewer connection': 'how to connect my villa to the sewer / توصيل المجاري للبيت الجديد',
  'Sign in and profile': 'sign in / forgot password / i forgot my username / uae pass / change my phone number / تسجيل دخول / تسجيل جديد / نسيت كلمة السر / نسيت الباسورد / الرقم السري / تغيير رقم الموبايل',
  'Site plan': 'price of the site plan / مخطط الارض / سعر الخارطة الموقعية',
  'Smells from a kitchen': 'ريحة المطعم اللي تحتنا',
  'Stray cats': 'dead cat on the road / injured cat / قطوة ميتة / لقيت قطه / قطوة مجروحة',
  'Stray dogs': 'stray dogs near school / dog bit my son / كلاب ضاله / كلب عض ولدي',
  'Subscribe to the beach park': 'اشتراك سنوي للشاطئ',
  Support: 'مشكلة في التطبيق',
  'Treatment against insects': 'cockroaches in my kitchen / my garden is full of ticks / bed bugs / bees nest on balcony / صراصير في المطبخ / بق الفراش / عش نحل في البلكونه',
  'Treatment against mosquitoes': 'mosquitos everywhere in our street / moskito / ناموس وايد',
  'Unsafe transport of food or water': 'fish truck without cooling',
  'Varno Frame': 'when does the frame open / view from the tower / wheelchair frame visit / زيارة الاطار',
  'Varno Frame tickets': 'tickets for the frame / تذاكر البرواز',
  'Vets and pet shops': 'دكتور بيطري',
  'Visit a park with your class': 'school trip / رحلة مدرسيه',
  'Your car at Lumeric Park': 'where did i park my car / وين سيارتي',
  'Your housing fee': 'housing fee / rent / فاتورة الايجار',
};

// Two standards apply to the same results: a strict one that no sentence may break, and a share
// that leaves room for a few near misses. A change to the ranking can therefore pass the first and
// still fail the second.
test('what people say leads to the right place', () => {
  // Flattens the table to one entry per sentence. 'Beggars' holds two, parted by a slash with a
  // blank on either side, so it yields two entries that both carry the name 'Beggars'. A slash
  // without those blanks would stay part of the sentence. In found stand the first names of the
  // hits in the order in which find returns them; that is the English one, so Arabic sentences are
  // judged by the same key.
  const all = Object.entries(said).flatMap(([name, sentences]) =>
    sentences.split(' / ').map(words => ({ name, words, found: find(words).map(hit => hit.name[0]) })),
  );
  // The name has to be among the first three hits; a fourth place counts as missed. A sentence
  // that finds nothing is missed too, since an empty list includes no name.
  const missed = all.filter(({ name, found }) => !found.slice(0, 3).includes(name));
  // Comparing the whole list with an empty one, rather than its length with zero, makes a failure
  // print each missed sentence together with the name it should have found and the names it did
  // find.
  expect(missed).toEqual([]);
  // With no hits found[0] is undefined and equals no name, so such a sentence lowers the share
  // instead of throwing.
  const first = all.filter(({ name, found }) => found[0] === name);
  // The share is taken over sentences, not names, so a name with ten sentences weighs ten times as
  // much as one with a single sentence. The bound itself isn't enough: of 200 sentences, 190 in
  // first place make exactly 0.95 and fail, while 191 pass.
  expect(first.length / all.length).toBeGreaterThan(0.95);
});

// Each row holds what is typed, the name that must come first and the reason for it. The callback
// takes only the first two; the third just fills the last %s of the title, so that a failing row
// explains itself. Unlike in the table above, second place is not enough here, because these rows
// are about which of several plausible hits wins.
test.each([
  ['gabrage', 'Full waste container', 'two letters that have changed places'],
  ['إناره الشارع', 'Broken street light', 'with and without the small signs'],
  ['متسولين عند الإشارة', 'Beggars', 'another case of the plural'],
  ['168', 'Full waste container', 'its number'],
  ['environment', 'Air pollution', 'the name of its section'],
  ['community centre', 'Nearest service centre', 'its own name rather than that of a section'],
  ['new permit', 'Building project status', 'the thing, not that it is new'],
  ['collect garbage', 'Full waste container', 'the waste of every home rather than that of a garden'],
  ['garden waste disposal', 'Garden waste removal', 'what shall go, not that it shall'],
  ['electronic payment', 'Payment history', 'the payment, not old electronics'],
  ['الاستعلام عن المخالفات', 'Clear your fines', 'what it is about, not that somebody inquires'],
  ['mattress', 'Bulky waste removal', 'the thing itself, not what lives in it'],
  ['a pack of dogs without owner near the school', 'Stray dogs', 'what it is about, not where it is'],
  ['complaint about a restaurant', 'Food establishment inquiry', 'what it is about, not that somebody complains'],
])('“%s” finds %s first: %s', (text, name) => {
  // The question mark matters when nothing is found: the row then fails by comparing undefined
  // with the expected name, not with a TypeError that hides what was wanted.
  expect(find(text)[0]?.name[0]).toBe(name);
});

test('a mistake is only forgiven where no word is right, and in no number; nonsense finds nothing', () => {
  // Empty results vanish in flatMap, so a single hit from any of the five texts breaks the test.
  // The blanks stand for a query without words. The last two would matter if the text were used as
  // a pattern: '.*' would match everything, and '%(' would throw as a regular expression because
  // its group is never closed. flatMap also passes the index and the array, so an optional second
  // parameter added to find would receive 0, 1, 2 and so on here.
  expect(['xyzzy', 'PV-2001', '  ', '.*', '%('].flatMap(find)).toEqual([]);
  // The typed word, fines, is one letter longer than مخلفات, waste, and so looks just like a
  // typing mistake for it. As it is a right word itself, it must not be stretched to the other.
  // This line alone would also hold if nothing were found; that the word does lead to 'Clear your
  // fines' is checked in the large table.
  expect(find('مخالفات').map(({ name }) => name[0])).not.toContain('Removal of accident waste');
});

// The large table expects each of these two names for a query of its own, 'book a chalet' and
// 'chalet next weekend', so both have to remain findable. What is ruled out is that one list of
// hits shows them side by side.
test('a service and a page that are the same stand there once', () => {
  const names = find('chalet').map(({ name }) => name[0]);
  // Either name may be the one that stays, so the test doesn't depend on which of them wins.
  // Finding neither fails as well, as the length must be exactly one.
  expect(['Chalet booking', 'Book a chalet by the sea'].filter(name => names.includes(name))).toHaveLength(1);
});
