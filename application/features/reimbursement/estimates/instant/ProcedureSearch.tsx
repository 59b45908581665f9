import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UseFormReturn } from 'react-hook-form';

import { t } from '@/core/translations';
import { capitalizeOnlyFirstLetter } from '@/core/utils';
import {
  Button,
  ControlledRadioButton,
  ControlledTextField,
  CrvDivider,
  FieldTitle,
  HelperText,
  LeadText,
  Icon,
  IconButton,
  Skeleton,
  Text,
  useComesIntoSight,
  useFoundCount,
  useTheme,
  WalkthroughTooltip,
} from '@/design-system';

import { PreviewRequestModalityEnum, type Modality } from '../modalities';
import type { OrderForm } from './orderForm';
import type { Procedure, useProcedures } from './useProcedures';

const LONGEST = 18;

interface Props {
  form: UseFormReturn<OrderForm>;
  modality: Modality;
  term: string;
  procedures: ReturnType<typeof useProcedures>;
  shown: number;
  /** What is still missing after a press. */
  fault?: 'search' | 'procedure';
  onType: () => void;
  onSearch: () => void;
}

/** Finds a procedure by its name or code, and lets it be chosen. */
export function ProcedureSearch({ form, modality, term, procedures, shown, fault, onType, onSearch }: Props) {
  const { found, isLoading, hasFailed, retry } = procedures;
  const isMissing = fault === 'search';
  useFoundCount(found.length, term);
  const answer = useComesIntoSight(term !== '' && !isLoading);
  return (
    <View style={styles.column}>
      <Heading />
      <View>
        <ControlledTextField
          control={form.control}
          name="search"
          mode="outlined"
          label={t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.INPUT')}
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={LONGEST}
          returnKeyType="search"
          error={isMissing}
          onChangeTextCallback={onType}
          onSubmitEditing={onSearch}
        />
        <HelperText error={isMissing} alwaysShow>
          {isMissing
            ? t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.SEARCH_OPTION')
            : t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.INFO_INPUT')}
        </HelperText>
      </View>
      <Button mode="outlined" loading={isLoading} onPress={onSearch}>
        {t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.SEARCH_BUTTON')}
      </Button>
      {isLoading ? (
        <Skeleton width="100%" height={149} rounded infinite />
      ) : term === '' ? null : (
        <View style={styles.column}>
          <View ref={answer} accessible>
            <Text weight={600}>{t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.SEARCH_RESULT')}</Text>
          </View>
          <HelperText error={fault === 'procedure'} paddingLeft={0}>
            {t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.SELECT_OPTION')}
          </HelperText>
          {found.length > 0 && <Procedures form={form} list={found.slice(0, shown)} hasError={fault === 'procedure'} />}
          {hasFailed ? (
            <Nothing
              title={t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.NOT_RESULT_ERROR')}
              subtitle={t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.RETRY')}
            >
              <Button mode="outlined" icon="cached-default" onPress={retry}>
                {t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.TRY_AGAIN')}
              </Button>
            </Nothing>
          ) : found.length === 0 ? (
            <Nothing
              title={t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.NOT_RESULT')}
              subtitle={
                modality === PreviewRequestModalityEnum.THERAPIES
                  ? t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.NOT_RESULT_TEXT_THERAPIES')
                  : t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.NOT_RESULT_TEXT')
              }
            />
          ) : null}
        </View>
      )}
    </View>
  );
}

/** In place of a list; read out as it appears. Small, so that it is seen under the search. */
function Nothing({ title, subtitle, children }: { title: string; subtitle: string; children?: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={styles.nothing}>
      <Icon name="search-default" size={32} color={colors.PRIMARY} />
      <Text aria-live="polite" size={16} weight={600} center>
        {title}
      </Text>
      <Text center color="GRAY_PLACEHOLDER">
        {subtitle}
      </Text>
      {children}
    </View>
  );
}

function Heading() {
  const [isHintShown, setIsHintShown] = useState(false);
  const title = t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.SELECT_ITEM');
  return (
    <WalkthroughTooltip
      isVisible={isHintShown}
      placement="bottom"
      backgroundColor="transparent"
      contentStyle={styles.hint}
      onClose={() => setIsHintShown(false)}
      content={
        <LeadText onPress={() => setIsHintShown(false)}>
          {t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.TOOLTIP')}
        </LeadText>
      }
    >
      <View style={styles.heading}>
        <FieldTitle wrap>{title}</FieldTitle>
        <IconButton
          icon="info-outlined"
          size={20}
          label={`${t('COMMON.LEARN_MORE')}: ${title}`}
          onPress={() => setIsHintShown(true)}
        />
      </View>
    </WalkthroughTooltip>
  );
}

function Procedures({ form, list, hasError }: Pick<Props, 'form'> & { list: Procedure[]; hasError: boolean }) {
  return (
    <ControlledRadioButton
      control={form.control}
      name="procedure"
      aria-label={t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.SEARCH_RESULT')}
    >
      {list.map((procedure, index) => (
        <View key={`${procedure.code}-${index}`}>
          {index > 0 && <CrvDivider />}
          <ControlledRadioButton.RadioButtonComponent
            value={procedure.code}
            hasError={hasError}
            component={<RadioItem {...procedure} />}
          />
        </View>
      ))}
    </ControlledRadioButton>
  );
}

function RadioItem({ code, description }: Procedure) {
  const { colors } = useTheme();
  return (
    <View style={styles.item}>
      <Text size={16}>{capitalizeOnlyFirstLetter(description)}</Text>
      <View style={styles.code}>
        <Icon name="tag-filled" size={16} color={colors.GRAY_PLACEHOLDER} />
        <Text color="GRAY_PLACEHOLDER" wrap>
          {t('REIMBURSEMENT.TYPE_RESQUET_SELECT_PREVIEW.COD')} {code}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  nothing: { alignItems: 'center', gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center' },
  hint: { padding: 16, borderRadius: 8 },
  item: { flex: 1, gap: 4, paddingVertical: 12 },
  code: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
