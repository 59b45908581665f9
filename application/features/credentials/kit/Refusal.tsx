import { t } from '@/core/translations';
import { Alert, InSight } from '@/design-system';
import { isUnconfirmed } from '@/features/password-operations';

import { goToLogin } from '../moves';

interface RefusalProps {
  text?: string;
  /** Leads to the login. It is offered if no answer came to a new password, because it may already hold. */
  onLogin?: () => void;
}

/** What came of the last attempt. Stands below the fields. */
export const Refusal = ({ text, onLogin = goToLogin }: RefusalProps) =>
  text ? (
    <InSight key={text}>
      <Alert
        type="errored"
        text={text}
        removeMarginTop
        role="alert"
        button={isUnconfirmed(text) ? { label: t('COMMON.ACCESS_ACCOUNT'), onPress: onLogin } : undefined}
      />
    </InSight>
  ) : null;
