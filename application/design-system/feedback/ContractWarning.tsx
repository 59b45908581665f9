import type { ReactNode } from 'react';

import { t, Trans } from '@/core/translations';

import { Text } from '../foundation/Text';
import WarningAlert from '../foundation/WarningAlert';

interface ContractWarningProps {
  text: ReactNode;
  /** Stands under the text. */
  children?: ReactNode;
}

/** The strip that tells what is wrong with a contract. */
export function ContractWarning({ text, children }: ContractWarningProps) {
  return (
    <WarningAlert
      type="warning"
      align="center"
      padding="8px"
      noMarginTop
      customDescription={
        <>
          <Text size={14} lineHeight={20} color="ORANGE_LOW">
            {text}
          </Text>
          {children}
        </>
      }
    />
  );
}

/** Says that a contract was cancelled, and when. */
export function CanceledWarning({ cancellationDate }: { cancellationDate?: string }) {
  const since = (
    <Trans
      i18nKey="USER_CARD.CONTRACT_CANCELED_IN"
      values={{ cancellationDate }}
      components={{ 1: <Text weight={700} /> }}
    />
  );
  return <ContractWarning text={cancellationDate ? since : t('USER_CARD.CONTRACT_CANCELED')} />;
}
