import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Alert, CopyPaste, Icon, openLink, Text, useTheme } from '@/design-system';

import type { Contact } from '../../rules/contacts';

export function ContactBox({ contact: { name, subname, info, phone, link } }: { contact: Contact }) {
  const { colors } = useTheme();
  return (
    <View>
      {name && (
        <Text size={16} weight={600} color="GRAY_TEXT">
          {t(name)}
          {subname && (
            <Text size={14} weight={400}>
              {` ${t(subname)}`}
            </Text>
          )}
        </Text>
      )}
      {info && <Alert type="info" text={t(info)} textSize={14} removeMarginTop />}
      {phone && <CopyPaste content={phone} message={t('COMMON.PHONE_COPIED_SUCCESSFULLY')} showPhoneButton />}
      {link && (
        <Pressable
          role="link"
          onPress={() => void openLink(link.url)}
          style={({ pressed }) => [styles.link, { borderColor: colors.GRAY_DISABLED }, pressed && styles.pressed]}
        >
          <Text size={16} color="PRIMARY" wrap>
            {t(link.caption)}
          </Text>
          <Icon name="ben-export" size={22} color={colors.PRIMARY} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 56,
    marginTop: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
  },
  pressed: { opacity: 0.7 },
});
