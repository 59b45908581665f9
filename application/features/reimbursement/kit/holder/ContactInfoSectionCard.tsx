import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Mask } from '@/core/utils';
import { CrvDivider, ProfileInvitation, Text, TextBox, useTheme } from '@/design-system';

import { factLook } from '../factLook';

interface Props {
  contacts?: { email: string; phoneNumber: string };
  emailLabel?: string;
  /** Called before the profile opens. Without it, there is no button for the profile. */
  onProfile?: () => void;
}

/** Shows the member's contacts, so that they can check them. */
export function ContactInfoSectionCard({
  contacts,
  emailLabel = t('REIMBURSEMENT.CONTACT_INFOS.EMAIL'),
  onProfile,
}: Props) {
  const { colors } = useTheme();
  if (!contacts?.email) return null;
  return (
    <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
      <View style={styles.content}>
        <Text weight={600} color="GRAY_PLACEHOLDER">
          {t('REIMBURSEMENT.CONTACT_INFOS.TITLE')}
        </Text>
        <TextBox
          title={t('REIMBURSEMENT.CONTACT_INFOS.CELLPHONE')}
          content={Mask.phone(contacts.phoneNumber)}
          {...factLook}
        />
        <CrvDivider />
        <TextBox title={emailLabel} content={contacts.email} {...factLook} />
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
