import { WebView as SystemWebView } from 'react-native-webview'

/** With the library's default type argument, the component accepts no props. */
export const WebView = SystemWebView<unknown>
export type WebView = SystemWebView<unknown>

/** Style for web views. Without it the app crashes on Android if their screen closes during a transition. */
export const STEADY = { opacity: 0.99, overflow: 'hidden' } as const
