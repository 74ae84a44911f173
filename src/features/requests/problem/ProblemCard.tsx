/*
 * Puts together the card that says what is wrong, with fields that depend on the service. The
 * predicates in types decide whether a kind of animal or pest is asked for, and isWish whether the
 * title speaks of details or of a problem.
 */
import '../look';
import { DropDown, part, screen, useSource } from '../../../kit';
import { Card } from '../../../layouts';
import type { Pair } from '../../../runtime';
import type { Root } from '../model';
import { Description } from './Description';
import { isWish } from './hints';
import { Photos } from './Photos';
import { insect_GetLabelDropdown, isAboutInsects, isAboutPets, Pet_GetLabelDropdown } from './types';

/** What is wrong: in words, on photos, and with which animal. */
export const ProblemCard = screen(function ProblemCard(request: Root) {
  return (
    <Card title={isWish(request) ? ['Details', 'التفاصيل'] : ['Problem', 'المشكلة']}>
      {isAboutPets(request) && <Type of={request} at="PetTypeId" source={Pet_GetLabelDropdown} label={['Kind of animal', 'نوع الحيوان']} />}
      {isAboutInsects(request) && (
        <Type of={request} at="InsectTypeId" source={insect_GetLabelDropdown} label={['Kind of pest', 'نوع الآفة']} />
      )}
      <Description of={request} />
      <Photos of={request} />
    </Card>
  );
});

/**
 * The source is typed after the one for pets, so the one for insects must keep the same signature.
 */
interface Props {
  of: Root;
  at: 'PetTypeId' | 'InsectTypeId';
  source: typeof Pet_GetLabelDropdown;
  label: Pair;
}
/**
 * As long as the source has given nothing, the options are an empty object and "Not sure" is still
 * offered.
 */
const Type = part(({ of, at, source, label }: Props) => (
  <DropDown of={of} at={at} options={useSource(source, of) ?? {}} label={label} none={['Not sure', 'لا أعرف']} />
));
