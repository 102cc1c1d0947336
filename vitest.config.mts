import { fileURLToPath } from 'node:url'
import { defineConfig } from 'vitest/config'

process.env.TZ = 'Asia/Seoul'

const browserSideFirst = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json']

export default defineConfig({
  define: { __DEV__: 'true' },
  resolve: {
    alias: [
      { find: /^@\//, replacement: fileURLToPath(new URL('./src/', import.meta.url)) },
      { find: /^react-native$/, replacement: 'react-native-web' },
    ],
    extensions: browserSideFirst,
  },
  test: {
    // Passwords are hashed slowly on purpose, and a busy machine does it slower still.
    testTimeout: 20_000,
    projects: [
      {
        extends: true,
        test: {
          name: 'app',
          environment: 'jsdom',
          include: ['src/**/*.test.{ts,tsx}'],
          // These packages leave file endings out, which only a bundler understands.
          server: { deps: { inline: [/@react-navigation/] } },
        },
      },
      { extends: true, test: { name: 'platform', environment: 'node', include: ['server/**/*.test.ts'] } },
      { extends: true, test: { name: 'phones', environment: 'node', include: ['phones/*.test.ts'] } },
    ],
  },
})
