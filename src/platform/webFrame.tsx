import { useRef } from 'react';
import { WebView } from 'react-native-webview';

import { isAllowedNavigation } from './frameAddresses';
import { messageScript } from './messageScript';

export interface WebFrameProps {
  address: string;
  /** Names the frame to screen readers in a browser; on the phone they read the page itself. */
  title: string;
  /** The page can move within these origins and leads nowhere else. */
  origins: readonly string[];
  /** Runs in the page after each load. A browser allows that to nobody: its pages get nothing. */
  loadedScript?: string;
  onLoadStart: () => void;
  onLoadEnd: () => void;
  /** The page can't be shown, has crashed, or has left its origins. */
  onFailed: () => void;
  /** What the page tells the app; `answer` sends a text back as a message event. */
  onMessage: (text: string, answer: (text: string) => void) => void;
}

/** The program of a stranger, in a window of its own, without the app's storage. */
export function WebFrame({
  address,
  origins,
  loadedScript,
  onLoadStart,
  onLoadEnd,
  onFailed,
  onMessage,
}: WebFrameProps) {
  const view = useRef<WebView<object>>(null);
  const answer = (text: string) => view.current?.injectJavaScript(messageScript(text));
  return (
    <WebView<object>
      ref={view}
      source={{ uri: address }}
      // What this list does not know is handed to the system, unasked: a page could open other
      // apps that way. So the list lets everything through to the question below.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => isAllowedNavigation(url, origins)}
      onLoadStart={({ nativeEvent: { url, loading } }) => {
        // The question has a time limit, and forms that post are never asked about.
        if (!isAllowedNavigation(url, origins)) onFailed();
        // A step within the page reports a start too, and never an end.
        else if (loading) onLoadStart();
      }}
      onLoadEnd={onLoadEnd}
      onError={onFailed}
      onHttpError={onFailed}
      onRenderProcessGone={onFailed}
      onContentProcessDidTerminate={onFailed}
      onMessage={({ nativeEvent: { data, url } }) => {
        if (isAllowedNavigation(url, origins)) onMessage(data, answer);
      }}
      injectedJavaScript={loadedScript}
      domStorageEnabled={false}
      setSupportMultipleWindows={false}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={false}
      mixedContentMode="compatibility"
      nestedScrollEnabled
      overScrollMode="never"
      style={{ backgroundColor: '#000' }}
    />
  );
}
