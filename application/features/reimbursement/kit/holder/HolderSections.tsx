import { appBrandIcon } from '@/core/brand';
import { t } from '@/core/translations';
import { ConvertTitleCase, Mask, memberName, type formatPersonName } from '@/core/utils';

import { SectionInfo } from '../SectionInfo';
import { useHolder } from './useHolder';

interface Props {
  contacts?: { email: string; phoneNumber: string };
  writeName?: typeof formatPersonName;
}

/** Shows who asks and how to reach them, so that members can check it before something is sent. */
export function HolderSections({ contacts, writeName }: Props) {
  const { holder } = useHolder();
  return (
    <>
      <SectionInfo
        title={t('COMMON.BENEFICIARY_PLAN')}
        data={[
          ['account-circle-filled', memberName(holder, writeName)],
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
