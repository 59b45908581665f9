import { StyleSheet } from 'react-native';

import { SearchPill, type SearchPillProps } from '../../fields/SearchPill';
import { useTheme } from '../../theme';

export type SearchInputProps = Omit<SearchPillProps, 'icon' | 'iconColor' | 'style'>;

/** The search field of a list's bar; it takes the free width of its row. */
export function SearchInput(props: SearchInputProps) {
  const { colors } = useTheme();
  return (
    <SearchPill
      iconColor={props.value ? colors.PRIMARY : colors.GRAY_PLACEHOLDER}
      style={[styles.field, { borderColor: colors.GRAY_DISABLED_ICON }]}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ field: { flex: 1, minWidth: 160, paddingHorizontal: 8 } });
