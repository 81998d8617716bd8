/*
 * Reads the key-value store once when the list mounts and draws each entry as a selectable key
 * with its value below. The keys are fetched first, one of them is filtered out, and the others
 * are read in a single call, so the list stays empty until both reads are done.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { logNonFatal } from '@/core/reports/crashLogger';
import { KeyValueStore } from '@/platform/keyValueStore';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/** The persisted store. It is too long to show. */
const LEFT_OUT = 'persist:root';

async function readEntries(): Promise<[string, string | null][]> {
  const keys = await KeyValueStore.getAllKeys();
  // The key is dropped before the values are read, so its long value isn't loaded here at all.
  return Object.entries(await KeyValueStore.getItems(keys.filter((key) => key !== LEFT_OUT)));
}

/** The data in AsyncStorage at the time when the screen was opened. */
export function AsyncStorageList() {
  const [entries, setEntries] = useState<[string, string | null][]>([]);
  useEffect(() => {
    // A failed read is logged and leaves the list empty.
    readEntries().then(setEntries).catch(logNonFatal);
  }, []);
  return (
    <View style={styles.list}>
      {entries.map(([key, value]) => (
        <View key={key} style={styles.entry}>
          <Text selectable style={styles.key}>
            {key}
          </Text>
          <Text selectable style={styles.value}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginHorizontal: Spacing.GUTTER_TEXT },
  entry: { marginBottom: Spacing.X2 },
  key: { ...BodyTextStyles.large, fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  value: { ...BodyTextStyles.small, fontFamily: 'monospace' },
});
