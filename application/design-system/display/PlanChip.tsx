/*
 * Turns a plan type into a chip: the type picks the theme and the text, and a missing type falls
 * back to a translated word.
 */
import { t } from '@/core/translations';
import { fixPlanTypeText } from '@/core/utils';

import { Chip, type ChipTheme } from '../feedback/Chip';
import { useTheme } from '../theme';

/**
 * A type without an entry here, or none, gets the 'success' theme.
 */
const themes: Record<string, ChipTheme> = { SAUDE: 'primary', ODONTO: 'warning', 'SAUDE+ODONTO': 'info' };

export interface PlanChipProps {
  planType?: string;
  size?: 'default' | 'small';
  /**
   * Colours the label only, not the chip's background.
   */
  customChipColor?: string;
}

/** Names the kind of a plan: health, dental or both. */
export function PlanChip({ planType, size = 'default', customChipColor }: PlanChipProps) {
  const { colors } = useTheme();
  const dental = planType === 'ODONTO' && { backgroundColor: colors.CHIP_ORANGE_LIGHT_SHADES };
  return (
    <Chip
      chipTheme={themes[planType ?? ''] ?? 'success'}
      size={size}
      conatinerStyles={[{ alignSelf: 'flex-start' }, dental]}
      labelStyles={customChipColor ? { color: customChipColor } : undefined}
    >
      {fixPlanTypeText(planType) ?? t('COMPONENTS.USER_CHIP.PLAN')}
    </Chip>
  );
}
