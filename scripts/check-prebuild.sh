#!/usr/bin/env bash
# Generates the native projects in a temporary folder and checks their settings, without building them.
set -euo pipefail
scratch=$(mktemp -d)
trap 'rm -rf "$scratch"' EXIT
cp -r package.json app.config.ts babel.config.js metro.config.js tsconfig.json index.ts native "$scratch"
mkdir -p "$scratch/src" && cp -r src/assets "$scratch/src/"
ln -s "$PWD/node_modules" "$scratch/node_modules"
(
  cd "$scratch"
  export CI=1 EXPO_NO_GIT_STATUS=1 BUILD_NUMBER=42 UPDATE_PUBLIC_KEY=public-key
  export DEEP_LINKS_PREFIXES=https://staff.test,https://portal.test APP_ID= IDENTITY_REDIRECT_URL=
  export API_BASE_URL=https://staff.test
  npx expo prebuild --no-install >prebuild.log 2>&1 || { cat prebuild.log; exit 1; }
  npx expo-modules-autolinking resolve --platform apple --json >ios/modules.json
)
node scripts/check-native.mjs "$scratch"
