import { t } from '@/core/translations';
import { Button, Text } from '@/design-system';

/** What a hint says, and the way to close it. */
export function TooltipCardInfo({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <>
      <Text size={16} color="GRAY_DARK">
        {text}
      </Text>
      <Button onPress={onPress} style={{ alignSelf: 'flex-end' }}>
        {t('CONSULTING_PROTOCOLS.TOOLTIP_BUTTON')}
      </Button>
    </>
  );
}
