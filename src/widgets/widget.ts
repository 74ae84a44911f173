import { useCallback, useRef, useState } from 'react';
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import { useScreen } from '../kit/home';
import { message, session, startFlow, type Role, type Screen } from '../runtime';
import { internals, type Domain } from '../runtime/objects/types';
import { dressed } from '../theme/look';
import type { IconName } from '../theme/icons';
import type { PictureName } from '../theme/pictures';

// What all of the app's own widgets share. A screen places one and binds its properties:
//
//   <AskNuvel speechText={bind(search, 'keyword')} onClick={toAction(here => search_global_QZ_Mike(search, here))}
//     imageURL={{ value: 'mic' }} speechError={say(['Try again', 'حاول مرة أخرى'])} style={[look('voiceButton')]} />
//
// A widget writes its outputs first and then runs its action:
//
//   export const AskNuvel = part(function AskNuvel({ speechText, onClick, style }: Properties) {
//     const styles = useStyles(defaults, style);
//     const run = useAction(onClick);
//     const heard = (text: string) => { speechText?.setValue(text); run(); };

// The kinds of property. Numbers, flags, choices and texts (in one language) are plain values.

/** An attribute of an object that the screen shows. */
export interface Attribute<Value = string> {
  /** As long as the object is loading there is no value. */
  readonly status: 'available' | 'loading';
  readonly value?: Value;
  readonly displayValue: string;
  setValue(value?: Value): void;
}
export interface Expression<Value = string> {
  readonly value?: Value;
}
export interface Action {
  /** False for a person whose roles don't allow it. */
  readonly canExecute: boolean;
  execute(here: Screen): Promise<void>;
}
/** An image or an icon: one of the app by its name, or a picture at an address. */
export interface Picture {
  readonly value?: PictureName | IconName | { readonly uri: string };
}
/** The theme classes that the screen gives the placement. */
export type Style = readonly (object | undefined)[];

// How a screen binds

export function bind<T extends Domain, Key extends keyof T & string>(object: T | undefined, key: Key): Attribute<NonNullable<T[Key]>> {
  return {
    status: object ? 'available' : 'loading',
    get value() {
      return object?.[key] ?? undefined;
    },
    get displayValue() {
      return String(object?.[key] ?? '');
    },
    setValue(value) {
      if (object) object[key] = value as T[Key];
    },
    // What a trace may show of it.
    toJSON: () => (object?.[internals].schema.fields.get(key)?.secret ? '(hidden)' : object?.[key]),
  } as Attribute<NonNullable<T[Key]>>;
}

/** A flow that a widget runs. Without roles it is for everyone. */
export const toAction = (flow: (here: Screen) => unknown, ...roles: Role[]): Action => ({
  get canExecute() {
    return roles.length === 0 || roles.some(role => session.roles.includes(role));
  },
  execute: here => startFlow(() => flow(here)),
});

// What a widget does with its properties

/** Runs the action as it is bound just then, if it can be run; nothing while it still runs. The widget never waits for it. */
export function useAction(action: Action | undefined): () => void {
  const here = useScreen();
  const newest = useRef(action);
  newest.current = action;
  const isRunning = useRef(false);
  return useCallback(() => {
    if (isRunning.current || !newest.current?.canExecute) return;
    isRunning.current = true;
    void newest.current.execute(here).finally(() => (isRunning.current = false));
  }, [here]);
}

/** Shows one of the widget's message texts; the widget goes on at once. */
export function tell(text: string | undefined) {
  if (text) void message([text, text]);
}

// Styles

/** As much as a finger needs. */
export const touchable = { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' } as const;

type ElementStyle = ViewStyle & TextStyle & ImageStyle;
type Elements<Name extends string> = { readonly [Element in Name]: ElementStyle };

/** The widget's own look with that of the placement over it, element by element; a later property replaces an earlier one. */
export function flattenStyles<Name extends string>(defaults: Elements<Name>, style: Style = []): Elements<Name> {
  const maps = [defaults, ...style.filter(map => map !== undefined)] as Partial<Elements<Name>>[];
  const merged = Object.keys(defaults).map(element => [element, Object.assign({}, ...maps.map(map => map[element as Name]))]);
  return Object.fromEntries(merged);
}
/** Merges once, when the widget is created. */
export const useStyles = <Name extends string>(defaults: Elements<Name>, style?: Style) =>
  useState(() => {
    const { settings: _settings, ...own } = dressed(defaults as {});
    return flattenStyles(own as Elements<Name>, style);
  })[0];
