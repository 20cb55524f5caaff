#!/usr/bin/env bash
# Everything that must hold, cheapest first.
set -euo pipefail
cd "$(dirname "$0")/.."
step() { printf '\n== %s (%ss)\n' "$1" "$SECONDS"; }

step 'Lint'
npx biome check .
step 'Types for web, iOS and Android'
npm run --silent types
step 'Unit and component tests'
npx jest
step 'Browser tests'
node scripts/e2e.mjs
step 'Bundles for the browser, iOS and Android'
node scripts/check-bundles.mjs
step 'Phone bundles on plain Node'
node --import tsx scripts/check-phones.mjs
step 'Native projects'
bash scripts/check-prebuild.sh
step 'Done'
