import { useEffect, useState } from 'react';
import { Text, View, type TextStyle } from 'react-native';
import { part } from '../../kit';
import { log, say, type Pair } from '../../runtime';
import type { Trace } from '../trace';

interface Properties {
  /** The document's bytes as base64 text. */
  data: string;
  size: { width: number; height: number };
  errorText: TextStyle;
  trace: Trace;
}
const unreadable: Pair = ['This document can’t be shown.', 'لا يمكن عرض هذا المستند.'];

/** Its drawer is large, and so fetched with the first document. */
export const Pdf = part(function Pdf({ data, size, errorText, trace }: Properties) {
  const [drawer, setDrawer] = useState<typeof import('./PdfPages')>();
  const [hasFailed, fail] = useState(false);
  async function loaded() {
    trace.log('The document has loaded');
    fail(false);
  }
  async function failed(reason: string) {
    log.warning(`A PDF document can't be shown: ${reason}`);
    fail(true);
  }
  useEffect(() => void import('./PdfPages').then(setDrawer, failed), []);
  return (
    <>
      <View style={size}>
        {drawer && <drawer.default data={data} pageName={say(['Page', 'صفحة'])} loaded={loaded} failed={failed} dom={{ style: size }} />}
      </View>
      {hasFailed && <Text role="alert" style={errorText}>{say(unreadable)}</Text>}
    </>
  );
});
