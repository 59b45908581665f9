import { StyleSheet, useWindowDimensions } from 'react-native';

import { SearchPill, type SearchPillProps } from '../../fields/SearchPill';
import { useTheme } from '../../theme';

export type SearchInputProps = Omit<SearchPillProps, 'icon' | 'iconColor' | 'style'>;

/** The search field of a list's bar; it takes the free width of its row. */
export function SearchInput(props: SearchInputProps) {
  const { colors } = useTheme();
  const { fontScale } = useWindowDimensions();
  // Room for the icon and a hint of two words; where the button beside it leaves less, that one goes below.
  const minWidth = 60 + 100 * Math.min(fontScale, 2);
  return (
    <SearchPill
      iconColor={props.value ? colors.PRIMARY : colors.GRAY_PLACEHOLDER}
      style={[styles.field, { borderColor: colors.GRAY_DISABLED_ICON, minWidth }]}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ field: { flex: 1, paddingHorizontal: 8 } });
