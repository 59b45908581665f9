import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { appBrand, appBrandIcon } from '@/core/brand';
import { t } from '@/core/translations';
import {
  Button,
  createStyles,
  CrvDivider,
  Icon,
  Layout,
  SearchPill,
  Section,
  Text,
  ThemedIcon,
  useFoundCount,
  useTheme,
  type IconName,
} from '@/design-system';
import { goTo } from '@/navigation/moves';
import { Navigators } from '@/navigation/names';

import { filterMenu, menuItems, mostSearched, recentSearches } from './menuItems';

/** Searches a fixed list of services. No way leads here: members search in the services tab. */
export function SearchScreen() {
  const styles = useStyles();
  const [searchText, setSearchText] = useState('');
  const [selectedSearchTerm, setSelectedSearchTerm] = useState('');
  const found = filterMenu(menuItems, searchText);
  const isEmpty = found.length === 0;
  useFoundCount(found.flatMap(({ items }) => items).length, searchText);

  const onSearchText = (text: string) => {
    setSearchText(text);
    if (text === '') setSelectedSearchTerm('');
  };
  const selectRecentSearchTerm = (term: string) => {
    setSelectedSearchTerm(term);
    setSearchText(term);
  };

  return (
    <Layout
      header={
        <View style={styles.band}>
          <SearchPill
            placeholder={t('START.SEARCH.PLACEHOLDER')}
            value={searchText}
            onChangeText={onSearchText}
            style={styles.field}
          />
          <ContractInfo />
        </View>
      }
    >
      {selectedSearchTerm ? (
        <RecentSearchView term={selectedSearchTerm} />
      ) : (
        <>
          {isEmpty && <EmptyState />}
          {(isEmpty || !searchText) && <Suggestions onClear={() => onSearchText('')} onPick={selectRecentSearchTerm} />}
          {(isEmpty ? menuItems : found).map(({ title, items }) => (
            <Section key={title} title={title}>
              {items.map(({ name, icon }) => (
                <Row key={name} icon={icon} text={name} />
              ))}
            </Section>
          ))}
        </>
      )}
    </Layout>
  );
}

function ContractInfo() {
  const styles = useStyles();
  const line = (icon: IconName, text: string) => (
    <View style={styles.line}>
      <Icon name={icon} size={16} color="white" />
      <Text color="WHITE" wrap>
        {text}
      </Text>
    </View>
  );
  return (
    <View style={styles.contract}>
      <View style={styles.lines}>
        {line(appBrandIcon, t('START.SEARCH.PLAN'))}
        {line('location-on-filled', t('START.SEARCH.PLACE'))}
      </View>
      <Button variation="white" compact icon="edit">
        {t('START.SEARCH.CHANGE')}
      </Button>
    </View>
  );
}

interface SuggestionsProps {
  onClear: () => void;
  onPick: (term: string) => void;
}

function Suggestions({ onClear, onPick }: SuggestionsProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  return (
    <>
      <Section
        title={t('START.SEARCH.RECENT')}
        action={{ title: t('COMMON.CLEAR'), onAction: onClear }}
        internalPadding
      >
        <View style={styles.wrap}>
          {recentSearches.map((term) => (
            <Pressable key={term} role="button" onPress={() => onPick(term)} style={styles.chip}>
              <Text color="GRAY_DARK">{term}</Text>
            </Pressable>
          ))}
        </View>
      </Section>
      <CrvDivider spacing={16} />
      <Section title={t('START.SEARCH.MOST_SEARCHED')} internalPadding>
        <View style={styles.wrap}>
          {mostSearched.map(({ title, icon }, index) => (
            <View key={title} style={[styles.specialty, index === 0 && { backgroundColor: colors.PRIMARY }]}>
              <ThemedIcon name={icon} />
              <Text bold wrap color={index === 0 ? 'WHITE' : 'GRAY_DARK'}>
                {title}
              </Text>
              <Text weight={600} color={index === 0 ? 'WHITE' : 'PRIMARY'} style={styles.book}>
                {t('COMMON.TO_SCHEDULE')}
              </Text>
            </View>
          ))}
        </View>
      </Section>
    </>
  );
}

function EmptyState() {
  const styles = useStyles();
  return (
    <>
      <View style={styles.empty}>
        <Text role="heading" aria-live="polite" size={20} bold center color="GRAY_DARK">
          {t('START.SEARCH.NOTHING')}
        </Text>
        <Text size={16} center color="GRAY_TEXT">
          {`${t('START.SEARCH.NOTHING_HINT')} `}
          <Text size={16} bold>
            {t('START.SEARCH.CHANNELS', { brand: appBrand })}
          </Text>
        </Text>
      </View>
      <Row icon="live-help-filled" text={t('HELP.HELP_TEXT')} onPress={() => goTo(Navigators.HELP_NAVIGATOR)} />
    </>
  );
}

function RecentSearchView({ term }: { term: string }) {
  const styles = useStyles();
  return (
    <>
      <Text size={16} color="GRAY_TEXT" style={styles.empty}>
        {`${t('START.SEARCH.SEARCHED')} `}
        <Text size={16} bold>
          {term}
        </Text>
      </Text>
      <Section title={t('START.SEARCH.SPECIALTIES')}>
        <Row icon="stethoscope" text={recentSearches[1]!} />
      </Section>
    </>
  );
}

function Row({ icon, text, onPress }: { icon: IconName; text: string; onPress?: () => void }) {
  const { colors } = useTheme();
  const styles = useStyles();
  return (
    <Pressable role={onPress && 'button'} disabled={!onPress} onPress={onPress}>
      <View style={styles.row}>
        <Icon name={icon} size={24} color={colors.PRIMARY} />
        <Text size={16} color="GRAY_DARK" style={styles.lines}>
          {text}
        </Text>
        <Icon name="arrow-right-filled" size={24} color={colors.PRIMARY} />
      </View>
      <CrvDivider />
    </Pressable>
  );
}

const useStyles = createStyles((colors) => ({
  band: { gap: 12, padding: 16, backgroundColor: colors.COMPANY_COLOR },
  field: { borderColor: colors.GRAY_BORDER },
  contract: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  lines: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.GRAY_BORDER,
    borderRadius: 22,
  },
  specialty: {
    width: '48%',
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.GRAY_DIVIDER,
    borderRadius: 8,
    backgroundColor: colors.WHITE,
  },
  book: { alignSelf: 'flex-end' },
  empty: { gap: 8, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 56, paddingHorizontal: 16 },
}));
