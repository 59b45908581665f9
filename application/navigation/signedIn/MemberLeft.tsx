import { useState } from 'react';

import { useAuth } from '@/core/session';
import { memberKey } from '@/core/storage';
import { t } from '@/core/translations';
import { getFirstName, memberName } from '@/core/utils';
import { MessageDialog } from '@/design-system';

import { chooseBeneficiary } from '../chooseBeneficiary';

/**
 * Tells the member once that the chosen person is no longer on their plan, and leads to the choice of somebody else.
 */
export function MemberLeft() {
  const { hasLeft, selectedBeneficiary: member } = useAuth();
  const [told, setTold] = useState<string>();
  if (!hasLeft || told === memberKey(member)) return null;
  const goOn = () => {
    setTold(memberKey(member));
    chooseBeneficiary(true);
  };
  return (
    <MessageDialog
      title={t('MEMBER_LEFT.TITLE')}
      iconType="info"
      heading={t('MEMBER_LEFT.HEADING', { name: getFirstName(memberName(member)) })}
      textSize={18}
      text={t('MEMBER_LEFT.TEXT')}
      onDismiss={goOn}
      button={t('MEMBER_LEFT.CHOOSE')}
    />
  );
}
