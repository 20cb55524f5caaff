export { SignInPage } from './signInView'
