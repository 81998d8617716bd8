import AsyncStorage from '@react-native-async-storage/async-storage';

/** Stores texts until the app is uninstalled. In a browser, this is the local storage. */
export const KeyValueStore = {
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  getAllKeys: (): Promise<readonly string[]> => AsyncStorage.getAllKeys(),
  clear: (): Promise<void> => AsyncStorage.clear(),
  getItems: async (keys: readonly string[]): Promise<Record<string, string | null>> =>
    Object.fromEntries(await AsyncStorage.multiGet(keys)),
  setItems: (values: Record<string, string>): Promise<void> =>
    AsyncStorage.multiSet(Object.entries(values)),
};
