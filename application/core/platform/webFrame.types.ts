import type { StyleProp, ViewStyle } from 'react-native';

export interface WebFrameProps {
  /** An http or https address. */
  url: string;
  /** What the page is, for screen readers. */
  title?: string;
  /** Keeps nothing of the visit. */
  incognito?: boolean;
  /** The page did not come. Browsers do not tell. */
  onFail?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Nothing else may be loaded into the app: a "javascript:" address would run in its own page. */
export const isWebAddress = (text: unknown): text is string =>
  typeof text === 'string' && /^https?:\/\/[^\s/]/i.test(text);
