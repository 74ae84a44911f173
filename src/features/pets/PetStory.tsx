/*
 * Draws a pet as a story with its picture, name, breed, and a line of gender and age. What a press
 * does is left to the caller through run, and PetPicture is shared with the details page.
 */
import './look';
import { Image, part } from '../../kit';
import { PagePicture } from '../../kit/PagePicture';
import { Story } from '../../layouts/Story';
import { say, type Screen } from '../../runtime';
import { ageInWords, monthsSince } from './adoption/age';
import type { Pets_Entity } from './adoption/model';
import { textOf } from './translation';

interface Props {
  of: Pets_Entity;
  run: (here: Screen) => unknown;
}

/** A pet to get to know. */
export const PetStory = part(({ of: pet, run }: Props) => {
  const months = monthsSince(pet.birthDate);
  // Missing parts are dropped before joining, so no comma is left over: 'Male' and 28 months give
  // 'Male, 2 years 4 months', and without a readable birth date just 'Male'.
  const about = [textOf(pet, 'gender'), months !== undefined && say(ageInWords(months))].filter(Boolean).join(say([', ', '، ']));
  return <Story picture={<PetPicture of={pet} />} title={textOf(pet, 'name') ?? ''} line={textOf(pet, 'breed')} text={about} run={run} />;
});

/**
 * The flag and the text must both be there, otherwise the stock picture is shown.
 */
export const PetPicture = part(({ of: pet }: { of: Pets_Entity }) =>
  pet.IsImageAvailable && pet.URL ? <PagePicture html={pet.URL} look="petPicture" /> : <Image name="No_pet_picture" look="storyPhoto" />,
);
