import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { SESSIONS } from '@/core/vocabulary';
import { Accordion, CardListItem, CrvDivider, DialogIcon, Icon, Text, useTheme } from '@/design-system';

import type { ServiceMenuItem } from '../../useServices';

interface MenuListProps {
  items: ServiceMenuItem[];
  hasAccordion: boolean;
  closedSections: string[];
  toggleSection: (name: string) => void;
}

/** The other services, section by section. */
export function MenuList({ items, hasAccordion, closedSections, toggleSection }: MenuListProps) {
  const { colors } = useTheme();
  const sections = Object.values(SESSIONS)
    .map((name) => ({ name, rows: items.filter(({ session }) => session === name) }))
    .filter(({ rows }) => rows.length > 0);
  if (sections.length === 0) return null;
  return (
    <View style={styles.block}>
      <Text role="heading" size={20} weight={600} color="GRAY_DARK">
        {t('COMMON.OTHER_SERVICES')}
      </Text>
      {sections.map(({ name, rows }) => {
        if (!hasAccordion) {
          return (
            <View key={name} style={styles.plain}>
              <Text size={14} weight={600} color="GRAY_PLACEHOLDER">
                {name}
              </Text>
              {rows.map((item) => (
                <MenuItem key={item.title} item={item} />
              ))}
            </View>
          );
        }
        const isOpen = !closedSections.includes(name);
        return (
          <Accordion
            key={name}
            style={[styles.section, { backgroundColor: colors.WHITE, borderColor: colors.GRAY_DIVIDER }]}
          >
            <Accordion.Header title={name} titleSize={14} visible={isOpen} toggleVisible={() => toggleSection(name)} />
            {isOpen && <CrvDivider />}
            <Accordion.Content visible={isOpen} noPadding>
              <View style={styles.rows}>
                {rows.map((item) => (
                  <CardButton key={item.title} item={item} />
                ))}
              </View>
            </Accordion.Content>
          </Accordion>
        );
      })}
    </View>
  );
}

function MenuItem({ item }: { item: ServiceMenuItem }) {
  const [isBusy, setIsBusy] = useState(false);
  const press = async () => {
    if (isBusy) return;
    setIsBusy(true);
    await item.onPress();
    setIsBusy(false);
  };
  return (
    <CardListItem
      icon={item.icon}
      iconSize={18}
      text={item.title}
      loading={isBusy}
      customEndIcon={item.isExternal ? 'external-link-default' : 'arrow-right'}
      onPress={() => void press()}
    />
  );
}

function CardButton({ item }: { item: ServiceMenuItem }) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      onPress={() => void item.onPress()}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <DialogIcon icon={item.icon} size="small" type="default" />
      <Text size={14} weight={600} color="GRAY_DARK" style={styles.title}>
        {item.title}
      </Text>
      <Icon name="chevron-right-outlined" size={24} color={colors.PRIMARY} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  plain: { gap: 8 },
  section: { borderWidth: 1, borderRadius: 8, overflow: 'hidden' },
  rows: { paddingVertical: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 54,
    paddingHorizontal: 16,
    paddingVertical: 7,
  },
  title: { flex: 1 },
  pressed: { opacity: 0.7 },
});
