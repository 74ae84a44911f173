/*
 * Plays the phone's part in signing in: a helper posts the form to the page's handler, and the
 * code in the answering page goes to the sign-in action. The tests check when tries are counted,
 * on which device a code works and how digits are read.
 */
import { expect, test } from 'vitest';
import { addAccount } from '../people';
import type { Reply, Request } from '../serve';
import { beginSession, pageKey } from '../sessions';
import { actions, pages } from '.';

async function typeInto(page: string, name: string, password: string) {
  const answer = await pages!['/sso/*']!({
    path: `/sso/${page}`,
    method: 'POST',
    query: new URLSearchParams(),
    form: new URLSearchParams({ name, password }),
  } as Request);
  // A page that holds neither a code nor a refusal makes this throw, so the test fails here.
  return /code=[\w-]+|too often|not right/.exec(String((answer as Reply).body))![0];
}

test('passwords that are tried at the same time count too; right ones don’t', async () => {
  const signIn = (password: string) => typeInto('x', 'tariq.mansoor', password);
  for (let i = 0; i < 12; i++) expect(await signIn('Tariq@1983')).toContain('code=');
  // All twelve start before one is awaited. Had the page counted only after checking the password,
  // none would read “too often”. The right ones before them leave the count at nothing, so ten get
  // through.
  const answers = await Promise.all(Array.from({ length: 12 }, (_, i) => signIn(`Wrong@${i}`)));
  expect(answers.sort()).toEqual([...Array(10).fill('not right'), 'too often', 'too often']);
});

test('strangers’ wrong passwords keep nobody out on the phone on which they have signed in before', async () => {
  const comes = async (device: string) => {
    const [, Code] = (await typeInto(pageKey(device), 'priya.nair', 'Priya@1985')).split('=');
    return actions!['GluuAuth.MF_SignInByCode']!({ Code }, beginSession(device));
  };
  await comes('her own');
  // Each stranger has a page key of their own, so it is the tries for the name that run out.
  for (let i = 0; i < 10; i++) await typeInto(`a stranger’s ${i}`, 'priya.nair', 'Wrong@1');
  expect([await comes('her own'), await comes('another')]).toEqual(['priya.nair', undefined]);
});

test('a name and a password with Arabic digits are those that the app has registered', async () => {
  addAccount({ identity: { UserId: 'reem.2026' }, personal: {}, address: {} }, 'Reem@2026');
  expect(await typeInto('reem’s phone', 'reem.٢٠٢٦', 'Reem@٢٠٢٦')).toContain('code=');
});
