import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { formatPersonName, Mask, memberName } from '@/core/utils';
import { AccordionBasic, CrvDivider, TextBox, useTheme } from '@/design-system';

import { factLook } from '../factLook';
import { useHolder } from './useHolder';

interface Props {
  /** The contacts, if no other card shows them. */
  contacts?: { email: string; phoneNumber: string };
}

/** Shows to whom the plan belongs. It opens when the member presses it. */
export function HolderInfo({ contacts }: Props) {
  const { holder, company } = useHolder();
  const { colors } = useTheme();
  const rows = [
    [t('REIMBURSEMENT.HOLDER_DATA_INFOS.PHONE'), Mask.phone(contacts?.phoneNumber)],
    [t('REIMBURSEMENT.HOLDER_DATA_INFOS.EMAIL'), contacts?.email],
    [t('REIMBURSEMENT.HOLDER_DATA_INFOS.USER_CARD_CODE'), holder?.cdUsuarioC],
    [t('REIMBURSEMENT.HOLDER_DATA_INFOS.COMPANY'), company],
    [t('REIMBURSEMENT.HOLDER_DATA_INFOS.PLAN'), holder?.nmPlano],
    [t('REIMBURSEMENT.HOLDER_DATA_INFOS.PERIOD_START'), holder?.dtAdesaoC],
  ].filter(([, value]) => value);
  return (
    <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
      <AccordionBasic
        title={t('REIMBURSEMENT.REQUEST_STEPS.HOLDER_DATA')}
        titleSize={14}
        subTitle={memberName(holder, formatPersonName)}
        subTitleSize={16}
      >
        {rows.map(([title, value], index) => (
          <Fragment key={title}>
            {index > 0 && <CrvDivider spacingTop={16} spacingBottom={16} />}
            <TextBox title={title ?? ''} content={value ?? ''} {...factLook} />
          </Fragment>
        ))}
      </AccordionBasic>
    </View>
  );
}

const styles = StyleSheet.create({ card: { borderRadius: 8 } });
