// `startLater` loads this module with `import()` instead of the feature itself. Screens import the feature
// statically, and the bundler puts a module that is imported in both ways into the start bundle.
import { ContactApi } from '@/features/contacts-support'
import { registerApis } from '@/foundation/registries/apiRegistry'

// Not only an import, which on phones would not run the module of `ContactApi`.
registerApis({ ContactApi })
