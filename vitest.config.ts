import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  define: { __DEV__: 'true', 'process.env.EXPO_OS': '"web"' },
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: 'react-native-web' },
      // The full package starts fast refresh on import; modules only need its core.
      { find: /^expo$/, replacement: 'expo-modules-core' },
      { find: '@', replacement: fileURLToPath(new URL('src', import.meta.url)) },
    ],
    mainFields: ['module', 'main'],
    extensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'],
  },
  test: {
    environment: 'happy-dom',
    include: ['src/**/*.test.{ts,tsx}', 'sandbox/**/*.test.ts'],
    setupFiles: ['./src/testing/setup.ts'],
    testTimeout: 20_000,
    hookTimeout: 20_000,
    // Tests of failures make the app report them.
    silent: 'passed-only',
    // The next run begins three times as fast.
    experimental: { fsModuleCache: true },
    server: {
      deps: { inline: [/react-native/, /expo/, /@react-navigation/, /redux-persist/] },
    },
  },
});
