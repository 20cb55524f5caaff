// Browser tests: `npm run test:e2e [-- file or -g title]`.
import { spawnSync } from 'node:child_process'
import { buildWeb } from './build-web.mjs'
import { findChromium } from './find-chromium.mjs'

const result = spawnSync('npx', ['playwright', 'test', ...process.argv.slice(2)], {
  stdio: 'inherit',
  env: {
    ...process.env,
    CHROMIUM: findChromium(),
    WEB_ROOT: process.env.WEB_ROOT || buildWeb('dist/web-test', { EXPO_PUBLIC_CATALOGUE: '1' }),
  },
})
process.exit(result.status ?? 1)
