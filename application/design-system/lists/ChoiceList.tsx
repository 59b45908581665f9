// What the two lists of choices share: the band with the search, the rows.
import { useCallback, useMemo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';

import { CardListItem } from '../display/CardListItem';
import { SearchBar } from '../fields/SearchBar';
import type { IconName } from '../foundation/Icon';
import { HeaderContainer } from '../foundation/LayoutStyles';
import { useTheme } from '../theme';
import { RowList, type OwnScroll } from './RowList';
import { plainRows } from './rows';
import { useSteady } from './useSteady';

/** An entry of a list of choices. Further members pass through to the form unchanged. */
export type ListOption = { text: string; value: unknown };

export type ChoiceListProps<T extends ListOption> = {
  data?: readonly T[] | null;
  onSelect?: (option: T) => void;
  iconDefault?: IconName;
  verticalPaddingListItem?: number;
  loading?: unknown;
  /** puts the options under their letters */
  isAlphabetic?: boolean;
  searchPlaceholder?: string;
  onRetry?: () => void;
  onSearch?: (text: string) => void;
  keyExtractor?: (option: T) => string;
  keepTextFormat?: boolean;
};

export function ChoiceFrame({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  return <View style={[styles.fill, { backgroundColor: colors.GRAY_20 }]}>{children}</View>;
}

type SearchAreaProps = { text: string; onChange: (text: string) => void; placeholder?: string; color?: string };

export function SearchArea({ text, onChange, placeholder = t('COMMON.SEARCH'), color }: SearchAreaProps) {
  return (
    <HeaderContainer style={[styles.search, !!color && { backgroundColor: color }]}>
      <SearchBar value={text} onChangeText={onChange} placeholder={placeholder} />
    </HeaderContainer>
  );
}

export type PlainListProps<T extends ListOption> = OwnScroll &
  Pick<
    ChoiceListProps<T>,
    'onSelect' | 'iconDefault' | 'verticalPaddingListItem' | 'keyExtractor' | 'keepTextFormat'
  > & {
    options: readonly T[];
    rightText?: boolean;
    onEndReached?: () => void;
    showsVerticalScrollIndicator?: boolean;
  };

export function PlainList<T extends ListOption>({
  options,
  onSelect,
  iconDefault,
  verticalPaddingListItem = 16,
  keyExtractor,
  keepTextFormat = false,
  rightText = true,
  ...list
}: PlainListProps<T>) {
  const rows = useMemo(() => plainRows(options, keyExtractor ?? (({ text }) => text)), [options, keyExtractor]);
  const select = useSteady(onSelect);
  const drawEntry = useCallback(
    (option: T) => (
      <CardListItem
        icon={iconDefault}
        text={keepTextFormat ? option.text : ConvertTitleCase(option.text)}
        rightText={rightText ? t('COMMON.SELECT') : undefined}
        verticalPadding={verticalPaddingListItem}
        onPress={() => select(option)}
      />
    ),
    [iconDefault, keepTextFormat, rightText, verticalPaddingListItem, select],
  );
  return <RowList {...list} rows={rows} drawEntry={drawEntry} />;
}

/** The room around the rows, clear of the bar at the bottom of the phone. */
export function useListRoom() {
  const { bottom } = useSafeAreaInsets();
  return useMemo(() => ({ paddingTop: 16, paddingHorizontal: 16, paddingBottom: bottom + 16 }), [bottom]);
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  search: { padding: 16 },
});
