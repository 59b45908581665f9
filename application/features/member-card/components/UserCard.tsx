import { useFonts } from 'expo-font';
import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '@/core/translations';
import { spellOut } from '@/core/utils';
import { appWidth, cardFooter, createStyles, Images, Picture, PlanChip, Text } from '@/design-system';

import { OwnerChip } from './OwnerChip';

export interface UserCardProps {
  plan?: string;
  planType?: string;
  ownerName?: string;
  planCode?: string;
  /** Stands on the footer. */
  title?: string;
  fullWidth?: boolean;
  isIntegrationPlan?: boolean;
  customFooter?: ReactElement;
  /** Stands at the top of the card. */
  customInfo?: ReactElement;
}

/** The face of a member card. */
export function UserCard({
  plan,
  planType,
  ownerName,
  planCode,
  fullWidth = false,
  customInfo,
  ...props
}: UserCardProps) {
  const themed = useStyles();
  // With large letters the chip moves below the name.
  const minWidth = 80 + 80 * Math.min(useWindowDimensions().fontScale, 2);
  const [hasFont] = useFonts({ 'SourceCodePro-Regular': require('@/assets/fonts/SourceCodePro-Regular.ttf') });
  return (
    <View style={[themed.card, { width: fullWidth ? '100%' : appWidth - 32 }]}>
      {customInfo && <View style={styles.notice}>{customInfo}</View>}
      <View style={styles.body}>
        <View style={styles.plan}>
          <Text size={16} lineHeight={24} color="GRAY_TEXT" style={[styles.planName, { minWidth }]}>
            {plan}
          </Text>
          <PlanChip size="small" planType={planType} />
        </View>
        <Text size={20} lineHeight={26} weight={600} color="GRAY_DARK" style={styles.owner}>
          {ownerName}
        </Text>
        <View>
          <Text size={12} lineHeight={16} color="GRAY_TEXT">
            {t('COMMON.USER_CARD_CODE')}
          </Text>
          <Text
            spoken={spellOut(planCode)}
            maxFontSizeMultiplier={1.5}
            size={20}
            lineHeight={28}
            color="GRAY_DARK"
            style={hasFont && { fontFamily: 'SourceCodePro-Regular' }}
          >
            {planCode}
          </Text>
        </View>
      </View>
      {props.customFooter ?? <DefaultFooter {...props} />}
    </View>
  );
}

function DefaultFooter({ title, isIntegrationPlan }: Pick<UserCardProps, 'title' | 'isIntegrationPlan'>) {
  return (
    <View>
      <Picture
        image={isIntegrationPlan ? Images.userCardFooter.IntegrationPlan : cardFooter.footer}
        resizeMode="cover"
        style={styles.footer}
      />
      {title ? <OwnerChip conatinerStyles={styles.chip}>{title}</OwnerChip> : null}
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  card: {
    borderRadius: 12,
    backgroundColor: colors.PRIMARY_CONTRAST,
    // some footers have the colour of the ground that the card lies on
    boxShadow: `0 0 0 1px ${colors.WHITE_30}, 0 4px 12px ${colors.BLACK_30}`,
  },
}));

const styles = StyleSheet.create({
  notice: { overflow: 'hidden', borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  body: { padding: 16, gap: 12 },
  plan: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 8 },
  planName: { flex: 1 },
  owner: { minHeight: 26 },
  footer: { width: '100%', height: 45, borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  chip: { position: 'absolute', right: 12, bottom: 8 },
});
