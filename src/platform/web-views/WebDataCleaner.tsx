import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { isAndroid } from '../os';
import { LastingWebView } from './LastingWebView';

export interface WebDataCleanerProps {
  origins: readonly string[];
  onCleaned: () => void;
}

const PAGE = `<!DOCTYPE html><script>
  const deleteDatabase = ({ name }) => new Promise((done) => {
    const deletion = indexedDB.deleteDatabase(name);
    deletion.onsuccess = deletion.onerror = deletion.onblocked = done;
  });
  async function clean() {
    for (const cookie of document.cookie.split(';')) {
      document.cookie = cookie.split('=')[0] + '=; max-age=0; path=/';
    }
    localStorage.clear();
    await Promise.all((await indexedDB.databases()).map(deleteDatabase));
  }
  clean().finally(() => ReactNativeWebView.postMessage('cleaned'));
</script>`;

/**
 * Deletes what pages of these origins have stored on the phone. Only a page of the same origin can
 * do that, so an empty one is opened for each of them.
 */
export function WebDataCleaner({ origins, onCleaned }: WebDataCleanerProps) {
  const [index, setIndex] = useState(0);
  return (
    <LastingWebView
      // On Android, this deletes all cookies, also those that scripts can't see. On iOS, it would give
      // the page its own storage instead, so that there would be nothing to delete.
      incognito={isAndroid()}
      key={index}
      onMessage={() => (index + 1 < origins.length ? setIndex(index + 1) : onCleaned())}
      source={{ html: PAGE, baseUrl: origins[index] }}
      style={styles.hidden}
    />
  );
}

const styles = StyleSheet.create({ hidden: { opacity: 0 } });
