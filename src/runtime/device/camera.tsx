import { Camera, CameraView, scanFromURLAsync, type BarcodeType } from 'expo-camera';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { CodeCameraProperties } from './cameraTrouble';

const codes: BarcodeType[] = ['aztec', 'code128', 'code39', 'code93', 'datamatrix', 'ean13', 'ean8', 'itf14', 'pdf417', 'qr', 'upc_e'];

/** A phone reads codes by itself; a browser fetches what does. */
export const prepareReader = () => {};

/** Fills its box with what the back camera sees, and reads the codes in it. */
export function CodeCamera({ onCode, onTrouble }: CodeCameraProperties) {
  const [isAllowed, allow] = useState(false);
  useEffect(() => {
    let isShown = true;
    void Camera.requestCameraPermissionsAsync().then(({ granted }) => {
      if (!isShown) return;
      allow(granted);
      if (!granted) onTrouble('refused');
    });
    return () => void (isShown = false);
  }, []);
  return (
    isAllowed && (
      <CameraView
        style={StyleSheet.absoluteFill}
        facing="back"
        flash="auto"
        barcodeScannerSettings={{ barcodeTypes: codes }}
        onBarcodeScanned={({ data }) => onCode(data)}
        onMountError={() => onTrouble('missing')}
      />
    )
  );
}

/** The text of the QR code in a picture, where there is one. */
export async function codeInPicture(address: string): Promise<string | undefined> {
  const [code] = await scanFromURLAsync(address, ['qr']);
  return code?.data;
}
