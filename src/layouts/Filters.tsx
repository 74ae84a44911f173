import './look.more';
import type { ReactNode } from 'react';
import { Button, Container, GroupBox, part } from '../kit';

interface Props {
  /** Whether it is unfolded, and the flow that folds it and unfolds it, where an object keeps that. */
  open?: boolean;
  fold?: () => unknown;
  /** Makes all choices undone. */
  reset?: () => unknown;
  /** Chips, fields and a `Slider` for a range. */
  children: ReactNode;
}

/** What narrows a list down: a card above it that folds away. */
export const Filters = part(({ open, fold, reset, children }: Props) => (
  <GroupBox look="cardFold" icon="funnel" title={['Filter', 'تصفية نتائج البحث']} open={open} fold={fold}>
    <Container look="filtersInside">
      {children}
      {reset && <Button look="btnText" text={['Clear the filter', 'إلغاء التصفية']} run={reset} />}
    </Container>
  </GroupBox>
));
