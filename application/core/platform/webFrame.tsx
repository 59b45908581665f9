import { useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { t } from '@/core/translations';

import { emptied, openPageStore, type PageStore } from './pageStore';
import type { WebFrameProps } from './webFrame.types';
import { useWebLife } from './webLife';

export { isWebAddress } from './webFrame.types';

// The operator's pages show another page to phones whose browser they don't know.
const USER_AGENT =
  'Mozilla/5.0 (iPhone; CPU iPhone OS 16_3_1 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/16.1 Mobile/15E148 Safari/604.1';

// Logs without the address, because that may contain the member's key to the page.
function warn(text: string) {
  // oxlint-disable-next-line no-console
  if (__DEV__) console.warn(text);
}

/** Shows a web page inside the app. Links that are no web pages, such as phone numbers, are opened by the phone. */
export function WebFrame({
  url,
  title,
  visitor = '',
  incognito = false,
  acceptsOtherSites = false,
  onLoaded,
  onFail,
  style,
}: WebFrameProps) {
  const { key, onEnd } = useWebLife(onFail);
  const [store, setStore] = useState<PageStore>();
  useEffect(() => {
    let isCurrent = true;
    const open = (found: PageStore) => isCurrent && setStore(found);
    openPageStore(url, visitor).then(open, () => open('private'));
    return () => {
      isCurrent = false;
    };
  }, [url, visitor]);

  if (!store) return null;
  if (store === 'foreign') return <WebView source={emptied(url)} onLoadEnd={() => setStore('own')} style={style} />;
  return (
    <WebView
      key={key}
      {...onEnd}
      source={{ uri: url }}
      accessibilityLabel={title}
      // iPhones also ask about frames inside a page. What the page has made itself, such as a prescription, belongs to
      // it.
      originWhitelist={['http://*', 'https://*', 'about:srcdoc', 'blob:http*']}
      incognito={incognito || store === 'private'}
      sharedCookiesEnabled={false}
      thirdPartyCookiesEnabled={acceptsOtherSites}
      cacheEnabled={false}
      cacheMode="LOAD_NO_CACHE"
      javaScriptEnabled
      userAgent={USER_AGENT}
      contentMode="recommended"
      allowsInlineMediaPlayback={Platform.OS === 'ios'}
      mediaPlaybackRequiresUserAction={false}
      // The end waits for the last picture. Neither system counts as far as this before something of the page shows.
      onLoadProgress={({ nativeEvent }) => nativeEvent.progress > 0.85 && onLoaded?.()}
      onLoadEnd={onLoaded}
      onError={({ nativeEvent }) => {
        warn(`WebView error: ${nativeEvent.code} ${nativeEvent.description}`);
        onFail?.();
      }}
      // Without this text the library would speak English.
      downloadingMessage={t('WEB_PAGE.DOWNLOADING')}
      lackPermissionToDownloadMessage={t('COMMON.NOT_PERMISSION_DOWNLOAD')}
      renderError={() => <View style={[StyleSheet.absoluteFill, styles.blank]} />}
      onHttpError={({ nativeEvent }) => warn(`WebView received error status code: ${nativeEvent.statusCode}`)}
      style={style}
    />
  );
}

const styles = StyleSheet.create({ blank: { backgroundColor: '#FFFFFF' } });
