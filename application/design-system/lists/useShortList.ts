import { useWindowDimensions, type VirtualizedListProps } from 'react-native';

type Props = Pick<VirtualizedListProps<unknown>, 'onEndReached' | 'onContentSizeChange'>;

/** Nobody scrolls to the end of rows that don't fill the window: such a list has reached it as soon as they are drawn. */
export function useShortList({ onEndReached, onContentSizeChange }: Props, hasRows: boolean): Props {
  const window = useWindowDimensions();
  if (!onEndReached) return {};
  return {
    onContentSizeChange: (width, height) => {
      onContentSizeChange?.(width, height);
      // A browser gives the rows under another screen no height.
      if (hasRows && height > 0 && height < window.height) onEndReached({ distanceFromEnd: 0 });
    },
  };
}
