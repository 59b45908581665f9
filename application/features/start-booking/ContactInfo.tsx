import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Mask } from '@/core/utils';
import { CrvDivider, Link, Skeleton, Text, useProfileWay, useTheme } from '@/design-system';

interface Props {
  email?: string;
  /** As it is shown. */
  phone?: string;
  isLoading?: boolean;
  /** Stands between the contacts and the way to the profile. */
  children?: ReactNode;
}

/** By which contacts the member will be reached, and where to change them. */
export function ContactInfo({ email, phone, isLoading = false, children }: Props) {
  const { colors } = useTheme();
  const goToProfile = useProfileWay();
  const contacts = [
    { label: t('COMMON.CELL_PHONE'), value: phone || t('COMMON.WITHOUT_CELL_PHONE') },
    { label: t('COMMON.EMAIL'), value: Mask.email(email) || t('COMMON.WITHOUT_EMAIL') },
  ];
  return (
    <View style={styles.card}>
      <View style={[styles.contacts, { backgroundColor: colors.WHITE }]}>
        <Text role="heading" size={14} weight={700} bold color="GRAY_PLACEHOLDER">
          {t('AUTHORIZATION_AND_SOLICITATIONS.CONTACT_INFO')}
        </Text>
        {contacts.map(({ label, value }, index) => (
          <View key={label} style={styles.contact}>
            {index > 0 && <CrvDivider />}
            <Text size={14} color="GRAY_PLACEHOLDER">
              {label}
            </Text>
            {isLoading ? <Skeleton infinite rounded width={260} height={16} /> : <Text size={16}>{value}</Text>}
          </View>
        ))}
      </View>
      {children}
      <View style={[styles.way, { backgroundColor: colors.BLUE_BG_LIGHT }]}>
        <Text size={12}>{t('COMMON.YOU_CAN_EDIT_YOUR_PHONE_AND_EMAIL_IN_YOUR_PROFILE')}</Text>
        <Link size={12} textDecoration="underline" color="PRIMARY" onPress={goToProfile}>
          {t('COMMON.GO_TO_MY_PROFILE')}
        </Link>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden' },
  contacts: { padding: 16, gap: 12 },
  contact: { gap: 8 },
  way: { padding: 16, gap: 4 },
});
