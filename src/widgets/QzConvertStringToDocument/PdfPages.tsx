'use dom';
import type { DOMProps } from 'expo/dom';
import { getDocument, type PDFDocumentProxy, type RenderTask } from 'pdfjs-dist/legacy/build/pdf.mjs';
// @ts-expect-error It comes without types.
import * as worker from 'pdfjs-dist/legacy/build/pdf.worker.mjs';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';

Object.assign(globalThis, { pdfjsWorker: worker }); // else it is fetched from beside a file that a bundle doesn't have

interface Properties {
  /** The document's bytes as base64 text. */
  data: string;
  /** How many times as wide as the box a page is. */
  zoom: number;
  /** What a screen reader calls a page, before its number. */
  pageName: string;
  loaded(): Promise<void>;
  failed(reason: string): Promise<void>;
  dom?: DOMProps;
}

/** The pages of a PDF document, one below the other. */
export default function PdfPages({ data, zoom, pageName, loaded, failed }: Properties) {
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
      opening.then(
        ready => ready.destroy(),
        () => {},
      );
    };
  }, [data]);
  // The line at the top stays there, and the middle of the page in the middle.
  const box = useRef<HTMLDivElement>(null);
  const before = useRef(zoom);
  useLayoutEffect(() => {
    const { clientWidth, scrollLeft, scrollTop } = box.current!;
    const growth = zoom / before.current;
    before.current = zoom;
    box.current!.scrollTo((scrollLeft + clientWidth / 2) * growth - clientWidth / 2, scrollTop * growth);
  }, [zoom]);
  return (
    <div ref={box} tabIndex={0} style={{ height: '100%', overflow: 'auto', opacity: document ? 1 : 0, transition: 'opacity 250ms' }}>
      {document &&
        Array.from({ length: document.numPages }, (_, i) => (
          <Page key={`${document.fingerprints[0]} ${i}`} of={document} number={i + 1} zoom={zoom} name={`${pageName} ${i + 1}`} />
        ))}
    </div>
  );
}
const open = async (data: string) =>
  getDocument({ data: Uint8Array.from(atob(data), letter => letter.charCodeAt(0)), verbosity: 0 }).promise;

/** Drawn when the person comes near it: a long document would fill an old phone's memory. */
function Page({ of: document, number, zoom, name }: { of: PDFDocumentProxy; number: number; zoom: number; name: string }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  useEffect(() => {
    let drawing: RenderTask | undefined;
    let isWanted = true;
    async function draw(canvas: HTMLCanvasElement) {
      const page = await document.getPage(number);
      if (!isWanted) return;
      const { width, height } = page.getViewport({ scale: 1 });
      canvas.style.aspectRatio = `${width / height}`;
      const viewport = page.getViewport({ scale: Math.min(canvas.clientWidth * devicePixelRatio, widest) / width });
      Object.assign(canvas, { width: viewport.width, height: viewport.height });
      drawing = page.render({ canvas, viewport });
      await drawing.promise.catch(() => {}); // another size was wanted meanwhile
    }
    const watch = new IntersectionObserver(
      ([entry]) => {
        if (!entry?.isIntersecting) return;
        watch.disconnect();
        void draw(canvas.current!);
      },
      { rootMargin: '100%' },
    );
    watch.observe(canvas.current!);
    return () => {
      isWanted = false;
      watch.disconnect();
      drawing?.cancel();
    };
  }, [document, number, zoom]);
  return (
    <canvas
      ref={canvas}
      role="img"
      aria-label={name}
      style={{ display: 'block', width: `${zoom * 100}%`, aspectRatio: '0.7', marginBottom: 8, backgroundColor: 'white' }}
    />
  );
}
/** In pixels: sharp enough to read, and small enough for an old phone. */
const widest = 2400;
