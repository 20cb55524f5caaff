import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebView } from '@/platform/steadyWebView'
import type { SignInPage as SignInPageType } from './types'

export const SignInPage: SignInPageType = ({ url, mayLoad, renderLoading }) => {
  const [hasLoaded, setHasLoaded] = useState(false)
  return (
    <View style={styles.fill}>
      <WebView
        source={{ uri: url }}
        originWhitelist={['*']}
        sharedCookiesEnabled
        thirdPartyCookiesEnabled
        // A page that opens a new window loads it in this view. Otherwise Android would show neither of them.
        setSupportMultipleWindows={false}
        webviewDebuggingEnabled={false}
        onShouldStartLoadWithRequest={(request) => mayLoad(request.url)}
        onLoadEnd={() => setHasLoaded(true)}
      />
      {hasLoaded ? null : <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>}
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
