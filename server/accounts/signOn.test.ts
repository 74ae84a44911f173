import { expect, test } from 'vitest';
import type { Reply, Request } from '../serve';
import { pages } from '.';

async function signIn(password: string, phone = 'x', name = 'tariq.mansoor') {
  const answer = await pages!['/sso/*']!({
    path: `/sso/${phone}`,
    method: 'POST',
    query: new URLSearchParams(),
    form: new URLSearchParams({ name, password }),
  } as Request);
  return /code=|too often|not right/.exec(String((answer as Reply).body))![0];
}

test('passwords that are tried at the same time count too; right ones don’t', async () => {
  for (let i = 0; i < 12; i++) expect(await signIn('Tariq@1983')).toBe('code=');
  const answers = await Promise.all(Array.from({ length: 12 }, (_, i) => signIn(`Wrong@${i}`)));
  expect(answers.sort()).toEqual([...Array(10).fill('not right'), 'too often', 'too often']);
});

test('strangers’ wrong passwords keep nobody out on the phone on which they have signed in before', async () => {
  const come = (phone: string) => signIn('Priya@1985', phone, 'priya.nair');
  await come('her own');
  for (let i = 0; i < 10; i++) await signIn('Wrong@1', `a stranger’s ${i}`, 'priya.nair');
  expect([await come('her own'), await come('another')]).toEqual(['code=', 'too often']);
});
