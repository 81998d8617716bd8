import { CameraView } from 'expo-camera';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type ScannedCode = { type: string | number; data: string };

export type BarcodeCameraProps = {
  /** Without it the camera looks on and reports nothing. */
  onScan?: (code: ScannedCode) => void;
  style?: StyleProp<ViewStyle>;
  /** Drawn over the camera's picture. */
  children?: ReactNode;
};

/** The back camera, reading QR, Code 128, EAN-13 and UPC-A. */
export function BarcodeCamera({ onScan, style, children }: BarcodeCameraProps) {
  return (
    <View style={style}>
      <CameraView
        barcodeScannerSettings={{ barcodeTypes: ['qr', 'code128', 'ean13', 'upc_a'] }}
        onBarcodeScanned={onScan}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </View>
  );
}
