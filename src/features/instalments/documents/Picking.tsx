/*
 * The common page for choosing a picture or a PDF for a document. The picker comes in as
 * `children` and works on the tempbase64 of the same document; once that is filled, the preview
 * and the save step appear.
 */
import { useEffect, type ReactNode } from 'react';
import { part } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import type { Pair, Screen } from '../../../runtime';
import { QzConvertStringToDocument } from '../../../widgets/QzConvertStringToDocument';
import { bind } from '../../../widgets/widget';
import type { Attchments_2 } from './model';
import { titleOf } from './title';

interface Props {
  of: Attchments_2;
  title: Pair;
  /**
   * Chooses whether the preview gets the file as pdfData or as imageData.
   */
  isPdf?: boolean;
  /**
   * Also gets the screen, so that it can close the page after saving.
   */
  save: (document: Attchments_2, here: Screen) => unknown;
  /** What picks the file. */
  children: ReactNode;
}

/** Picks a file, shows it, and saves it. What isn't saved is forgotten with the page. */
export const Picking = part(({ of, title, isPdf, save, children }: Props) => {
  // The cleanup runs when the page goes away or gets another document, so an unsaved file doesn't
  // turn up at the next visit.
  useEffect(() => () => void (of.tempbase64 = undefined), [of]);
  const picked = bind(of, 'tempbase64');
  const next = of.tempbase64 && (
    <NextStep roles={['Administrator', 'User', 'Anonymous', 'QuoravelAdmin']} text={['save', 'حفظ']} run={here => save(of, here)} />
  );
  return (
    <Page title={title} next={next}>
      <Card title={titleOf(of)}>
        {children}
        {of.tempbase64 && (
          <QzConvertStringToDocument
            {...(isPdf ? { pdfData: picked } : { imageData: picked })}
            dataType="base64"
            containerWidth={300}
            containerHeight={300}
          />
        )}
      </Card>
    </Page>
  );
});
