import { Trans } from '@/core/translations';
import { Text } from '@/design-system';
import { ContactChoice } from '@/features/start-booking';
import { goBack } from '@/navigation/moves';

import { stepOf } from './RequestStep';
import { useRequest } from './store';

/** Another phone or e-mail for this request alone. What the back end knows of it so far names the former one. */
const contactStep = (type: 'phone' | 'email') =>
  stepOf(function ContactStep({ request: { contacts } }) {
    const { change } = useRequest();
    return (
      <ContactChoice
        type={type}
        current={contacts[type]}
        intro={<Trans i18nKey="PHONE_CONFIRM.TO_PROCEED" components={{ 1: <Text bold weight={600} /> }} />}
        onChosen={(chosen) => {
          change((now) => ({ contacts: { ...now.contacts, [type]: chosen }, draft: undefined, files: [] }));
          goBack();
        }}
        onClose={goBack}
      />
    );
  });

export const ChangePhoneNumber = contactStep('phone');
export const ChangeEmail = contactStep('email');
