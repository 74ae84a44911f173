'use dom';
import type { DOMProps } from 'expo/dom';
import { getDocument, type PDFDocumentProxy } from 'pdfjs-dist/legacy/build/pdf.mjs';
// @ts-expect-error It comes without types.
import * as worker from 'pdfjs-dist/legacy/build/pdf.worker.mjs';
import { useEffect, useRef, useState } from 'react';

Object.assign(globalThis, { pdfjsWorker: worker }); // else it is fetched from beside a file that a bundle doesn't have

interface Properties {
  /** The document's bytes as base64 text. */
  data: string;
  /** What a screen reader calls a page, before its number. */
  pageName: string;
  loaded(): Promise<void>;
  failed(reason: string): Promise<void>;
  dom?: DOMProps;
}

/** The pages of a PDF document, one below the other. */
export default function PdfPages({ data, pageName, loaded, failed }: Properties) {
  const [document, show] = useState<PDFDocumentProxy>();
  useEffect(() => {
    let isWanted = true;
    const opening = open(data);
    opening.then(
      ready => {
        if (!isWanted) return;
        show(ready);
        void loaded();
      },
      (error: Error) => isWanted && void failed(error.message),
    );
    return () => {
      isWanted = false;
      opening.then(ready => ready.destroy(), () => {});
    };
  }, [data]);
  return (
    <div tabIndex={0} style={{ height: '100%', overflowY: 'auto', opacity: document ? 1 : 0, transition: 'opacity 250ms' }}>
      {document && Array.from({ length: document.numPages }, (_, i) => <Page key={`${document.fingerprints[0]} ${i}`} of={document} number={i + 1} name={`${pageName} ${i + 1}`} />)}
    </div>
  );
}
const open = async (data: string) => getDocument({ data: Uint8Array.from(atob(data), letter => letter.charCodeAt(0)), verbosity: 0 }).promise;

/** Drawn when the person comes near it: a long document would fill an old phone's memory. */
function Page({ of: document, number, name }: { of: PDFDocumentProxy; number: number; name: string }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  useEffect(() => {
    const watch = new IntersectionObserver(
      ([entry]) => {
        if (!entry?.isIntersecting) return;
        watch.disconnect();
        void draw(canvas.current!, document, number);
      },
      { rootMargin: '100%' },
    );
    watch.observe(canvas.current!);
    return () => watch.disconnect();
  }, [document, number]);
  return <canvas ref={canvas} role="img" aria-label={name} style={{ display: 'block', width: '100%', aspectRatio: '0.7', marginBottom: 8, backgroundColor: 'white' }} />;
}
async function draw(canvas: HTMLCanvasElement, document: PDFDocumentProxy, number: number) {
  const page = await document.getPage(number);
  const { width, height } = page.getViewport({ scale: 1 });
  canvas.style.aspectRatio = `${width / height}`;
  const scale = (canvas.clientWidth * devicePixelRatio) / width;
  const viewport = page.getViewport({ scale });
  Object.assign(canvas, { width: viewport.width, height: viewport.height });
  await page.render({ canvas, viewport }).promise;
}
