import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewHandle = {
  /** Reaches the page's "message" listeners; waits until the page can listen. */
  postMessage(text: string): void;
  injectJavaScript(script: string): void;
  /** Hands a document to the page's own function `taker`; texts wait until that one can listen. */
  hand(html: string, taker: string): void;
  reload(): void;
  /** One page back in the view's own history. A browser's view has none. */
  goBack(): void;
  /** Drops what pages of any site have left, on Android alone: iPhones and browsers keep it. */
  clearCache(): void;
};

export type WebViewSource =
  /** `baseUrl`: where the page finds what it names by bare file name. */
  { html: string; baseUrl?: string } | { uri: string };

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  source: WebViewSource;
  style?: StyleProp<ViewStyle>;
  onMessage?: (event: { nativeEvent: { data: string } }) => void;
  onLoadStart?: () => void;
  /** The page's title: empty when it stayed blank, undefined where it can't be known. */
  onLoadEnd?: (title?: string) => void;
  /** Told after each step whether `goBack` has a page to go to. Never in a browser. */
  onHistory?: (canGoBack: boolean) => void;
  onError?: () => void;
  /** The phone had ended the page. It begins again, from the source as it then is. */
  onRestart?: () => void;
  /** Runs in the page after every load. */
  injectedJavaScript?: string;
  /** False keeps the page where it is. Asked before each navigation. */
  shouldStartLoad?: (url: string) => boolean;
  /**
   * On iPhones a private store, which goes with the view. Android has none: it drops the cookies and
   * records of all pages as the view opens. A browser does neither.
   */
  incognito?: boolean;
  /** A page behind somebody's link. Unlike those of our services it may need the whole browser. */
  outside?: boolean;
  scrollEnabled?: boolean;
  showsVerticalScrollIndicator?: boolean;
  /** Scales a page made for desktops to the view's width (Android). */
  scalesPageToFit?: boolean;
  /** Sound and video may start without a touch. */
  autoplay?: boolean;
  /** For a browser's keyboard and readers: the page takes no part. Phones go by the views around. */
  inert?: boolean;
  testID?: string;
};

export type WebViewComponent = (props: WebViewProps) => ReactElement;

/** Whether a page at this address runs what it is given. Browsers shield pages of other origins. */
export type TakesScripts = (url: string) => boolean;
