/*
 * Shows the second step of the form: who the person is and how to reach them. The boxes write into
 * the PersonalDetails linked to the request. Gender and nationality are chosen as readable values,
 * and their change handlers then copy the matching codes into the same details. Contact reports a
 * changed number or address through contactChanged, and the children stand below the cards.
 */
import type { ReactNode } from 'react';
import { today } from '../../../common/forms';
import { Chooser, DateBox, part, RadioRow, TextBox, useSource } from '../../../kit';
import { Card } from '../../../layouts';
import { nationalityOf, NF_GetNationalities, OCH_Nationality, OCH_PopulateGenderCode } from './choices';
import { Contact } from './Contact';
import type { CreateUserRequest, Nationality_Drop } from './model';
import { personOf } from './newRequest';

interface Props {
  request: CreateUserRequest;
  /**
   * Holds only the chosen object for the Chooser; what ends up in the person's details is its
   * Code, copied by OCH_Nationality on each change.
   */
  nationality: Nationality_Drop;
  /** The number or the address is another one. */
  contactChanged?: () => void;
  /** Where both are confirmed. */
  children?: ReactNode;
}

export const PersonalStep = part(({ request, nationality, contactChanged, children }: Props) => {
  const personal = personOf(request);
  // An absent answer from the server becomes an empty list, which leaves nothing to choose in a
  // field that is optional anyway.
  const nationalities = useSource(NF_GetNationalities);
  return (
    <>
      <Card>
        <TextBox of={personal} at="FirstName" max={60} label={['First name', 'الاسم الأول']} />
        <TextBox of={personal} at="FatherName" max={60} label={['Father’s name (optional)', 'اسم الأب (اختياري)']} />
        <TextBox of={personal} at="LastName" max={60} label={['Family name', 'اسم العائلة']} />
        <RadioRow chips of={personal} at="GenderType" label={['Gender', 'الجنس']} onChange={() => OCH_PopulateGenderCode(personal)} />
        <DateBox of={personal} at="DOB" max={today()} label={['Date of birth', 'تاريخ الميلاد']} />
        <Chooser
          of={nationality}
          at="Nationality_Drop_Nationality"
          from={nationalities}
          label={['Nationality (optional)', 'الجنسية (اختياري)']}
          onChange={() => OCH_Nationality(nationality, personal)}
        >
          {nationalityOf}
        </Chooser>
      </Card>
      <Card>
        <Contact personal={personal} changed={contactChanged} />
        <TextBox of={personal} at="HomePhone" keyboard="phone" max={15} label={['Home telephone (optional)', 'هاتف المنزل (اختياري)']} />
      </Card>
      {children}
    </>
  );
});
