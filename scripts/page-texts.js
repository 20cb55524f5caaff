// Metro transformer that bundles some libraries as strings, because they run only inside the assistant's
// pages, not in the app itself.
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
