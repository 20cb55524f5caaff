export { SignInPage } from './signInWindow'
