import type { ReactElement, ReactNode } from 'react';
import type { DimensionValue, FlatListProps, StyleProp, ViewStyle } from 'react-native';
import type { FieldValues } from 'react-hook-form';

import type { FormBinding } from '../fields/props';

/** An entry of a choice list; further members pass through to the form unchanged. */
export type ListOption = { text: string; value: unknown };

type ListProps<T extends ListOption> = {
  data?: readonly T[] | null;
  onSelect?: (option: T) => void;
  iconDefault?: string;
  verticalPaddingListItem?: number;
  loading?: unknown;
  isAlphabetic?: boolean;
  searchPlaceholder?: string;
  onRetry?: () => void;
  onSearch?: (text: string) => void;
  keyExtractor?: (option: T) => string;
  keepTextFormat?: boolean;
};
export type ListWithSearchProps<T extends ListOption> = ListProps<T> & {
  noSearch?: boolean;
  error?: unknown;
  EmptyStateComponent?: ReactElement | null;
  internalSearch?: boolean;
  searchBarContainerStyle?: { backgroundColor?: string };
  rightText?: boolean;
};
export declare function ListWithSearch<T extends ListOption>(props: ListWithSearchProps<T>): ReactElement;

export type ListWithSearchWithPaginationProps<T extends ListOption> = ListProps<T> & {
  onPageForward?: () => unknown;
  emptyStateDescription?: string;
  requestError?: boolean;
};
export declare function ListWithSearchWithPagination<T extends ListOption>(props: ListWithSearchWithPaginationProps<T>): ReactElement;

export type SelectButtonProps<V extends FieldValues, T extends ListOption, S = V> = FormBinding<V, S> & {
  placeholder?: string;
  title?: string;
  labelSpacingTop?: number;
  alertText?: string;
  disabled?: boolean;
  error?: unknown;
  normalText?: boolean;
  listData?: readonly T[] | null;
  loading?: unknown;
  modalTitle?: string;
  searchPlaceholder?: string;
  onSearch?: (text: string) => void;
  onOpen?: () => void;
  onRetry?: () => void;
  onPageForward?: () => unknown;
  onChangeProp?: () => void;
  onCloseCallback?: () => void;
  keyExtractor?: (option: T) => string;
  keepTextFormat?: boolean;
  isSearchAlphabetic?: boolean;
  iconDefaultListItem?: string;
  verticalPaddingListItem?: number;
  noSearch?: boolean;
  internalSearch?: boolean;
  searchBarContainerStyle?: { backgroundColor?: string };
  rightText?: boolean;
  renderEmptyStateComponent?: (list: { handleCloseList: () => void }) => ReactElement | null;
  emptyStateDescription?: string;
  requestError?: boolean;
  testID?: string;
};
export declare function SelectButton<V extends FieldValues, T extends ListOption = ListOption, S = V>(
  props: SelectButtonProps<V, T, S>,
): ReactElement;

/** These lists scroll by themselves: give them the height of the screen, and what stands above and below as header and footer. */
type OwnScroll = { header?: ReactElement | null; footer?: ReactElement | null; style?: StyleProp<ViewStyle> };
export type AlphabeticalListProps<T> = OwnScroll & {
  dataList?: readonly T[] | null;
  comparisonKey?: string;
  onPressItem?: (entry: T) => void;
  textFormat?: (entry: T) => string;
  showLearnMore?: (entry: T) => boolean;
  onPressLearnMore?: (entry: T) => void;
  smallCard?: boolean;
};
export declare function AlphabeticalList<T>(props: AlphabeticalListProps<T>): ReactElement;

export type AlphabeticalListWithPaginationProps<T> = OwnScroll & {
  dataList?: readonly T[] | null;
  comparisonKey?: string;
  onPressItem?: (entry: T) => void;
  textFormat?: (entry: T) => string;
  onPageForward?: () => unknown;
};
export declare function AlphabeticalListWithPagination<T>(props: AlphabeticalListWithPaginationProps<T>): ReactElement;

export declare function LongList<T>(props: FlatListProps<T>): ReactElement;
export declare const DEFAULT_CHAR_INDEX: readonly string[];
export declare function alphabeticComparison(a?: string, b?: string): number;

export declare function FeedbackRequestError(props: {
  onRetry?: () => void;
  title?: string;
  subtitle?: string;
  noMarginTop?: boolean;
  testID?: string;
}): ReactElement;
export declare function SearchEmptyState(props: { buttonAction: () => void; description?: string }): ReactElement;
export declare function Skeleton(props: {
  width?: DimensionValue;
  height?: DimensionValue;
  rounded?: boolean;
  radius?: number;
  infinite?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}): ReactElement;
