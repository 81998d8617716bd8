import { CameraView } from 'expo-camera';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type ScannedCode = { type: string | number; data: string };

export type BarcodeCameraProps = {
  isOn: boolean;
  /** Without it, the camera stays on but ignores all codes. */
  onScan?: (code: ScannedCode) => void;
  /** Called if the phone can't start the camera. Its picture then stays black. */
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Drawn over the camera's picture. */
  children?: ReactNode;
};

/** Scans QR, Code 128, EAN-13 and UPC-A codes with the back camera. */
export function BarcodeCamera({ isOn, onScan, onError, style, children }: BarcodeCameraProps) {
  return (
    <View style={style}>
      {/* Android keeps the camera on until its view is removed, even behind another page. */}
      {isOn && (
        <CameraView
          barcodeScannerSettings={{ barcodeTypes: ['qr', 'code128', 'ean13', 'upc_a'] }}
          onBarcodeScanned={onScan}
          onMountError={onError}
          style={StyleSheet.absoluteFill}
        />
      )}
      {children}
    </View>
  );
}
