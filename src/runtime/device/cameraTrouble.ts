import type { Pair } from '../language';

/** Why the camera is of no use just now, as the person hears it. */
export const cameraTroubles = {
  refused: ['The app has no permission to use the camera.', 'ليس لدى التطبيق إذن لاستخدام الكاميرا.'],
  missing: ['This device has no camera that the app can use.', 'لا توجد في هذا الجهاز كاميرا يمكن للتطبيق استخدامها.'],
  blind: [
    'Codes can’t be read at the moment. Please check your connection and try again.',
    'لا يمكن قراءة الرموز حاليًا. يرجى التحقق من الاتصال والمحاولة مرة أخرى.',
  ],
} satisfies Record<string, Pair>;

export type CameraTrouble = keyof typeof cameraTroubles;

export class CameraError extends Error {
  constructor(readonly trouble: CameraTrouble) {
    super(cameraTroubles[trouble][0]);
  }
}

export interface CodeCameraProperties {
  /** Hears a code for as long as the camera sees it, several times a second. */
  onCode(text: string): void;
  onTrouble(trouble: CameraTrouble): void;
}
