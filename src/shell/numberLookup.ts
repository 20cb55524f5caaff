// `startLater` loads this module with `import()` instead of the feature itself. Screens import the feature
// statically, and the bundler puts a module that is imported in both ways into the start bundle.
import '@/features/contacts-support'
