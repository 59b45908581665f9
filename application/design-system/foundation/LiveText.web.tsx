import { useEffect, useState } from 'react';
import { Text } from 'react-native';

import type { LiveTextProps } from './LiveText';
import { onceStanding } from './news';

/** A text that is read out when it shows up or changes. Browsers tell what comes anew into a live place. */
export function LiveText({ words, children, ...text }: LiveTextProps) {
  const [told, setTold] = useState({ words: '', isNews: true });
  useEffect(() => onceStanding(words, (isNews) => setTold({ words, isNews })), [words]);
  const isTold = told.words === words;
  return (
    <Text {...text} {...(!(isTold && told.isNews) && { 'aria-live': 'off' })}>
      <Text key={String(isTold)}>{children}</Text>
    </Text>
  );
}
