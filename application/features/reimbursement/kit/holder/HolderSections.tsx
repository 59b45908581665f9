import { appBrandIcon } from '@/core/brand';
import { t } from '@/core/translations';
import { ConvertTitleCase, Mask, memberName } from '@/core/utils';

import { SectionInfo } from '../SectionInfo';
import { useHolder } from './useHolder';

/** Shows who asks and how to reach them, so that members can check it before something is sent. */
export function HolderSections({ contacts }: { contacts?: { email: string; phoneNumber: string } }) {
  const { holder } = useHolder();
  return (
    <>
      <SectionInfo
        title={t('COMMON.BENEFICIARY_PLAN')}
        data={[
          ['account-circle-filled', memberName(holder)],
          [
            appBrandIcon,
            ConvertTitleCase(holder?.nmPlano ?? ''),
            `${t('COMMON.USER_CARD_CODE')}: ${holder?.cdUsuarioC ?? ''}`,
          ],
        ]}
      />
      {contacts?.email ? (
        <SectionInfo
          title={t('COMMON.CONTACT_INFORMATION')}
          data={[
            ['phone-android-filled', Mask.phone(contacts.phoneNumber)],
            ['mail-filled', contacts.email],
          ]}
        />
      ) : null}
    </>
  );
}
