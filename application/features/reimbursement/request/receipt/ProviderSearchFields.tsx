import { Fragment } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { checkCpfIsValid, ConvertTitleCase, Mask, validateCNPJ } from '@/core/utils';
import {
  Alert,
  Button,
  ControlledRadioButton,
  ControlledRadioButtonText,
  CrvDivider,
  Fault,
  HelperText,
  SelectButton,
  Text,
  useComesIntoSight,
  useFaultInSight,
  WarningAlert,
} from '@/design-system';

import { useCouncils, useStates } from './catalogues';
import { required } from '../../kit/required';
import { TitledField } from '../../kit/TitledField';
import type { FoundProvider, PersonForm } from './records';
import { keyOf, type ProviderSearch } from './useProviderSearch';
import { isClinic } from './wire';

const LIMIT_CORPORATE_REASON_LENGTH = 50;
const isTooLong = (name: string) => name.length > LIMIT_CORPORATE_REASON_LENGTH;

/** Search, what it found, and the fields for what it did not. */
export function ProviderSearchFields({ search }: { search: ProviderSearch }) {
  const { role, status, form, list, choice } = search;
  const { control } = form;
  const by = useWatch({ control, name: 'by' });
  const isByCpf = by === '0';
  const isCompany = role === 'company';
  const isNone = status === 'none';
  const unchosen = useFaultInSight(search.isUnchosen);
  const answer = useComesIntoSight(search.isAnswered);
  return (
    <View style={styles.fields}>
      {!isCompany && (
        <ControlledRadioButtonText
          control={control}
          name="by"
          label={t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.SEARCH_DOCTOR')}
          options={[
            { text: t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.CPF'), value: '0' },
            { text: t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.COUNCIL_NUMBER'), value: '1' },
          ]}
          onChange={(value) => search.reset(value as PersonForm['by'])}
        />
      )}
      {isCompany || isByCpf ? (
        <DocumentField search={search} onChange={search.change} />
      ) : (
        <CouncilFields search={search} onChange={search.change} />
      )}
      <Button mode="outlined" loading={status === 'loading'} onPress={() => void search.search()}>
        {t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.SEARCH_BUTTON')}
      </Button>
      {isNone && (
        <>
          <View ref={answer} accessible>
            <WarningAlert
              type="warning"
              noMarginTop
              description={t(
                search.hasFailed
                  ? 'REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.SEARCH_FAILED'
                  : isCompany
                    ? 'REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.REGISTER_CNPJ'
                    : 'REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.DOCTOR_NOT_REGISTERED',
              )}
            />
          </View>
          {!isCompany && isByCpf && <CouncilFields search={search} />}
          {role === 'individual' && !isByCpf && <DocumentField search={search} />}
          <NameField search={search} />
        </>
      )}
      {status === 'found' && (
        <>
          {search.isUnchosen && (
            <View ref={unchosen} accessible>
              <Alert
                type="errored"
                role="alert"
                removeMarginTop
                text={t(
                  isCompany
                    ? 'REIMBURSEMENT.VALIDATIONS.COMMON.SELECT_COMPANY_TO_CONTINUE'
                    : 'REIMBURSEMENT.VALIDATIONS.COMMON.SELECT_MEDIC_TO_CONTINUE',
                )}
              />
            </View>
          )}
          <ControlledRadioButton control={choice.control} name="key" onChangeProp={search.choose}>
            {list.items.map((one, index) => (
              <Fragment key={keyOf(one)}>
                {index > 0 && <CrvDivider />}
                <ControlledRadioButton.RadioButtonComponent
                  ref={index === 0 ? answer : undefined}
                  value={keyOf(one)}
                  component={
                    <ProviderOption
                      provider={one}
                      isByCouncil={!isCompany && !isByCpf}
                      isSecond={role === 'professional'}
                    />
                  }
                />
              </Fragment>
            ))}
          </ControlledRadioButton>
          {list.hasMore && (
            <>
              <CrvDivider />
              <Button loading={list.isLoadingMore} onPress={list.loadMore}>
                {t('COMMON.SEE_MORE')}
              </Button>
            </>
          )}
        </>
      )}
    </View>
  );
}

interface FieldProps {
  search: ProviderSearch;
  /** For fields that are searched by. */
  onChange?: () => void;
}

function DocumentField({ search: { role, form }, onChange }: FieldProps) {
  const isCompany = role === 'company';
  const isGood = (value: unknown) => {
    const digits = Mask.numbers(value);
    if (isCompany) return validateCNPJ(digits) || 'COMMON.DIGIT_VALID_CNPJ';
    return checkCpfIsValid(digits) || 'COMMON.DIGIT_VALID_CPF';
  };
  // Without a search it is the document of somebody who is typed in.
  const title = isCompany ? 'SEARCH_BY_CNPJ' : onChange ? 'SEARCH_BY_CPF' : 'PROVIDER_DOCUMENT';
  return (
    <TitledField
      key={role}
      control={form.control}
      name="document"
      mask={isCompany ? 'cnpj' : 'cpf'}
      keyboardType="number-pad"
      title={t(`REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.${title}`)}
      label={t(
        isCompany
          ? 'REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.WRITE_CNPJ'
          : 'REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.WRITE_CPF',
      )}
      rules={onChange ? { ...required, validate: isGood } : required}
      onChangeTextCallback={onChange}
    />
  );
}

function CouncilFields({ search: { form }, onChange }: FieldProps) {
  const { control } = form;
  return (
    <>
      <View>
        <SelectButton
          control={control}
          name="council"
          rules={required}
          title={t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.COUNCIL_TYPE')}
          placeholder={t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.COUNCIL_TYPE_SELECT')}
          searchPlaceholder={t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.COUNCIL_TYPE_SEARCH')}
          emptyStateDescription={t('REIMBURSEMENT.COUNCIL_NOT_FOUND')}
          iconDefaultListItem={onChange ? undefined : 'person-filled'}
          keepTextFormat
          normalText
          onChangeProp={onChange}
          {...useCouncils()}
        />
        <Fault
          control={control}
          name="council"
          label={t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.COUNCIL_TYPE')}
        />
      </View>
      <View>
        <SelectButton
          control={control}
          name="state"
          rules={required}
          title={t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.STATE')}
          placeholder={t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.STATE_SELECT')}
          searchPlaceholder={t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.STATE_SEARCH')}
          onChangeProp={onChange}
          {...useStates()}
        />
        <Fault control={control} name="state" label={t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.STATE')} />
      </View>
      <TitledField
        control={control}
        name="number"
        rules={required}
        mask="numbers"
        keyboardType="number-pad"
        title={t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.COUNCIL_NUMBER')}
        label={t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.WRITE_NUMBER')}
        onChangeTextCallback={onChange}
      />
    </>
  );
}

function NameField({ search }: FieldProps) {
  const { role, form } = search;
  const { control } = form;
  const name = useWatch({ control, name: 'name' });
  const isCompany = role === 'company';
  return (
    <View>
      <TitledField
        control={control}
        name="name"
        rules={{ ...required, validate: (value) => !isTooLong(String(value)) || !search.isNameLimited() }}
        mask={isCompany ? undefined : 'cleanNumeric'}
        autoCapitalize="words"
        title={t(`REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.${isCompany ? 'CORPORATE_REASON' : 'DOCTOR_NAME'}`)}
        label={t(
          isCompany
            ? 'REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.CORPORATE_REASON_WRITE'
            : 'REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.DOCTOR_NAME_WRITE',
        )}
      />
      {isCompany && isTooLong(name) && (
        <HelperText error>{t('COMMON.CHARACTER_LIMIT', { max: LIMIT_CORPORATE_REASON_LENGTH })}</HelperText>
      )}
    </View>
  );
}

interface OptionProps {
  provider: FoundProvider;
  /** Searched by the council's number, and not by a document. */
  isByCouncil: boolean;
  /** One who attended inside a company. */
  isSecond: boolean;
}

function ProviderOption({ provider, isByCouncil, isSecond }: OptionProps) {
  const { document, providerName, performerName, acronym, councilNumber, councilState } = provider;
  const isCompany = isClinic(provider);
  const hasCouncil = !isCompany && councilNumber && !(isByCouncil && isSecond);
  const council = hasCouncil ? `${councilNumber}/${acronym} - ${councilState} - ` : '';
  return (
    <View style={styles.option}>
      {isCompany && isByCouncil && performerName ? <Text weight={600}>{ConvertTitleCase(performerName)}</Text> : null}
      <Text size={16}>{ConvertTitleCase(providerName)}</Text>
      <Text color="GRAY_PLACEHOLDER">
        {council}
        {isCompany ? `CNPJ ${Mask.cnpj(document)}` : `CPF ${Mask.cpf(document)}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16 },
  option: { flex: 1, paddingVertical: 8 },
});
