import { expect, test } from 'vitest';
import type { Reply, Request } from '../serve';
import { pages } from '.';

test('passwords that are tried at the same time count too; right ones don’t', async () => {
  const signIn = async (password: string) => {
    const answer = await pages!['/sso/*']!({
      path: '/sso/x',
      method: 'POST',
      query: new URLSearchParams(),
      form: new URLSearchParams({ name: 'tariq.mansoor', password }),
    } as Request);
    return /code=|too often|not right/.exec(String((answer as Reply).body))![0];
  };
  for (let i = 0; i < 12; i++) expect(await signIn('Tariq@1983')).toBe('code=');
  const answers = await Promise.all(Array.from({ length: 12 }, (_, i) => signIn(`Wrong@${i}`)));
  expect(answers.sort()).toEqual([...Array(10).fill('not right'), 'too often', 'too often']);
});
