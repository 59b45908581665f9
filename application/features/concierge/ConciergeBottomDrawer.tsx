import './texts';

import { Fragment, type RefObject } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { phoneAddress } from '@/core/device';
import { t } from '@/core/translations';
import {
  BottomDrawer,
  CrvDivider,
  Icon,
  openLink,
  Text,
  ThemedIcon,
  useTheme,
  type BottomDrawerHandle,
  type IconName,
} from '@/design-system';

import { chatAddress } from './chatAddress';
import { ConciergePlanKey } from './contacts';
import { useConciergeEnabled } from './useConciergeEnabled';

interface RowProps {
  icon: IconName;
  label: string;
  value: string;
  address?: string;
}

/** How to reach the concierge desk of the member's plan. */
export function ConciergeBottomDrawer({ modalizeRef }: { modalizeRef: RefObject<BottomDrawerHandle | null> }) {
  const { constantsByPlan, matchedPlanKey } = useConciergeEnabled();
  if (!constantsByPlan) return null;
  const { hours, email, phone, central, whatsapp } = constantsByPlan;
  const rows: RowProps[] = [
    { icon: 'person-filled', label: t('CONCIERGE.HOURS'), value: hours },
    { icon: 'mail-filled', label: t('CONCIERGE.EMAIL'), value: email, address: `mailto:${email}` },
    { icon: 'phone-filled', label: t('CONCIERGE.PHONE'), value: phone, address: phoneAddress(phone) },
    {
      icon: 'phone-filled',
      label: t('CONCIERGE.CENTRAL'),
      value: central,
      address: phoneAddress(central),
    },
    { icon: 'whatsapp-filled', label: t('CONCIERGE.WHATSAPP'), value: whatsapp, address: chatAddress(whatsapp) },
  ];
  return (
    <BottomDrawer
      modalRef={modalizeRef}
      closeOnOverlayTap={false}
      isAboveScreens
      HeaderComponent={
        <BottomDrawer.Header onClose={() => modalizeRef.current?.close()}>{t('CONCIERGE.TITLE')}</BottomDrawer.Header>
      }
    >
      <View style={styles.body}>
        <Text size={16} lineHeight={24} color="GRAY_TEXT" style={styles.text}>
          {t('CONCIERGE.TEXT', { plan: matchedPlanKey === ConciergePlanKey.VELMIRIA ? 'Velmiria' : 'ZMT' })}
        </Text>
        {rows.map((row, index) => (
          <Fragment key={row.label}>
            {index > 0 && <CrvDivider />}
            <Row {...row} />
          </Fragment>
        ))}
      </View>
    </BottomDrawer>
  );
}

function Row({ icon, label, value, address }: RowProps) {
  const { colors } = useTheme();
  const content = (
    <>
      <ThemedIcon name={icon} size={16} />
      <View style={styles.texts}>
        <Text color="GRAY_DARK" weight={600}>
          {label}
        </Text>
        <Text color={address ? 'GRAY_DARK' : 'GRAY_TEXT'} textDecoration={address ? 'underline' : undefined}>
          {value}
        </Text>
      </View>
    </>
  );
  if (!address || !value) return <View style={styles.row}>{content}</View>;
  return (
    <Pressable
      role="link"
      aria-label={`${label}: ${value}`}
      onPress={() => void openLink(address)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {content}
      <Icon name="arrow-right-filled" size={24} color={colors.PRIMARY} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 16, paddingBottom: 16 },
  text: { marginBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 72, paddingVertical: 12 },
  texts: { flex: 1, gap: 2 },
  pressed: { opacity: 0.7 },
});
