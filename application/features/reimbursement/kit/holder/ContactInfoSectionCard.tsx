import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Mask } from '@/core/utils';
import { CrvDivider, ProfileInvitation, Text, TextBox, useTheme } from '@/design-system';

import type { Holder } from './useHolder';

interface Props {
  contacts: Holder['contacts'];
  /** Called before the way to the profile is taken; without it none is offered. */
  onProfile?: () => void;
}

/** How the member is reached, to look over. */
export function ContactInfoSectionCard({ contacts, onProfile }: Props) {
  const { colors } = useTheme();
  if (!contacts) return null;
  return (
    <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
      <View style={styles.content}>
        <Text weight={600} color="GRAY_PLACEHOLDER">
          {t('REIMBURSEMENT.CONTACT_INFOS.TITLE')}
        </Text>
        <TextBox
          title={t('REIMBURSEMENT.CONTACT_INFOS.CELLPHONE')}
          content={Mask.phone(contacts.phoneNumber)}
          titleSize={14}
          contentSize={16}
        />
        <CrvDivider />
        <TextBox
          title={t('REIMBURSEMENT.CONTACT_INFOS.EMAIL')}
          content={contacts.email}
          titleSize={14}
          contentSize={16}
        />
      </View>
      {onProfile && (
        <ProfileInvitation
          text={t('REIMBURSEMENT.HOLDER_DATA_INFOS.EDIT_CONTACT_DATA')}
          goToProfileCallback={onProfile}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden' },
  content: { gap: 16, padding: 16 },
});
