import { Text, type TextProps } from 'react-native';

import { useAnnouncement } from './useAnnouncement';

export interface LiveTextProps extends TextProps {
  /** What is read out. */
  words: string;
}

/** A text that is read out when it shows up or changes. iOS knows no `aria-live`, and Android overlooks what is new. */
export function LiveText({ words, 'aria-live': _, ...text }: LiveTextProps) {
  useAnnouncement(words);
  return <Text {...text} />;
}
