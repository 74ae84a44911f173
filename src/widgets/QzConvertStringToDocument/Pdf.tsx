import { useEffect, useState } from 'react';
import { Text, type TextStyle, type ViewStyle } from 'react-native';
import { part } from '../../kit';
import { log, say, type Pair } from '../../runtime';
import type { Trace } from '../trace';
import { Magnifier } from './Magnifier';

interface Properties {
  /** The document's bytes as base64 text. */
  data: string;
  style: ViewStyle;
  errorText: TextStyle;
  trace: Trace;
}
const unreadable: Pair = ['This document can’t be shown.', 'لا يمكن عرض هذا المستند.'];

/** Its drawer is large, and so fetched with the first document. */
export const Pdf = part(function Pdf({ data, style, errorText, trace }: Properties) {
  const [drawer, setDrawer] = useState<typeof import('./PdfPages')>();
  const [state, become] = useState<'loading' | 'shown' | 'failed'>('loading');
  async function loaded() {
    trace.log('The document has loaded');
    become('shown');
  }
  async function failed(reason: string) {
    log.warning(`A PDF document can't be shown: ${reason}`);
    become('failed');
  }
  useEffect(() => void import('./PdfPages').then(setDrawer, failed), []);
  return (
    <>
      <Magnifier isReady={state === 'shown'} style={style}>
        {zoom =>
          drawer && (
            <drawer.default
              data={data}
              zoom={zoom}
              pageName={say(['Page', 'صفحة'])}
              loaded={loaded}
              failed={failed}
              dom={{ style: { flex: 1 } }}
            />
          )
        }
      </Magnifier>
      {state === 'failed' && (
        <Text role="alert" style={errorText}>
          {say(unreadable)}
        </Text>
      )}
    </>
  );
});
