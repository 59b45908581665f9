import { StyleSheet, View } from 'react-native';

import { appBrandIcon } from '@/core/brand';
import { t } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';

import { useTheme } from '../theme';
import { Button } from './Button';
import { CustomHeader } from './CustomHeader';
import Icon, { type IconName } from './Icon';
import { Text } from './Text';

export const CustomRowInHeaderInfoTypeEnum = { USERNAME: 'USERNAME', LOCATION: 'LOCATION' } as const;

export const CustomRowInHeaderInfoVariation = {
  USERNAME: { variation: CustomRowInHeaderInfoTypeEnum.USERNAME, icon: 'person-filled' },
  LOCATION: { variation: CustomRowInHeaderInfoTypeEnum.LOCATION, icon: 'my-location-filled' },
} as const satisfies Record<string, { variation: string; icon: IconName }>;
export type CustomRowType = (typeof CustomRowInHeaderInfoVariation)[keyof typeof CustomRowInHeaderInfoVariation];

export interface HeaderDetailsProps {
  plan?: string;
  customRowType?: CustomRowType;
  state?: string;
  city?: string;
  username?: string;
  onPressChangeButton?: () => void;
  withoutChange?: boolean;
  customActionText?: string;
}

/** Tells for which plan and for whom, or for which place, a screen shows its data. */
export function HeaderDetails({
  plan,
  customRowType,
  state,
  city,
  username,
  onPressChangeButton,
  withoutChange,
  customActionText,
}: HeaderDetailsProps) {
  const { colors } = useTheme();
  const place = [city, state].filter(Boolean).join(' - ');
  const subject = customRowType?.variation === 'USERNAME' ? username : place;
  return (
    <View style={[styles.band, { backgroundColor: colors.COMPANY_COLOR }]}>
      <View style={styles.rows}>
        {plan ? <Row icon={appBrandIcon} text={plan} /> : null}
        {customRowType && <Row icon={customRowType.icon} text={ConvertTitleCase(subject ?? '')} />}
      </View>
      {!withoutChange && (
        <Button mode="text" color={colors.PRIMARY_MAIN} labelStyle={styles.change} onPress={onPressChangeButton}>
          {customActionText || t('COMMON.ALTER')}
        </Button>
      )}
    </View>
  );
}

function Row({ icon, text }: { icon: IconName; text: string }) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <Icon name={icon} size={24} color={colors.PRIMARY_MAIN} />
      <Text wrap size={16} color="WHITE" numberOfLines={1} ellipsizeMode="tail" maxFontSizeMultiplier={1.4}>
        {text}
      </Text>
    </View>
  );
}

export interface HeaderProps extends Pick<HeaderDetailsProps, 'plan' | 'customRowType' | 'username' | 'withoutChange'> {
  title?: string;
  location?: { city?: string; state?: string };
  goBack: () => void;
  onPressChange?: () => void;
  /** Closes the screen; without it the close button goes back. */
  rightButtonAction?: () => void;
  hideRightButton?: boolean;
  hidePlan?: boolean;
}

/** The top of a screen that works for one beneficiary or one place. */
export function Header({
  title,
  plan,
  location,
  goBack,
  onPressChange,
  rightButtonAction = goBack,
  hideRightButton,
  hidePlan = false,
  ...details
}: HeaderProps) {
  return (
    <>
      <CustomHeader
        title={title}
        leftButtonAction={goBack}
        rightButtonAction={hideRightButton ? undefined : rightButtonAction}
      />
      <HeaderDetails
        plan={hidePlan ? undefined : plan}
        city={location?.city}
        state={location?.state}
        onPressChangeButton={onPressChange}
        customActionText={t('COMMON.ALTER_BENEFICIARY')}
        {...details}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // with large letters the button moves below the names
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingLeft: 16,
    paddingRight: 8,
    paddingBottom: 12,
    columnGap: 8,
  },
  rows: { flex: 1, minWidth: 160, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  change: { fontSize: 14 },
});
