import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/core/session';
import { isSameCode } from '@/core/storage';
import { t } from '@/core/translations';
import { ConvertTitleCase, memberName } from '@/core/utils';
import { CustomChip, LeadText, IconButton, Skeleton, Text, useTheme, WalkthroughTooltip } from '@/design-system';
import { FooterDodirOv, getMemberCards } from '@/features/member-card';

/** Whom the profile is about, under the colours of their plan line. */
export function ProfileHeader() {
  const { colors } = useTheme();
  const { selectedBeneficiary: member } = useAuth();
  const [isHintOpen, setIsHintOpen] = useState(false);
  const code = member?.cdUsuarioC;
  const { data: card, isPending } = useQuery({
    queryKey: ['profileMemberCard', code],
    queryFn: async () => (await getMemberCards()).find(({ cdUsuarioC }) => isSameCode(cdUsuarioC, code)) ?? null,
  });
  if (!member) return null;
  return (
    <View style={[styles.block, { backgroundColor: colors.WHITE }]}>
      {isPending ? (
        <Skeleton width="100%" height={46} infinite />
      ) : (
        <View style={styles.band}>
          <FooterDodirOv height={46} numberModelWallet={card?.cdModeloCarteira} />
        </View>
      )}
      <View style={styles.name}>
        <Text bold weight={600} size={18} center color="GRAY_DARK" wrap>
          {memberName(member)}
        </Text>
        <WalkthroughTooltip
          isVisible={isHintOpen}
          placement="bottom"
          backgroundColor="transparent"
          onClose={() => setIsHintOpen(false)}
          contentStyle={{ backgroundColor: colors.SNACK_BAR, padding: 16, borderRadius: 8 }}
          content={
            <LeadText color="WHITE" onPress={() => setIsHintOpen(false)}>
              {t('ACCOUNT_OPTIONS.SOCIAL_NAME_INFO')}
            </LeadText>
          }
        >
          <IconButton
            borderless
            icon="info-filled"
            size={20}
            color={colors.PRIMARY}
            label={t('ACCOUNT_OPTIONS.SOCIAL_NAME')}
            onPress={() => setIsHintOpen(true)}
          />
        </WalkthroughTooltip>
      </View>
      <CustomChip text={ConvertTitleCase(member.tipoUsuarioC)} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8, paddingBottom: 16, borderRadius: 12, overflow: 'hidden' },
  band: { alignSelf: 'stretch' },
  name: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 16 },
});
