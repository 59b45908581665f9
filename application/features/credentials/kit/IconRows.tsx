import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { CrvDivider, Icon, Text, useTheme, type IconName } from '@/design-system';

/** Short texts, each beside its sign, with lines between them. */
export function IconRows({ rows }: { rows: [IconName, string][] }) {
  const { colors } = useTheme();
  return (
    <View>
      {rows.map(([icon, text], at) => (
        <Fragment key={icon}>
          {at > 0 && <CrvDivider />}
          <View style={styles.row}>
            <Icon name={icon} size={24} color={colors.GRAY_PLACEHOLDER} />
            <Text wrap color="PRIMARY_TEXT">
              {text}
            </Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/** What to look at before asking for another code. */
export const HelpBox = () => (
  <IconRows
    rows={[
      ['error-fill', t('RESEND_VERIFICATION_CODE.IMMEDIATE_ACCESS')],
      ['mail-filled', t('RESEND_VERIFICATION_CODE.EMAIL_SPAM')],
      ['dialog-filled', t('RESEND_VERIFICATION_CODE.SMS_SERVICES')],
      ['clock-filled', t('RESEND_VERIFICATION_CODE.WAIT_CONTINUE')],
    ]}
  />
);

/** Where a code went. */
export const ContactBox = ({ email, phone }: { email: string; phone: string }) => (
  <IconRows
    rows={[
      ['ben-mail-outline-filled', email],
      ['smartphone-filled', phone],
    ]}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 12 },
});
