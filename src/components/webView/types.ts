import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewProps {
  /** Either `url` or `html` is given. */
  url?: string;
  html?: string;
  /** Nothing that the page stores outlives the view. */
  isPrivate?: boolean;
  /** Shrinks a wide page to the width of the view. */
  fitsPage?: boolean;
  /** A viewport setting that every loaded page gets, such as one against zooming. */
  viewport?: string;
  onLoading?: (isLoading: boolean) => void;
  /** Called with the status of an HTTP error, or without one when the page could not be reached. */
  onFail?: (status?: number) => void;
  /** Called with what the page sends through `window.ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}
