import { useEffect, useState } from 'react';
import { Text } from 'react-native';

import type { LiveTextProps } from './LiveText';
import { onceStanding } from './news';

/** A text that is read out when it shows up or changes: browsers tell what comes into a live place that is there. */
export function LiveText({ words, children, ...text }: LiveTextProps) {
  const [told, setTold] = useState({ words: '', isNews: true });
  useEffect(() => onceStanding(words, (isNews) => setTold({ words, isNews })), [words]);
  return (
    <Text {...text} {...(!told.isNews && { 'aria-live': 'off' })}>
      <Text aria-hidden={told.words !== words}>{children}</Text>
    </Text>
  );
}
