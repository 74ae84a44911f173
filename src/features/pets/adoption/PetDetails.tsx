/*
 * Shows what is known about one pet and lets the person ask for it. The texts come through textOf
 * in the reader's language, while the age is asked of the server and worked out on the phone in
 * the meantime. The request itself, with its sign-in and messages, is left to the function that
 * the button calls.
 */
import { screen, useSource } from '../../../kit';
import { Card, Facts, NextStep, Page } from '../../../layouts';
import { Story } from '../../../layouts/Story';
import { say } from '../../../runtime';
import { PetPicture } from '../PetStory';
import { textOf } from '../translation';
import { ageInWords, monthsSince } from './age';
import type { Pets_Entity } from './model';
import { ACT_CalculateAge_CallMicroflow, ACT_RequestAdoption_CallMicroflow, ACT_RequestAdoption_CallMicroflow_Ar } from './request';

/** One pet, and how to ask for it. */
export default screen(function PetDetails(pet: Pets_Entity) {
  // Until the server has answered, or when it gives no age, the default counts the months since
  // birth. It steps in for undefined only, so an age of 0 is kept and reads 'less than a month'.
  const { Age: age = monthsSince(pet.birthDate) } = useSource(ACT_CalculateAge_CallMicroflow, pet) ?? {};
  // The button also passes its screen along, so that a filed request can close this page.
  const ask = say([ACT_RequestAdoption_CallMicroflow, ACT_RequestAdoption_CallMicroflow_Ar]);
  return (
    <Page
      title={["Pet's detail", 'تفاصيل الحيوان الأليف']}
      next={<NextStep text={['Ask to adopt', 'طلب التبني']} run={here => ask(pet, here)} />}
    >
      <Story picture={<PetPicture of={pet} />} title={textOf(pet, 'name') ?? ''} />
      <Card>
        <Facts
          of={[
            [['Age', 'العمر'], age !== undefined && ageInWords(age)],
            [['Species', 'النوع'], textOf(pet, 'species')],
            [['Breed', 'السلالة'], textOf(pet, 'breed')],
            [['Colour', 'اللون'], textOf(pet, 'color')],
            [['Gender', 'الجنس'], textOf(pet, 'gender')],
            [['Neutered', 'التعقيم'], textOf(pet, 'spayed')],
            [['Number', 'الرقم'], pet._id],
          ]}
        />
      </Card>
    </Page>
  );
});
