import type { StyleProp, ViewStyle } from 'react-native';

export interface WebFrameProps {
  /** An http or https address. */
  url: string;
  /** What the page is, for screen readers. */
  title?: string;
  /** Who is shown the page. What it keeps on the phone is there again for the same person only. */
  visitor?: string;
  /** Keeps no cookies and no history of the visit. */
  incognito?: boolean;
  /** Android: lets the page sign in through another site. */
  acceptsOtherSites?: boolean;
  /** Called once the page can be read, or has failed, and maybe again at its end. */
  onLoaded?: () => void;
  /** Called if the page can't be loaded. Browsers never tell. */
  onFail?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Whether a text is the address of a web page. Nothing else may be loaded into the app: a "javascript:" address would
 * run inside the app's own page.
 */
export const isWebAddress = (text: unknown): text is string =>
  typeof text === 'string' && /^https?:\/\/[^\s/]/i.test(text);
