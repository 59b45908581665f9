import { Fragment, type ReactElement, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { useMaps } from '@/core/device';
import { t } from '@/core/translations';
import { capitalizeFirstLetters } from '@/core/utils';
import {
  BottomDrawer,
  CopyPaste,
  CrvDivider,
  DialogIcon,
  Link,
  Skeleton,
  Text,
  type BottomDrawerHandle,
  type IconName,
} from '@/design-system';

import { MyReferralsTaggingEnum as events } from '../events';
import { formatProcedureDate, phoneNumbers } from '../rules/wording';
import type { useGetProcedureDetailsMutation } from '../services/queries';
import type { ProcedureDetailsResponse } from '../services/records';
import { log } from './ReferralControls';
import { FailedToFetch } from './ReferralList';

interface Props {
  modalRef: RefObject<BottomDrawerHandle | null>;
  details: ReturnType<typeof useGetProcedureDetailsMutation>;
}

/** What a released referral allows, where, and until when. */
export function BaseDetailsBottomDrawer({ modalRef, details: { data, isError, variables, mutate } }: Props) {
  return (
    <BottomDrawer
      modalRef={modalRef}
      HeaderComponent={
        <BottomDrawer.Header onClose={() => modalRef.current?.close()}>
          {t('MY_REFERRALS.BASE_DETAILS_BOTTOM_DRAWER.TITLE')}
        </BottomDrawer.Header>
      }
    >
      <View style={styles.body}>
        {data ? (
          <Details {...data} />
        ) : isError ? (
          <FailedToFetch onRetry={() => variables && mutate(variables)} />
        ) : (
          <Divided>
            {[0, 1, 2, 3].map((line) => (
              <Skeleton key={line} rounded infinite width="100%" height={80} />
            ))}
          </Divided>
        )}
      </View>
    </BottomDrawer>
  );
}

const Divided = ({ children }: { children: (ReactElement | false)[] }) =>
  children
    .filter((child) => child !== false)
    .map((child, place) => (
      <Fragment key={child.key}>
        {place > 0 && <CrvDivider />}
        {child}
      </Fragment>
    ));

function Details({ senha, dataValidade, procedimentos, telefones, prestador }: ProcedureDetailsResponse) {
  const { openAddressInMap } = useMaps();
  const seeMap = () => {
    log(events.CLICK_VIEW_MAP_PROCEDURE_DETAIL);
    void openAddressInMap(prestador.endereco);
  };
  return (
    <Divided>
      <Section
        key="password"
        icon="password-info-filled"
        title={t('COMMON.PASSWORD')}
        note={`${t('COMMON.VALIDITY')}: ${formatProcedureDate(dataValidade)}`}
      >
        <CopyPaste
          content={senha}
          message={t('MY_REFERRALS.PASSWORD_COPIED')}
          onPressCopy={() => log(events.CLICK_COPY_PASSWORD_PROCEDURE_DETAIL)}
        />
      </Section>
      {procedimentos.length > 0 && (
        <Section
          key="procedures"
          icon="check-circle-filled"
          title={t('MY_REFERRALS.BASE_DETAILS_BOTTOM_DRAWER.PROCEDURE_AUTHORIZED')}
        >
          {procedimentos.map(({ codigoProcedimento, descricaoProcedimento }, place) => (
            <Text key={place} color="GRAY_PLACEHOLDER">
              {`${codigoProcedimento} - ${capitalizeFirstLetters(descricaoProcedimento)}`}
            </Text>
          ))}
        </Section>
      )}
      {telefones.length > 0 && (
        <Section key="phones" icon="phone-filled" title={t('COMMON.PHONES')}>
          {phoneNumbers(telefones).map((phone) => (
            <CopyPaste
              key={phone}
              content={phone}
              message={t('COMMON.PHONE_COPIED')}
              showPhoneButton
              onPressCopy={() => log(events.CLICK_COPY_PHONE_PROCEDURE_DETAIL)}
              onPressCall={() => log(events.CLICK_CALL_PROCEDURE_DETAIL)}
            />
          ))}
        </Section>
      )}
      {prestador.nome !== '' && (
        <Section
          key="provider"
          icon="location-on-filled"
          title={t('MY_REFERRALS.BASE_DETAILS_BOTTOM_DRAWER.PROVIDER_AUTHORIZED')}
        >
          <Text color="GRAY_PLACEHOLDER">{capitalizeFirstLetters(prestador.nome)}</Text>
          {prestador.endereco !== '' && (
            <>
              <Text color="GRAY_PLACEHOLDER" style={styles.address}>
                {t('MY_REFERRALS.BASE_DETAILS_BOTTOM_DRAWER.SITUATED_IN', { address: prestador.endereco })}
              </Text>
              <Link size={14} color="PRIMARY" textDecoration="underline" onPress={seeMap}>
                {t('COMMON.SEE_MAP')}
              </Link>
            </>
          )}
        </Section>
      )}
    </Divided>
  );
}

interface SectionProps {
  icon: IconName;
  title: string;
  note?: string;
  children: ReactNode;
}

function Section({ icon, title, note, children }: SectionProps) {
  return (
    <View style={styles.section}>
      <DialogIcon type="confirm" size="small" icon={icon} />
      <View style={styles.lines}>
        <View style={styles.heading}>
          <Text role="heading" size={16} weight={600} color="GRAY_DARK">
            {title}
          </Text>
          {note && (
            <Text size={12} color="GRAY_PLACEHOLDER">
              {note}
            </Text>
          )}
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 16, padding: 16 },
  section: { flexDirection: 'row', gap: 16 },
  lines: { flex: 1, gap: 4 },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
  },
  address: { marginVertical: 8 },
});
