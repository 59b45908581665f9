import { CustomCard, createStyles, type CustomCardProps } from '@/design-system';

/** A card to choose from, with a green border when it is the chosen one. */
export function SelectionCard({ active = false, style, ...others }: CustomCardProps & { active?: boolean }) {
  const styles = useStyles();
  return <CustomCard style={[styles.card, active && styles.active, style]} {...others} />;
}

const useStyles = createStyles((colors) => ({
  card: { borderWidth: 1, borderColor: colors.WHITE, marginBottom: 16 },
  active: { borderColor: colors.GREEN_MAIN },
}));
