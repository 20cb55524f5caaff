/**
 * Inserts text into a generated file once. Fails the build if the template has changed, so that no change is lost
 * silently.
 */
function change(contents, [find, replacement]) {
  if (contents.includes(replacement)) return contents
  if (!contents.includes(find)) throw new Error(`The native project has no "${find}" any more`)
  return contents.replace(find, () => replacement)
}

/** Returns a plugin that replaces texts in the file that `modify` opens, such as `withMainActivity`. */
module.exports =
  (modify, ...changes) =>
  (config) =>
    modify(config, (project) => {
      project.modResults.contents = changes.reduce(change, project.modResults.contents)
      return project
    })
