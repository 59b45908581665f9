import { AccessibilityInfo } from 'react-native';

/** Lets the screen reader say this, once what it is saying has ended. */
export const say = (text: string) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
