import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import type { BarcodeCameraProps } from './BarcodeCamera';

export type { BarcodeCameraProps, ScannedCode } from './BarcodeCamera';

/** The type that a scanner would report for a typed code. Web addresses count as QR codes. */
function typeOf(code: string): string {
  if (/^https?:/.test(code)) return 'qr';
  if (/^\d{12}$/.test(code)) return 'upc_a';
  return /^\d{13}$/.test(code) ? 'ean13' : 'code128';
}

/** Has a text field for typing a code, in place of a camera. */
export function BarcodeCamera({ isOn, onScan, style, children }: BarcodeCameraProps) {
  const [code, setCode] = useState('');
  const scan = () => {
    const data = code.trim();
    if (data && isOn) onScan?.({ type: typeOf(data), data });
  };
  return (
    <View style={[styles.camera, style]}>
      {children}
      <View style={styles.entry}>
        <TextInput
          accessibilityLabel="Code in front of the camera"
          onChangeText={setCode}
          onSubmitEditing={scan}
          placeholder="Type a code"
          style={styles.input}
          value={code}
        />
        <Pressable accessibilityRole="button" onPress={scan} style={styles.button}>
          <Text>Scan</Text>
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  camera: { backgroundColor: '#222' },
  entry: {
    // Callers draw nothing in this part of the picture.
    position: 'absolute',
    bottom: '50%',
    left: 0,
    right: 0,
    marginBottom: 88,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 8,
    padding: 24,
  },
  input: { flex: 1, maxWidth: 240, height: 44, paddingHorizontal: 12, backgroundColor: '#fff' },
  button: { height: 44, paddingHorizontal: 16, justifyContent: 'center', backgroundColor: '#fff' },
});
