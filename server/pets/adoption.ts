/*
 * Lists the pets of the shelter and takes requests to adopt them. The list is open to everybody
 * and sends English texts only, while a request needs the token that account.ts gave out for the
 * session. Requests are kept in memory per person, and the pets stay listed whatever is asked for.
 */
import { monthsSince } from '../../src/features/pets/adoption/age';
import * as model from '../../src/features/pets/adoption/model';
import { create } from '../../src/runtime/objects';
import { answers } from '../serve';
import { belongings } from '../sessions';
import { isSignedIn } from './account';
import { portrait } from './portraits';
import { bornAt, pets } from './shelter';

/** What each person has asked for: whoever asks again for the same pet has asked once. */
const requests = belongings(() => new Map<string, number>());
/**
 * Shared by everybody, so request numbers don't repeat while the process runs; a restart begins at
 * 6201 again.
 */
let next = 6201;

export const actions = answers(model, {
  Call_Pets() {
    const root = create(model.PetAdoption_Entity);
    const all = create(model.Pets_Main, { Pets_Main_PetAdoption_Entity: root });
    pets.forEach(({ id, otherId, name, breed, colour, gender, spayed, age, hasPicture }, i) =>
      create(model.Pets_Entity, {
        _id: id,
        altId: otherId,
        name: name[0],
        breed: breed.name[0],
        color: colour.name[0],
        species: breed.species,
        gender,
        spayed: spayed[0],
        birthDate: bornAt(age),
        URL: hasPicture ? portrait(breed.face, colour.fur, i) : undefined,
        IsImageAvailable: hasPicture,
        Pets_Entity_Pets_Main: all,
      }),
    );
    return root;
  },
  MF_AgeCalculation: ({ Pets_Entity: pet }) => monthsSince(pet?.birthDate),

  MF_ReqAdoption_CallAPI({ PetID = '', Pet_AltID, LoginToken }, session) {
    // Both ids must belong to the same pet. A wrong token and a wrong pet get the same answer,
    // undefined.
    if (!isSignedIn(session, LoginToken) || !pets.some(({ id, otherId }) => id === PetID && otherId === Pet_AltID)) return undefined;
    const own = requests(session);
    // The counter moves only for a new pet: a first request gets 6201, one for another pet 6202,
    // and repeating the first gives 6201 again.
    const number = own.get(PetID) ?? next++;
    own.set(PetID, number);
    return create(model.ReqAdoption_Root, { PzId: String(number) });
  },
});
