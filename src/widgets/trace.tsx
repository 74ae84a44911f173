import { observable, runInAction } from 'mobx';
import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { part, Text } from '../kit/home';
import { log } from '../runtime';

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
