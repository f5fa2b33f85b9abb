import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewProps {
  /** One of the two. */
  url?: string;
  html?: string;
  /** Nothing that the page stores outlives the view. */
  isPrivate?: boolean;
  /** Shrinks a wide page to the width of the view. */
  fitsPage?: boolean;
  /** A viewport setting that every loaded page gets, such as one against zooming. */
  viewport?: string;
  onLoading?: (isLoading: boolean) => void;
  /** The page answered with an HTTP error, or without a status was not reached at all. */
  onFail?: (status?: number) => void;
  /** What the page says through `window.ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}
