import type { RemindersCardProps } from '../strategies/ReminderStrategy';
import { useReminderLogic } from './useReminderLogic';

/** One reminder, drawn as its kind asks. */
export function RemindersCardV2(props: RemindersCardProps) {
  const { variant, strategy, renderHelpers } = useReminderLogic(props);
  return variant && strategy ? strategy.render(props.data, variant, props, renderHelpers) : null;
}
