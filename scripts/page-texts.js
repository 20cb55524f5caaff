// A step of the bundler: scripts that run inside the assistant's pages, and never in the app, are bundled as texts.
const expo = require('@expo/metro-config/babel-transformer')

const SCRIPTS =
  /node_modules\/(react(-dom|-is)?-18\/umd|recharts-3\/umd|@babel\/standalone|@tailwindcss\/browser\/dist|html-to-image\/dist)\//

module.exports = {
  ...expo,
  transform: (file) =>
    expo.transform(
      SCRIPTS.test(file.filename.replaceAll('\\', '/'))
        ? { ...file, src: `module.exports = ${JSON.stringify(file.src)}` }
        : file,
    ),
}
