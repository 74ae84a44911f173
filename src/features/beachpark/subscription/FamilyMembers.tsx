/*
 * Shows the family step of the subscription: one card for each member of the root, with buttons to
 * add a member and to return to the holder's details. Edits go straight into the member object,
 * and each change then calls a function from ./family to check it or to handle the card number.
 * Adding and removing also go through ./family, so this file keeps no list of its own.
 */
import { Bin, Button, DropDown, List, part, screen, Text, TextBox, useSource } from '../../../kit';
import { Card, Steps } from '../../../layouts';
import { ltr } from '../../../runtime';
import { AddBookingPerson, changeCard, checkAgain, GetMenderList, RemoveBookingPerson } from './family';
import { yearlyFee } from './fees';
import { ACT_ShowPersonalDetails } from './holder';
import type { Context_SubscriptionDetails, Context_SubscriptionMember, SubscriptionMember_Root } from './model';

/** The second step: who comes along. */
export const Family = part(({ of: form, root }: { of: Context_SubscriptionDetails; root: SubscriptionMember_Root }) => {
  // The list may still be undefined; the hint for a family of none needs a real list of length 0,
  // so it doesn't flash up before the members are known.
  const members = useSource(GetMenderList, root);
  return (
    <>
      <Steps at={2} of={3} title={['Who comes along?', 'من يرافقك؟']} back={() => ACT_ShowPersonalDetails(form)} />
      {members?.length === 0 && (
        <Card>
          <Text
            look="body"
            text={[
              `Only for you? Then just go on. Your family costs ${yearlyFee} AED more for all, and some pay a little extra.`,
              `الاشتراك لك وحدك؟ تابع إلى الخطوة التالية. يضاف مبلغ ${ltr(`${yearlyFee} AED`)} للعائلة كلها، مع رسوم بسيطة لبعض الأفراد.`,
            ]}
          />
        </Card>
      )}
      <List of={members} look="cards">
        {member => <Member of={member} />}
      </List>
      <Button look="btnSecondary" icon="plus" text={['Add a family member', 'إضافة فرد من العائلة']} run={() => AddBookingPerson(root)} />
      <Button look="btnText" text={['Previous', 'السابق']} run={() => ACT_ShowPersonalDetails(form)} />
    </>
  );
});

/**
 * The card's title follows the name, and an empty name falls back to 'New member'. The card number
 * is EmiratedIDBlock2 here but EmiratesIDBlock2 on the holder's form, so the two can't be swapped.
 */
const Member = screen(function Member(member: Context_SubscriptionMember) {
  return (
    <Card
      title={member.fullName || ['New member', 'فرد جديد']}
      more={<Bin label={['Remove', 'إزالة']} run={() => RemoveBookingPerson(member)} />}
    >
      <TextBox of={member} at="fullName" max={100} label={['Full name', 'الاسم الكامل']} onChange={() => checkAgain(member, 'fullName')} />
      <TextBox
        of={member}
        at="EmiratedIDBlock2"
        keyboard="number"
        max={30}
        label={['Identity card: 12 digits after 784', 'بطاقة الهوية: 12 رقمًا بعد 784']}
        onChange={() => changeCard(member)}
      />
      <DropDown of={member} at="Relationship" label={['Relationship', 'نوع القرابة']} onChange={() => checkAgain(member, 'Relationship')} />
    </Card>
  );
});
