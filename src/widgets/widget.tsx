import { observable, runInAction } from 'mobx';
import { useCallback, useRef, useState } from 'react';
import { View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';
import { part, Text, useHere } from '../kit';
import { log, message, session, start, type Role, type Screen } from '../runtime';
import { inside, type Domain } from '../runtime/objects/types';
import type { IconName } from '../theme/icons';
import type { PictureName } from '../theme/pictures';
import { dressed } from '../theme/look';

// What all of the app's own widgets share. A screen places one and binds its properties:
//
//   <AskNuvel speechText={bind(search, 'keyword')} onClick={act(here => search_global_QZ_Mike(search, here))}
//     imageURL={{ value: 'mic' }} speechError={say(['Try again', 'حاول مرة أخرى'])} style={[look('voiceButton')]} />
//
// A widget writes its outputs first and then runs its action:
//
//   export const AskNuvel = widget(function AskNuvel({ speechText, onClick, style }: Properties) {
//     const styles = useStyles(defaults, style);
//     const run = useAction(onClick);
//     const heard = (text: string) => { speechText?.setValue(text); run(); };

/** Every widget is wrapped in this: it is drawn again when an attribute that it reads changes. */
export const widget = part;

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
    toJSON: () => (object?.[inside].schema.fields.get(key)?.secret ? hidden : object?.[key]),
  } as Attribute<NonNullable<T[Key]>>;
}

/** A flow that a widget runs. Without roles it is for everyone. */
export const act = (flow: (here: Screen) => unknown, ...roles: Role[]): Action => ({
  get canExecute() {
    return roles.length === 0 || roles.some(role => session.roles.includes(role));
  },
  execute: here => start(() => flow(here)),
});

// What a widget does with its properties

/** Runs the action as it is bound just then, if it can be run; nothing while it still runs. The widget never waits for it. */
export function useAction(action: Action | undefined): () => void {
  const here = useHere();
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

// Debug trace

/** What happened last in a placement, for its developers. Every placement in the app has it switched off. */
export class Trace {
  private readonly latest = observable.box('No Record');
  constructor(
    readonly name: string,
    readonly isOn: boolean,
  ) {}
  get text() {
    return this.latest.get();
  }
  /** Takes an error, an event, an answer or a text. */
  note(what: unknown) {
    this.log(what);
    if (this.isOn) runInAction(() => this.latest.set(legible(what)));
  }
  /** Tells the log alone. */
  log(what: unknown) {
    if (this.isOn) log.warning(`${this.name}: ${legible(what)}`);
  }
}
export function useTrace(name: string, properties: { debugMode?: boolean }): Trace {
  return useState(() => {
    const trace = new Trace(name, properties.debugMode === true);
    trace.log(properties);
    return trace;
  })[0];
}
/** Stands under the widget's content; a widget may add a line of its own. */
export const TraceBox = part(function TraceBox({ of, style, line }: { of: Trace; style?: ViewStyle; line?: string }) {
  if (!of.isOn) return null;
  return (
    <View style={style}>
      <Text text="Debug Trace:" />
      <Text text={of.text} />
      {line !== undefined && <Text text={line} />}
    </View>
  );
});

const hidden = '(hidden)';
const secretName = /key$|token|secret|password|authorization/i;
const secretInAddress = /([?&][^=&]*(?:key|token|secret|password)=)[^&"\s]*/gi;
const longest = 500;

/** A trace shows no keys and no tokens, and of a file's contents the length only. */
export function legible(what: unknown): string {
  const part = (name: string, value: unknown) => {
    if (value && secretName.test(name)) return hidden;
    if (value instanceof Error) return { ...value, message: value.message };
    if (typeof value === 'string' && value.length > longest) return `(${value.length} characters)`;
    return value;
  };
  try {
    const text = typeof what === 'string' ? (part('', what) as string) : JSON.stringify(what, part);
    return String(text).replace(secretInAddress, `$1${hidden}`);
  } catch {
    return String(what); // an event that holds itself
  }
}
