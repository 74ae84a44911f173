/*
 * Confirms that a card was issued, shows it and leads on to the offers. It loads nothing: the card
 * is the answer that ACT_CommitOTP_Show_ThankPage got and passed on when opening this page.
 */
import { screen } from '../../kit';
import { NextStep, Page, ThankYou } from '../../layouts';
import { open } from '../../runtime';
import { HolderCard } from './HolderCard';
import type { Cards } from './model';

/** The card was issued. */
export default screen(function Thanks(card: Cards) {
  const next = <NextStep text={['View New Offers', 'عرض احدث العروض']} run={() => open('TrevikCard.TrevikOfferCategory_Page')} />;
  return (
    <Page title={['Welcome', 'مرحبا']} next={next}>
      <ThankYou
        title={['Thank You', 'شكرًا لك']}
        text={['Your digital card is generated successfully and sent to Registered Email ', 'تم إنشاء البطاقة الرقمية الخاصة بك بنجاح.']}
      />
      <HolderCard of={card} />
    </Page>
  );
});
