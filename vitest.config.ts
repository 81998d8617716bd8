import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vitest/config';

const EXTENSIONS = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'];

/** Each test file loads these packages again. That is several times faster if each is one file. */
const BUNDLED = [
  '@react-navigation/bottom-tabs',
  '@react-navigation/drawer',
  '@react-navigation/elements',
  '@react-navigation/native',
  '@react-navigation/stack',
  '@reduxjs/toolkit',
  '@testing-library/react',
  'dayjs',
  'react-hook-form',
  'react-native-gesture-handler',
  'react-native-safe-area-context',
  'react-native-svg',
  'react-native-web',
  'react-redux',
];

export default defineConfig({
  // As in the builds. The React Compiler changes when components render again.
  plugins: [react({ babel: { plugins: ['babel-plugin-react-compiler'] } })],
  define: { __DEV__: 'true', 'process.env.EXPO_OS': '"web"' },
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: 'react-native-web' },
      // The full package starts fast refresh when it is imported. Our modules only need its core.
      { find: /^expo$/, replacement: 'expo-modules-core' },
      { find: '@', replacement: fileURLToPath(new URL('src', import.meta.url)) },
    ],
    mainFields: ['module', 'main'],
    extensions: EXTENSIONS,
  },
  test: {
    environment: 'happy-dom',
    // Since version 25, Node.js has a localStorage of its own. It would hide the one of happy-dom.
    execArgv: 'localStorage' in globalThis ? ['--no-webstorage'] : [],
    include: ['src/**/*.test.{ts,tsx}', 'sandbox/**/*.test.ts'],
    setupFiles: ['./src/testing/setup.ts'],
    // Long enough for a slow and busy machine. Only tests that hang reach these timeouts.
    testTimeout: 120_000,
    hookTimeout: 120_000,
    expect: { poll: { timeout: 60_000 } },
    // Tests of failures make the app log errors.
    silent: 'passed-only',
    // Makes the next run start three times as fast.
    experimental: { fsModuleCache: true },
    deps: {
      optimizer: {
        client: {
          enabled: true,
          include: BUNDLED,
          esbuildOptions: {
            alias: { expo: 'expo-modules-core', 'react-native': 'react-native-web' },
            loader: { '.js': 'jsx', '.png': 'dataurl' },
            plugins: [
              {
                name: 'pictures',
                setup: ({ onResolve }) =>
                  onResolve({ filter: /\.png$/ }, ({ path, resolveDir }) => ({
                    path: join(resolveDir, path),
                  })),
              },
            ],
            resolveExtensions: EXTENSIONS,
          },
        },
      },
    },
    server: {
      deps: {
        inline: [/node_modules\/(?!\.vite).*(react-native|expo|@react-navigation|redux-persist)/],
      },
    },
  },
});
