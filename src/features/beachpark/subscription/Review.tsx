/*
 * Lays out the whole subscription read-only before it is sent: the holder, a card for each member,
 * then the fees. The amounts are the ones that ACT_ShowFinal stored as TotalFees and ExtraFee
 * before it set ShowFinal; nothing is counted again here. Both ways back run ACT_GoBackToEdit,
 * which leads to the family step and not to the holder.
 */
import { Button, List, part, screen, useSource } from '../../../kit';
import { Card, Facts, Steps, Sum } from '../../../layouts';
import { say } from '../../../runtime';
import { ACT_GetMemberList, ACT_GoBackToEdit, ACt_ShowVisitorDetails } from './family';
import { yearlyFee } from './fees';
import { relationships, type Context_SubscriptionDetails, type Context_SubscriptionMember, type SubscriptionMember_Root } from './model';

/** The last step: everything once more, with what it costs. */
export const Review = part(({ of: form, root }: { of: Context_SubscriptionDetails; root: SubscriptionMember_Root }) => {
  const holder = ACt_ShowVisitorDetails(form);
  // A spouse and a son of 6 give the rows 320, 320 and 60, and a total of 700; the spouse has no
  // row of their own, as an extra fee of 0 is filtered out. As long as there is no list, or an
  // empty one, the family rows stay away.
  const members = useSource(ACT_GetMemberList, root);
  const country = holder.Context_SubscriptionDetails_Nationality_Dropdown;
  return (
    <>
      <Steps at={3} of={3} title={['Is everything right?', 'هل البيانات صحيحة؟']} back={() => ACT_GoBackToEdit(form)} />
      <Card title={['Holder', 'صاحب الاشتراك']}>
        <Facts
          of={[
            [['Full Name:', 'الاسم بالكامل:'], holder.FullName],
            [['Emirates ID', 'الهويّة الإماراتية'], holder.EmiratesId],
            [['Mobile number', 'رقم الهاتف المحمول'], holder.MobileNumber],
            [['E-mail address', 'البريد الإلكتروني'], holder.Email],
            [['Nationality', 'الجنسية'], say([country?.NameEn, country?.NameAr])],
          ]}
        />
      </Card>
      <List of={members} look="cards">
        {member => <Member of={member} />}
      </List>
      <Card title={['Fees', 'الرسوم']}>
        <Sum label={['Subscription for a year', 'اشتراك لمدة سنة']} of={String(yearlyFee)} />
        {!!members?.length && <Sum label={['Family', 'العائلة']} of={String(yearlyFee)} />}
        {members
          ?.filter(({ ExtraFee }) => ExtraFee)
          .map((member, i) => (
            <Sum key={i} label={member.fullName ?? ''} of={String(member.ExtraFee)} />
          ))}
        <Sum isTotal label={['Total', 'المبلغ الإجمالي']} of={String(form.TotalFees)} />
      </Card>
      <Button look="btnText" text={['Previous', 'السابق']} run={() => ACT_GoBackToEdit(form)} />
    </>
  );
});

/**
 * Relationship holds a key such as Son, which the relationships table turns into its pair of
 * labels. The extra fee is shown here even when it is 0, unlike in the fees card.
 */
const Member = screen(function Member({ EmiratesID, fullName, Relationship, ExtraFee }: Context_SubscriptionMember) {
  return (
    <Card>
      <Facts
        of={[
          [['Emirates ID', 'الهويّة الإماراتية'], EmiratesID],
          [['Full Name:', 'الاسم بالكامل:'], fullName],
          [['Relationship:', 'نوع القرابة:'], Relationship && relationships[Relationship]],
          [['Extra Fees:', 'رسوم إضافية:'], String(ExtraFee), 'amount'],
        ]}
      />
    </Card>
  );
});
