import { memo, useCallback, useEffect, type ReactElement, type Ref } from 'react';
import { StyleSheet, View, type FlatList, type FlatListProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { showedNewView } from '@/core/feedback';
import { ConvertTitleCase } from '@/core/utils';
import { Button, CardListItem, LongList } from '@/design-system';

import type { LocationOption } from '../../places/options';

interface Props extends Pick<FlatListProps<LocationOption>, 'onScroll'> {
  data: LocationOption[];
  header: ReactElement;
  /** Shows while there is nothing in the list. */
  empty: ReactElement;
  onSelectedItem: (option: LocationOption) => void;
  titleNotFoundLocation: string;
  onClickNotFoundLocation: () => void;
  ref?: Ref<FlatList<LocationOption>>;
}

/** The states or cities, and below them the way on for members who miss theirs. */
export function ListLocations({
  header,
  empty,
  onSelectedItem,
  titleNotFoundLocation,
  onClickNotFoundLocation,
  ...list
}: Props) {
  const { bottom } = useSafeAreaInsets();
  // A double tap on a state must not take the city that comes to lie beneath it.
  useEffect(showedNewView, []);
  const renderItem = useCallback(
    ({ item }: { item: LocationOption }) => <Row option={item} onPress={onSelectedItem} />,
    [onSelectedItem],
  );
  return (
    <LongList
      {...list}
      renderItem={renderItem}
      keyExtractor={keyOf}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      ListHeaderComponent={header}
      ListEmptyComponent={<View style={styles.row}>{empty}</View>}
      ListFooterComponent={
        <Button mode="outlined" onPress={onClickNotFoundLocation} style={styles.missing}>
          {titleNotFoundLocation}
        </Button>
      }
      // clear of the button that leads back to the top
      contentContainerStyle={{ paddingBottom: bottom + 72 }}
    />
  );
}

// A zone may carry the name of a city.
const keyOf = ({ name, type = '', neighborhood = '' }: LocationOption) => `${name}/${type}/${neighborhood}`;

const Row = memo(function LocationRow({
  option,
  onPress,
}: {
  option: LocationOption;
  onPress: Props['onSelectedItem'];
}) {
  return (
    <View style={styles.row}>
      <CardListItem text={ConvertTitleCase(option.name)} onPress={() => onPress(option)} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingBottom: 8 },
  missing: { marginHorizontal: 16, marginTop: 8 },
});
