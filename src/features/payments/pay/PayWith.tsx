/*
 * Collects on the inquiry what ACT_GoPay checks before paying: the channel, the payee and the
 * consent to the terms. The channels come from GET_PaymentChannels, wayOf turns each into an icon
 * and texts, and Channel draws it or leaves it out. A tap goes to OCH_PaymentSelectd with the
 * channel and the inquiry. Name, e-mail and phone are edited directly on the inquiry, the last two
 * passing through asEmail and asMobile on change.
 */
import { asEmail, asMobile } from '../../../common/patterns';
import { Button, CheckBox, Field, part, screen, TextBox, useSource } from '../../../kit';
import { Card, Entries, Entry } from '../../../layouts';
import type { Pair } from '../../../runtime';
import type { IconName } from '../../../theme/icons';
import { ACT_OpenTermsConditions } from '../../help/policies';
import type { PaymentOptions, VoucherInQuiryyDetails } from '../model';
import { GET_PaymentChannels, OCH_PaymentSelectd } from './channels';

const how: Pair = ['Pay with', 'طريقة الدفع'];
const terms: Pair = ['By tapping on "Pay" you are agreeing with our Terms & Conditions', 'بالضغط على «ادفع» فإنك توافق على الشروط والأحكام'];

/** What every payment asks for: how to pay, in whose name, and the terms. */
export const PayWith = screen(function PayWith(inquiry: VoucherInQuiryyDetails) {
  // Without a result from the source there are no entries, but the payee and terms cards still
  // appear.
  const channels = useSource(GET_PaymentChannels, inquiry) ?? [];
  // The names PaymentCode and TermsAndCond given to Field are the ones ACT_GoPay passes to isFine
  // with its complaints, so they have to stay the same in both places.
  return (
    <>
      <Card title={how}>
        <Field kind="" of={inquiry} at="PaymentCode" label={how} labelHidden>
          <Entries>
            {channels.map(channel => (
              <Channel key={channel.PaymentGatewayCode} of={channel} inquiry={inquiry} />
            ))}
          </Entries>
        </Field>
      </Card>
      <Card title={['Receipt for', 'الإيصال باسم']}>
        <TextBox of={inquiry} at="PayeeName" keyboard="name" max={100} label={['Name', 'الاسم']} />
        <TextBox
          of={inquiry}
          at="PayeeEmail"
          keyboard="email"
          max={200}
          label={['E-mail address', 'البريد الإلكتروني']}
          onChange={() => void (inquiry.PayeeEmail = asEmail(inquiry.PayeeEmail))}
        />
        <TextBox
          of={inquiry}
          at="PayeeMobile"
          keyboard="phone"
          max={20}
          label={['Mobile number', 'رقم الهاتف المحمول']}
          placeholder={['971501234567', '971501234567']}
          onChange={() => void (inquiry.PayeeMobile = asMobile(inquiry.PayeeMobile))}
        />
      </Card>
      <Card
        title={['Terms & Conditions', 'الشروط والأحكام']}
        more={<Button look="cardControl" text={['Read', 'قراءة']} run={ACT_OpenTermsConditions} />}
      >
        <Field kind="" of={inquiry} at="TermsAndCond" label={terms} labelHidden>
          <CheckBox of={inquiry} at="TermsAndCond" label={terms} />
        </Field>
      </Card>
    </>
  );
});

interface Way {
  icon: IconName;
  title: Pair;
  line: Pair;
  /** What a person can't choose is paid with on the gateway's page. */
  isShownAlone?: true;
}
/**
 * Undefined means the channel isn't shown at all, which is also what an unfamiliar code gets.
 */
function wayOf({ PaymentGatewayCode, IsSamsung, IsApple }: PaymentOptions): Way | undefined {
  if (PaymentGatewayCode === '11')
    return {
      icon: 'landmark',
      title: ['حكومة فارنو الإلكترونية', 'حكومة فارنو الإلكترونية'],
      line: ['Varno eGovernment', 'Varno eGovernment'],
    };
  if (PaymentGatewayCode === '22')
    return {
      icon: 'credit-card',
      title: ['eDirham card', 'بطاقة الدرهم الإلكتروني'],
      line: ['Accepted on the payment page', 'مقبولة في صفحة الدفع'],
      isShownAlone: true,
    };
  // Code '44' needs a wallet on the phone: with neither flag set it is dropped. If both were set,
  // Samsung Pay would be named.
  if (PaymentGatewayCode !== '44' || !(IsSamsung || IsApple)) return undefined;
  const wallet = IsSamsung ? 'Samsung Pay' : 'Apple Pay';
  return { icon: 'smartphone', title: ['ادفع من خلال', 'ادفع من خلال'], line: [wallet, wallet] };
}

const Channel = part(({ of, inquiry }: { of: PaymentOptions; inquiry: VoucherInQuiryyDetails }) => {
  const way = wayOf(of);
  if (!way) return null;
  const { isShownAlone, ...texts } = way;
  // An entry shown alone gets neither a tap handler nor a chosen state, so code '22' can be read
  // but never ends up as the choice through this list.
  return isShownAlone ? <Entry {...texts} /> : <Entry {...texts} isChosen={of.IsSelected} run={() => OCH_PaymentSelectd(of, inquiry)} />;
});
