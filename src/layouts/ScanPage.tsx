/*
 * Shows a code scanner under the header and, with `canType`, a hint and a button that closes the
 * screen. The scanner gets `code` as its value and `run`, wrapped by `toAction`, as its action.
 * What was read therefore reaches the caller through the attribute, while `run` is handed the
 * screen.
 */
import './look.more';
import { Button, Container, part, Text } from '../kit';
import { say, type Pair, type Screen } from '../runtime';
import { QzQrCodeScanner } from '../widgets/QzQrCodeScanner';
import { toAction, type Attribute } from '../widgets/widget';
import { HeaderLayout } from './HeaderLayout';

/**
 * Set `canType` only where the page before really has a field for the number, because the hint
 * sends people back there to type it.
 */
interface Props {
  title: Pair | string;
  /** Receives what was read. */
  code: Attribute;
  /** What happens with it. */
  run: (here: Screen) => unknown;
  /** The page before takes the number too, typed. */
  canType?: boolean;
}

/** The camera reads a code. */
export const ScanPage = part(({ title, code, run, canType }: Props) => (
  <HeaderLayout scroll="none" title={title}>
    <Container look="scanCamera">
      <QzQrCodeScanner
        qrValue={code}
        onClick={toAction(run)}
        onError={say(['Barcode Invalid', 'الباركود غير صالح'])}
        onCameraError={say(['The app has no permission to use the camera.', 'ليس لدى التطبيق إذن لاستخدام الكاميرا.'])}
      />
    </Container>
    {canType && (
      <Container look="scanHelp">
        <Text
          text={[
            'If you are unable to scan the barcode, kindly return to the previous page and enter the product barcode number.',
            'في حال تعذر تصوير الباركود لبعض المنتجات يمكنك الرجوع للصفحة السابقة وإدخال رقم الباركود في الخانة المخصصة',
          ]}
        />
        <Button look="btnSecondary" text={['Close', 'اغلاق']} run={here => here.close()} />
      </Container>
    )}
  </HeaderLayout>
));
