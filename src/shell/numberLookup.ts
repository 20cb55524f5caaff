// A separate module for the `import()` in `startLater`. The feature itself is also imported statically by
// screens, and a module that is imported in both ways becomes part of the start.
import '@/features/contacts-support'
