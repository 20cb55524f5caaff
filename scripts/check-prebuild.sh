#!/usr/bin/env bash
# Generates the native projects in a scratch folder: the cheapest guard for phones without a phone.
set -euo pipefail
scratch=$(mktemp -d)
trap 'rm -rf "$scratch"' EXIT
cp -r package.json app.config.ts babel.config.js metro.config.js tsconfig.json index.ts native "$scratch"
mkdir -p "$scratch/src" && cp -r src/assets "$scratch/src/"
ln -s "$PWD/node_modules" "$scratch/node_modules"
cd "$scratch"
CI=1 EXPO_NO_GIT_STATUS=1 npx expo prebuild --no-install >prebuild.log 2>&1 || { cat prebuild.log; exit 1; }
test -f android/app/build.gradle && test -d ios
echo 'Android and iOS projects: generated'
