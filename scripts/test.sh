#!/usr/bin/env bash
# Runs all checks, the fastest first.
set -euo pipefail
cd "$(dirname "$0")/.."
step() { printf '\n== %s (%ss)\n' "$1" "$SECONDS"; }

# The browser tests come last. Without a browser, say so now.
node -e "import { findChromium } from './scripts/find-chromium.mjs'; findChromium()"
step 'Lint'
npx biome check .
step 'Types for web, iOS and Android'
npm run --silent types
step 'Unit and component tests'
npx jest
step 'Bundles for the browser, iOS and Android'
node scripts/check-bundles.mjs
step 'Phone bundles on plain Node'
node --import tsx scripts/check-phones.mjs
step 'Native projects'
bash scripts/check-prebuild.sh
# Last, so that the run ends with the names of the tests that needed a second try.
step 'Browser tests'
node scripts/e2e.mjs
step 'Done'
