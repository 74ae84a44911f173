import { observable, runInAction } from 'mobx';
import type { Domain } from '../objects/types';
import { restart } from '../screens/stack';
import { setLanguage } from '../spokenLanguage';

export type Role = 'Administrator' | 'User' | 'Anonymous' | 'QuoravelAdmin';

/** What the server tells of a session, and the device keeps. */
export interface About {
  roles: Role[];
  /** The locale code of the user's own language. */
  languageCode?: string;
  settings: Record<string, string>;
}

/** Who uses the app just now. Every sign-in and sign-out begins a new session on the home screen. */
export const session = observable(
  {
    no: 0,
    user: undefined as Domain | undefined,
    roles: [] as Role[],
    languageCode: undefined as string | undefined,
    settings: {} as Record<string, string>,
    /** Settings that are never kept on the device: they come with each start. */
    secrets: {} as Record<string, string>,
  },
  {},
  { deep: false },
);

/** A named setting of the server; a setting that it doesn't have is empty. */
export const setting = (name: string) => session.settings[name] ?? session.secrets[name] ?? '';

export const show = (user: Domain | undefined, { roles, languageCode, settings }: About) =>
  runInAction(() => void Object.assign(session, { user, roles, languageCode, settings }));

/** The language is settled when a session begins. */
export const beginAnew = () =>
  runInAction(() => {
    session.no++;
    setLanguage(session.languageCode);
    restart();
  });
