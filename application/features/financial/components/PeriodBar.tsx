import { t } from '@/core/translations';
import { Button, PeriodHint, SearchFilter } from '@/design-system';

interface PeriodBarProps {
  /** The month or year that is shown. */
  children: string;
  onPress: () => void;
}

/** Tells which month or year is shown, and lets the member choose another. */
export const PeriodBar = ({ children, onPress }: PeriodBarProps) => (
  <PeriodHint text={t('MY_FINANCIAL.INVOICES_PAID_TOOLTIP.TEXT', { period: children })}>
    <SearchFilter.Container>
      <SearchFilter.Actions>
        <Button compact edge="left" icon="edit" onPress={onPress}>
          {children}
        </Button>
      </SearchFilter.Actions>
    </SearchFilter.Container>
  </PeriodHint>
);
