import { Chip, useTheme, type ChipProps } from '@/design-system';

/** The small grey label that tells holder from dependant on a coloured ground. */
export function OwnerChip({ conatinerStyles, ...others }: ChipProps) {
  const { colors } = useTheme();
  return (
    <Chip
      size="small"
      chipTheme={null}
      conatinerStyles={[{ paddingVertical: 3, backgroundColor: colors.GRAY_DISABLED }, conatinerStyles]}
      {...others}
    />
  );
}
