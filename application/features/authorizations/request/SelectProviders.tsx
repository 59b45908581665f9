import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';

import { useDebouncedSearch } from '@/core/query';
import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { normalizeString } from '@/core/utils';
import {
  Button,
  CustomHeader,
  HeaderContainer,
  InfiniteListLoading,
  Layout,
  ListEmptyState,
  LongList,
  Mark,
  SearchFilter,
  Text,
  useTheme,
  useToast,
} from '@/design-system';
import { goBack } from '@/navigation/moves';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import type { SolicitationProvider } from '../service/records';
import { isSameProvider, MAX_PROVIDERS } from './preference';
import { ProviderCard, ProviderMap, ProviderText } from './ProviderText';
import { CardPlaceholder, stepOf } from './RequestStep';
import { useRequest, type AuthorizationRequest } from './store';
import { useProviders } from './useProviders';

/** Lets the member choose up to three providers of the place. They count once they are confirmed. */
export const SelectProviders = stepOf(({ request }) => (request.place ? <ProviderChoice {...request} /> : null));

function useChoice(chosen: SolicitationProvider[]) {
  const [selected, setSelected] = useState(chosen);
  const { createToast } = useToast();
  const isSelected = (provider: SolicitationProvider) => selected.some((one) => isSameProvider(one, provider));
  const toggle = (provider: SolicitationProvider) => {
    // On small phones the keyboard stands in the place of the button that confirms the choice.
    Keyboard.dismiss();
    if (isSelected(provider)) {
      setSelected(selected.filter((one) => !isSameProvider(one, provider)));
      createToast({ title: t('AUTHORIZATION_AND_SOLICITATIONS.PROVIDER_REMOVED') });
    } else if (selected.length >= MAX_PROVIDERS) {
      createToast({ title: t('AUTHORIZATION_AND_SOLICITATIONS.MAX_THREE_PROVIDERS') });
    } else {
      setSelected([...selected, provider]);
      createToast({ title: t('AUTHORIZATION_AND_SOLICITATIONS.ADD_ITENS', { count: selected.length + 1 }) });
    }
  };
  return { selected, isSelected, toggle };
}

function ProviderChoice({ place, preference }: AuthorizationRequest) {
  const { change } = useRequest();
  const { search, setSearch, debouncedSearch } = useDebouncedSearch();
  const { selected, isSelected, toggle } = useChoice(preference.providers);
  const { items, isLoading, isLoadingMore, loadMore } = useProviders(place!, normalizeString(debouncedSearch));
  const hasItems = !isLoading && items.length > 0;

  const leave = () => {
    void RegisterEvent(events.CLICK_CLOSE_PROVIDER_LIST);
    goBack();
  };
  const confirm = () => {
    void RegisterEvent(events.CLICK_CONFIRM_SELECTED_PROVIDERS);
    change((now) => ({ preference: { ...now.preference, providers: selected } }));
    goBack();
  };
  return (
    <Layout
      disableScrollView
      backgroundColor="GRAY_20"
      header={
        <>
          <HeaderContainer>
            <CustomHeader
              title={t('AUTHORIZATION_AND_SOLICITATIONS.SELECT_UP_TO_THREE_PROVIDERS')}
              leftButtonAction={leave}
            />
          </HeaderContainer>
          <SearchFilter.Container>
            <SearchFilter.SearchInput
              placeholder={t('AUTHORIZATION_AND_SOLICITATIONS.SEARCH_NAME_OR_ADDRESS')}
              value={search}
              onChangeText={setSearch}
            />
          </SearchFilter.Container>
        </>
      }
      footer={
        hasItems ? (
          <Button mode="contained" onPress={confirm}>
            {t('COMMON.CONFIRM')}
          </Button>
        ) : null
      }
    >
      <LongList
        data={hasItems ? items : []}
        keyExtractor={({ cdPrestador, nmEndereco }, index) => `${cdPrestador}-${nmEndereco}-${index}`}
        renderItem={({ item }) => (
          <CheboxProvider checked={isSelected(item)} handlePress={() => toggle(item)} providerData={item} />
        )}
        extraData={selected}
        ItemSeparatorComponent={Separator}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onEndReachedThreshold={0.1}
        onEndReached={loadMore}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          selected.length > 0 && !isLoading ? (
            <View style={styles.selected}>
              <Text weight={600} color="GRAY_DARK">
                {t('AUTHORIZATION_AND_SOLICITATIONS.ADD_PROVIDERS', { count: selected.length })}
              </Text>
              {selected.map((provider) => (
                <ProviderCard
                  key={`${provider.cdPrestador}-${provider.nmEndereco}`}
                  provider={provider}
                  onRemove={() => toggle(provider)}
                />
              ))}
            </View>
          ) : null
        }
        ListEmptyComponent={
          isLoading ? (
            <View style={styles.selected}>
              <CardPlaceholder height={93} />
              <CardPlaceholder height={93} />
            </View>
          ) : (
            <NoProviders onClear={() => setSearch('')} />
          )
        }
        // Always as high: a list asks for its next page whenever its length changes, and one that fails would do so for ever.
        ListFooterComponent={<View style={styles.more}>{hasItems && isLoadingMore && <InfiniteListLoading />}</View>}
      />
    </Layout>
  );
}

const Separator = () => <View style={styles.separator} />;

function NoProviders({ onClear }: { onClear: () => void }) {
  const { Container, Content, Title, Text: Description, OutlinedButton, Image } = ListEmptyState;
  return (
    <Container>
      <Content>
        <Title>{t('COMMON.RESULTS_NOT_FOUND')}</Title>
        <Description>{t('AUTHORIZATION_AND_SOLICITATIONS.THERE_ARE_NO_RESULTS_FOR_THE_SEARCH_TERM')}</Description>
      </Content>
      <OutlinedButton onPress={onClear}>{t('AUTHORIZATION_AND_SOLICITATIONS.CLEAR_SEARCH')}</OutlinedButton>
      <Image />
    </Container>
  );
}

interface RowProps {
  checked: boolean;
  handlePress: () => void;
  providerData: SolicitationProvider;
}

function CheboxProvider({ checked, handlePress, providerData }: RowProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
      <Pressable role="checkbox" aria-checked={checked} onPress={handlePress} style={styles.row}>
        <Mark kind="checkbox" checked={checked} />
        <ProviderText provider={providerData} />
      </Pressable>
      <View style={styles.map}>
        <ProviderMap provider={providerData} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: 16, paddingBottom: 0 },
  more: { height: 64 },
  selected: { gap: 8, paddingBottom: 16 },
  separator: { height: 16 },
  card: { borderRadius: 8 },
  row: { flexDirection: 'row', gap: 12, padding: 16, paddingBottom: 8 },
  map: { alignItems: 'flex-start', paddingLeft: 64, paddingBottom: 16 },
});
