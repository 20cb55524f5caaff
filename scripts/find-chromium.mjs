import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']
const ON_MACS = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome' // not on PATH there

const findInstalled = () => {
  for (const folder of (process.env.PATH ?? '').split(':')) {
    for (const name of NAMES) if (existsSync(`${folder}/${name}`)) return `${folder}/${name}`
  }
  if (existsSync(ON_MACS)) return ON_MACS
}

/**
 * Returns the path of the browser that the setting CHROMIUM names, else of an installed one. As root on Debian,
 * installs Chromium if there is none.
 */
export function findChromium() {
  const found = process.env.CHROMIUM || findInstalled() // an empty CHROMIUM counts as not set
  if (found) return found
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium …')
    execFileSync('sh', ['-c', 'apt-get update -qq && apt-get install -y -qq chromium'], {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    })
    const installed = findInstalled()
    if (installed) return installed
  }
  console.error('The browser tests need Chromium: install it, or name it in the setting CHROMIUM.')
  process.exit(1)
}
