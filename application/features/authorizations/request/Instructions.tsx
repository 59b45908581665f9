import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t, Trans } from '@/core/translations';
import { CustomCard, Icon, Text, useTheme, type IconName } from '@/design-system';
import { goTo } from '@/navigation/moves';
import { MedicalGuideScreens, Navigators, SolicitationAuthorizationScreens as Screens } from '@/navigation/names';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';

const { MEDICAL_GUIDE_NAVIGATOR, SOLICITATION_AUTHORIZATION_NAVIGATOR } = Navigators;

export function seeNetwork(event: string): void {
  void RegisterEvent(event);
  goTo(MEDICAL_GUIDE_NAVIGATOR, MedicalGuideScreens.CONFIRM_PLAN_LOCATION);
}

function seeExample(): void {
  void RegisterEvent(events.CLICK_LINK_SEE_EXAMPLE_IMAGES);
  goTo(SOLICITATION_AUTHORIZATION_NAVIGATOR, Screens.PDF_VIEW);
}

const link = (onPress: () => void) => <Text role="link" color="PRIMARY" textDecoration="underline" onPress={onPress} />;

/** What a member should know before asking for an authorization. */
export function Instructions() {
  return (
    <CustomCard style={styles.card}>
      <Text role="heading" size={16} weight={600} color="GRAY_DARK">
        {t('AUTHORIZATION_AND_SOLICITATIONS.INSTRUCTIONS.TITLE')}
      </Text>
      <Text color="GRAY_TEXT">
        <Trans
          i18nKey="AUTHORIZATION_AND_SOLICITATIONS.INSTRUCTIONS.SUBTITLE"
          components={{ 1: <Text weight={600} /> }}
        />
      </Text>
      <Item icon="local-hospital-filled">
        <Text color="GRAY_TEXT">
          <Trans
            i18nKey="AUTHORIZATION_AND_SOLICITATIONS.INSTRUCTIONS.ITEM_ONE"
            components={{
              1: <Text weight={600} />,
              2: link(() => seeNetwork(events.CLICK_LINK_SEE_NETWORK_ATTENDANCE)),
            }}
          />
        </Text>
      </Item>
      <Item icon="password-default">
        <Text color="GRAY_TEXT">
          <Trans i18nKey="AUTHORIZATION_AND_SOLICITATIONS.INSTRUCTIONS.ITEM_TWO" components={{ 1: link(seeExample) }} />
        </Text>
      </Item>
      <Item icon="assignment-filled">
        <Text color="GRAY_TEXT">{t('AUTHORIZATION_AND_SOLICITATIONS.INSTRUCTIONS.ITEM_THREE')}</Text>
        <View style={styles.list}>
          <Text color="GRAY_TEXT">{t('AUTHORIZATION_AND_SOLICITATIONS.INSTRUCTIONS.ONE_ITEM_LIST')}</Text>
          <Text color="GRAY_TEXT">{t('AUTHORIZATION_AND_SOLICITATIONS.INSTRUCTIONS.TWO_ITEM_LIST')}</Text>
          <Text color="GRAY_TEXT">{t('AUTHORIZATION_AND_SOLICITATIONS.INSTRUCTIONS.THREE_ITEM_LIST')}</Text>
          <Text color="GRAY_TEXT">{t('AUTHORIZATION_AND_SOLICITATIONS.INSTRUCTIONS.FOUR_ITEM_LIST')}</Text>
          <Text color="GRAY_TEXT">{t('AUTHORIZATION_AND_SOLICITATIONS.INSTRUCTIONS.FIVE_ITEM_LIST')}</Text>
        </View>
        <Text color="GRAY_TEXT">{t('AUTHORIZATION_AND_SOLICITATIONS.INSTRUCTIONS.EXCEPT_EXAM')}</Text>
      </Item>
    </CustomCard>
  );
}

function Item({ icon, children }: { icon: IconName; children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={styles.item}>
      <Icon name={icon} size={24} color={colors.PRIMARY} />
      <View style={styles.lines}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  item: { flexDirection: 'row', gap: 16 },
  lines: { flex: 1 },
  list: { gap: 4, paddingLeft: 16, paddingVertical: 12 },
});
