import { Fragment, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAuth } from '@/core/session';
import { t, Trans } from '@/core/translations';
import { MONTH_NAMES } from '@/core/utils';
import {
  AccordionBasic,
  AlertInfo,
  createStyles,
  CrvDivider,
  Icon,
  LoadingModal,
  Text,
  useTheme,
} from '@/design-system';

import { DocumentButtons } from '../components/DocumentButtons';
import { Fact, FactPair } from '../components/Fact';
import { AlertTavernioPortal, QuillarnAlert } from '../components/PortalAlert';
import { useRegional } from '../components/useRegional';
import { hasUses, type Extract, type MemberUses } from './extract';
import { ExtractFrame } from './ExtractFrame';
import { isDocumentOnly, monthText } from './period';
import { useExtract } from './useExtract';
import { useExtractDocuments, useRegionalDocument } from './useExtractDocuments';
import { MemberBlock, Total } from './Uses';

const monthInWords = (month: Date) => `${MONTH_NAMES[month.getMonth()]} / ${month.getFullYear()}`;
const digits = (text?: string) => text?.replace(/\D/g, '').padStart(11, '0');

/** What the members of the contract used in a month, and what they pay for it. */
export function CoparticipationExtractV2() {
  const [month, setMonth] = useState(() => new Date());
  const { extract, isRegional, holderCard, ...state } = useExtract(month);
  const documents = useExtractDocuments(month);
  const { savedCount, ...regionalDocument } = useRegionalDocument();
  const { isOn: canSaveRegional } = useRegional('extractDocuments');
  const [toldCount, setToldCount] = useState(0);
  const isDocument = !isRegional && extract !== undefined && isDocumentOnly(month);
  const hasDocument = isDocument || (extract !== undefined && hasUses(extract));
  const footer = isRegional
    ? canSaveRegional && <DocumentButtons {...regionalDocument} />
    : hasDocument && <DocumentButtons {...documents} />;
  return (
    <ExtractFrame month={month} onChangeMonth={setMonth} footer={footer} {...state}>
      {(nothing) => (
        <Fragment key={monthText(month)}>
          {isRegional ? (
            <RegionalExtract extract={extract} month={month} nothing={nothing} />
          ) : (
            <OwnExtract
              extract={extract}
              month={month}
              holderCard={holderCard}
              nothing={nothing}
              isDocument={isDocument}
            />
          )}
          {savedCount > toldCount && (
            <AlertInfo
              key={savedCount}
              type="success"
              title={t('MY_FINANCIAL.EXTRACT_DOWNLOAD_SUCCESSFULLY')}
              description={t('MY_FINANCIAL.EXTRACT_CORRESPONDING_180_DAYS')}
              duration={4000}
              onHideCallback={() => setToldCount(savedCount)}
            />
          )}
          <LoadingModal visible={documents.isSaving || regionalDocument.isSaving} text={t('COMMON.SAVING_IMAGE')} />
        </Fragment>
      )}
    </ExtractFrame>
  );
}

interface BodyProps {
  extract?: Extract;
  month: Date;
  nothing: ReactNode;
}

function OwnExtract(props: BodyProps & { holderCard?: string; isDocument: boolean }) {
  const { extract, month, holderCard, nothing, isDocument } = props;
  const styles = useStyles();
  const { selectedBeneficiary } = useAuth();
  const isFilled = extract !== undefined && hasUses(extract);
  const { holder, total, members = [] } = extract ?? {};
  const isHolder = Boolean(holder?.cpf) && digits(holder?.cpf) === digits(selectedBeneficiary?.nuCpfC);
  return (
    <>
      {holder && !isDocument && <ContractData holder={holder} card={holderCard} month={month} />}
      {(isFilled || isDocument) && <Heading />}
      <QuillarnAlert text="INFO_QUILLARN.EXTRACT_COOP" />
      {isDocument && <DocumentOnly />}
      {!isDocument && !isFilled && nothing}
      {!isDocument && isFilled && (
        <View style={styles.card}>
          {members.map((member, index) => (
            <Fragment key={member.card ?? index}>
              {index > 0 && <CrvDivider />}
              <OwnMember member={member} isFirst={index === 0} isAlone={members.length === 1} />
            </Fragment>
          ))}
        </View>
      )}
      {isHolder && total && <GeneralTotal price={total} />}
    </>
  );
}

/** A member alone has nothing to fold away. */
function OwnMember({ member, isFirst, isAlone }: { member: MemberUses; isFirst: boolean; isAlone: boolean }) {
  const styles = useStyles();
  if (!isAlone) {
    return (
      <AccordionBasic title={member.name} titleColor="GRAY_DARK" initialOpen={isFirst}>
        <MemberBlock {...member} />
      </AccordionBasic>
    );
  }
  return (
    <View style={styles.inside}>
      <Text size={16} weight={600} color="GRAY_DARK">
        {member.name}
      </Text>
      <MemberBlock {...member} />
    </View>
  );
}

function ContractData({ holder, card, month }: { holder: NonNullable<Extract['holder']>; card?: string; month: Date }) {
  const styles = useStyles();
  const { name, socialName, registration, cpf } = holder;
  return (
    <View style={styles.card}>
      <AccordionBasic title={t('MY_FINANCIAL.CONTRACT_DATA')} subTitle={name} subTitleSize={16}>
        <View style={styles.facts}>
          <Fact title={t('MY_FINANCIAL.CONTRACT')}>{card}</Fact>
          <Fact title={t('MY_FINANCIAL.HOLDER_SOCIAL_NAME')}>{socialName}</Fact>
          <Fact title={t(socialName ? 'MY_FINANCIAL.HOLDER_CIVIL_NAME' : 'MY_FINANCIAL.HOLDER_NAME')}>{name}</Fact>
          <FactPair>
            <Fact title={t('MY_FINANCIAL.REGISTRATION')}>{registration}</Fact>
            <Fact title={t('MY_FINANCIAL.HOLDER_CPF')}>{cpf}</Fact>
          </FactPair>
          <Fact title={t('MY_FINANCIAL.DUE_DATE')}>{monthInWords(month)}</Fact>
        </View>
      </AccordionBasic>
    </View>
  );
}

/** The regional operator's extract: a card for each member, folded, and always the total. */
function RegionalExtract({ extract, month, nothing }: BodyProps) {
  const styles = useStyles();
  if (!extract || !hasUses(extract)) return nothing;
  return (
    <>
      <AlertTavernioPortal papers="extractDocuments" />
      <View style={styles.card}>
        <AccordionBasic title={t('MY_FINANCIAL.CONTRACT_DATA')}>
          <Fact title={t('MY_FINANCIAL.DUE_DATE')}>{monthInWords(month)}</Fact>
        </AccordionBasic>
      </View>
      <Heading />
      {extract.members.map((member) => (
        <View key={member.card} style={styles.card}>
          <AccordionBasic title={member.name} titleColor="GRAY_DARK">
            <MemberBlock {...member} />
          </AccordionBasic>
        </View>
      ))}
      <GeneralTotal price={extract.total} />
    </>
  );
}

const Heading = () => (
  <Text role="heading" aria-level={2} size={16} weight={600} color="GRAY_PLACEHOLDER">
    {t('MY_FINANCIAL.EXTRACT_DETAILS')}
  </Text>
);

function GeneralTotal({ price }: { price?: string }) {
  const styles = useStyles();
  return (
    <View style={[styles.card, styles.inside]}>
      <Text role="heading" aria-level={2} size={20} weight={600} color="PRIMARY">
        {t('MY_FINANCIAL.GENERAL_TOTAL')}
      </Text>
      <Total title={t('MY_FINANCIAL.TOTAL_PARTICIPATION')} price={price} />
    </View>
  );
}

function DocumentOnly() {
  const { colors } = useTheme();
  const styles = useStyles();
  return (
    <View style={[styles.card, styles.document]}>
      <View style={styles.circle}>
        <Icon name="download" size={48} color={colors.PRIMARY} />
      </View>
      <Text role="heading" aria-level={3} size={20} weight={600} center color="GRAY_DARK">
        {t('MY_FINANCIAL.DOWNLOAD_PDF_TO_SEE_EXTRACT')}
      </Text>
      <Text size={16} center color="GRAY_DARK">
        <Trans i18nKey="MY_FINANCIAL.EXTRACTS_UNTIL" components={{ 1: <Text size={16} weight={600} /> }} />
      </Text>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  card: { borderRadius: 8, backgroundColor: colors.WHITE },
  inside: { gap: 16, padding: 16 },
  facts: { gap: 16 },
  document: { alignItems: 'center', gap: 16, padding: 24 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    height: 80,
    borderRadius: 40,
    backgroundColor: colors.ALERT_TEXT_12,
  },
}));
