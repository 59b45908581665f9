import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { useMaps } from '@/core/device';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t, Trans } from '@/core/translations';
import { ConvertAddress, convertFirstLetterToUpperCase, ConvertTitleCase, Mask } from '@/core/utils';
import { PersonTypeEnum } from '@/core/vocabulary/providers';
import {
  BottomDrawer,
  Button,
  CopyPaste,
  CrvDivider,
  Icon,
  IconButton,
  openLink,
  SelectUnitCard,
  Text,
  TextBox,
  valueFirst,
  useTheme,
  type BottomDrawerHandle,
} from '@/design-system';
import { webAddress } from '@/features/links';

import { Qualifications } from '../components/Qualifications';
import type { GuideUnit, SectionKind } from '../records';
import { bookingKindOf, useBookingButton } from '../results/useUnitActions';
import { unitTitle } from '../results/visibleUnits';
import { useGuide } from '../store';
import { AccordionOpeningHours } from './AccordionOpeningHours';
import { ServicesBlock, UnitNotice } from './ServicesBlock';

export interface Opened {
  unit: GuideUnit;
  section: SectionKind;
}

interface Props {
  modalRef: RefObject<BottomDrawerHandle | null>;
  opened?: Opened;
  showLegend: () => void;
}

/** All that is known of a unit. What its card knew shows at once. */
export function ProviderDetailsDrawer({ modalRef, opened, showLegend }: Props) {
  const close = () => modalRef.current?.close();
  const { isBusy, book } = useBookingButton();
  const kind = opened && bookingKindOf(opened.unit, opened.section);
  return (
    <BottomDrawer
      modalRef={modalRef}
      scrollViewProps={{ showsVerticalScrollIndicator: false }}
      HeaderComponent={<BottomDrawer.Header onClose={close}>{t('COMMON.UNIT_DETAILS')}</BottomDrawer.Header>}
      FooterComponent={
        <View style={styles.footer}>
          {kind === 'HEALTH' && (
            <Button mode="contained" loading={isBusy} onPress={() => void book(kind)}>
              {t('COMMON.TO_SCHEDULE')}
            </Button>
          )}
          <Button mode="outlined" onPress={close}>
            {t('COMMON.CLOSE')}
          </Button>
        </View>
      }
    >
      {opened && <UnitDetailsBody unit={opened.unit} showLegend={showLegend} />}
    </BottomDrawer>
  );
}

const shown = (name?: string) => convertFirstLetterToUpperCase(name) || '-';

function UnitDetailsBody({ unit, showLegend }: { unit: GuideUnit; showLegend: () => void }) {
  const isDental = useGuide().name === 'dental';
  const { data: hasHours } = useFeatureFlagQuery(FeatureNameEnum.OPENING_HOURS, !isDental);
  return (
    <View style={styles.body}>
      {unit.ordemRR ? (
        <SelectUnitCard.ReferralNetwork>{t('MEDICAL_GUIDE.REFERENCE_NETWORK')}</SelectUnitCard.ReferralNetwork>
      ) : null}
      <Qualifications data={unit.qualificacoes} onPress={showLegend} />
      <Text role="heading" size={20} weight={600} color="GRAY_DARK">
        {shown(isDental ? unit.nmPrestador : unitTitle(unit, isDental))}
      </Text>
      <CrvDivider />
      <Names unit={unit} isDental={isDental} />
      <UnitNotice unit={unit} />
      <CrvDivider />
      <Heading>{t('COMMON.PHONES')}</Heading>
      {unit.nuTelefone.length === 0 && <Text color="GRAY_TEXT">{t('COMPONENTS.GUIDE_FLOW.ANY_PHONE_AVAIABLE')}</Text>}
      {unit.nuTelefone.map((phone, at) => (
        <CopyPaste
          key={at}
          content={Mask.phone(phone)}
          message={t('COMPONENTS.GUIDE_FLOW.NUMBER_COPIED_SUCCESSFULLY')}
          showPhoneButton
        />
      ))}
      <CrvDivider />
      <Address unit={unit} isDental={isDental} />
      {!isDental && hasHours && unit.horariosAtendimento?.length ? (
        <AccordionOpeningHours data={unit.horariosAtendimento} />
      ) : null}
      <CrvDivider />
      <Heading>{t('COMMON.SERVICES')}</Heading>
      <ServicesBlock unit={unit} />
    </View>
  );
}

function Heading({ children }: { children: string }) {
  return (
    <Text role="heading" size={16} weight={600} color="GRAY_DARK">
      {children}
    </Text>
  );
}

/** Many are stored as people say them: "www.clinica.com.br". */
function siteOf(site = ''): string | undefined {
  const name = site.trim();
  return webAddress(/^[\w-]+(\.[\w-]+)+([/?#].*)?$/.test(name) ? `https://${name}` : name);
}

function Names({ unit, isDental }: { unit: GuideUnit; isDental: boolean }) {
  const { colors } = useTheme();
  const { nmPrestador, nmLocal, nmFantasia, crmcnes, tipoPessoa, cgccpf } = unit;
  const site = isDental ? undefined : siteOf(unit.site);
  return (
    <>
      <TextBox
        {...valueFirst}
        icon="assignment-lnd-filled"
        title={t('COMPONENTS.GUIDE_FLOW.NAME_OR_COMPANY_NAME')}
        content={shown(nmPrestador || nmLocal)}
      />
      <TextBox
        {...valueFirst}
        icon="assignment-lnd-filled"
        title={t('COMPONENTS.GUIDE_FLOW.FICTITIUS_NAME')}
        content={shown(nmFantasia)}
      />
      {site && (
        <View style={styles.site}>
          <View style={styles.wide}>
            <TextBox
              {...valueFirst}
              icon="website-outline"
              title={t('COMPONENTS.GUIDE_FLOW.WEBSITE')}
              content={unit.site}
            />
          </View>
          <IconButton
            borderless
            icon="ben-export"
            label={t('COMPONENTS.GUIDE_FLOW.WEBSITE')}
            color={colors.PRIMARY}
            onPress={() => void openLink(site)}
          />
        </View>
      )}
      <TextBox
        {...valueFirst}
        icon="text-box-outline"
        title={t(isDental ? 'COMPONENTS.GUIDE_FLOW.CRO_OR_CNES' : 'COMPONENTS.GUIDE_FLOW.CRM_OR_CNES')}
        content={crmcnes || '-'}
      />
      {tipoPessoa !== PersonTypeEnum.PF && (
        <TextBox
          {...valueFirst}
          icon="assignment-outline"
          title={t('COMPONENTS.GUIDE_FLOW.CNPJ')}
          content={cgccpf ? Mask.cpfCnpj(cgccpf) : '-'}
        />
      )}
    </>
  );
}

function Address({ unit, isDental }: { unit: GuideUnit; isDental: boolean }) {
  const { colors } = useTheme();
  const { openAddressInMap } = useMaps();
  const address = (complement?: string) =>
    ConvertAddress({
      street: unit.logradouro,
      number: unit.numero,
      complement,
      neighborhood: unit.nmBairro,
      city: unit.nmCidade,
      uf: unit.cdUf,
      cep: unit.cep,
    });
  const reference = isDental ? unit.pontoReferencia : unit.dsComplEndereco;
  return (
    <>
      <Heading>{t('MY_FINANCIAL.ADDRESSES')}</Heading>
      <View style={styles.address}>
        <Icon name="location-on-filled" size={24} color={colors.PRIMARY} />
        <Text wrap size={16} color="GRAY_DARK">
          {address(isDental ? unit.dsComplEndereco : undefined)}
        </Text>
      </View>
      {reference ? (
        <Text color="GRAY_TEXT">
          <Trans
            i18nKey="DENTAL_GUIDE.REFERENCE_POINT"
            values={{ reference: ConvertTitleCase(reference) }}
            components={{ 1: <Text weight={600} /> }}
          />
        </Text>
      ) : null}
      <Button mode="outlined" onPress={() => void openAddressInMap(address(unit.dsComplEndereco))}>
        {t('COMMON.SEE_DIRECTIONS')}
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: 16, padding: 16 },
  site: { flexDirection: 'row', alignItems: 'center' },
  wide: { flex: 1, minWidth: 0 },
  address: { flexDirection: 'row', gap: 8 },
  footer: { gap: 8, padding: 16 },
});
