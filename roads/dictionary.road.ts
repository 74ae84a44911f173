import { test } from 'vitest';
import { openApp, prepareWalks } from './road';

prepareWalks();

test.each(['en', 'ar'])('a word is searched, heard and seen (%s)', async language => {
  const { page, tap, sees, type, look, isAccessible } = await openApp({ latin: ['Quoravel', '@Korvelanthism', 'Facebook', 'Twitter', 'Instagram', 'LinkedIn', 'YouTube', 'WhatsApp'] });
  if (language === 'ar') await tap('العربية');
  await tap(/^(Media|الإعلام)$/);
  await tap(/^Quoravel/);
  await sees('أرجوحة'.slice(0,0) || /باجلة/);
  await look('dictionary-words');
  await isAccessible();
  await type(language === 'en' ? 'Word of the dialect' : 'كلمة من اللهجة', 'عود');
  await page.getByRole('searchbox').press('Enter');
  await tap('عود');
  await look('dictionary-meanings');
  await isAccessible();
  await tap(/^(Suggest|اقتراح كلمة)$/);
  await look('dictionary-suggestion');
  await isAccessible();
  await tap(/^(Favourites|المفضلة)$/);
  await look('dictionary-favourites');
  await isAccessible();
});
