import { useEffect } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { queryClient, QueryKeys } from '@/core/query';

const hold = (part: string, height: number) => queryClient.setQueryData([QueryKeys.HEIGHTS, part], height);

/**
 * How high a part of a screen was when the member last saw it, `first` before that, and 0 where it had nothing to show. What
 * stands in its place while it loads takes this height, so that nothing below it moves; at the next start of the app, too.
 */
export function useHeldHeight(part: string, first: number, isEmpty = false) {
  useEffect(() => {
    if (isEmpty) hold(part, 0);
  }, [part, isEmpty]);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    // In a browser a covered screen has no height.
    if (nativeEvent.layout.height > 0) hold(part, nativeEvent.layout.height);
  };
  return { height: queryClient.getQueryData<number>([QueryKeys.HEIGHTS, part]) ?? first, onLayout };
}
