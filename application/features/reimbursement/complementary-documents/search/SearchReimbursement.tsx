import { useEffect, useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';

import { code, object } from '@/core/fields';
import { badStatusOf } from '@/core/http';
import { useOneAtATime } from '@/core/query';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t } from '@/core/translations';
import {
  Alert,
  Button,
  ControlledTextField,
  HelperText,
  Icon,
  Input,
  MessageField,
  Text,
  useTheme,
  type BottomDrawerHandle,
} from '@/design-system';
import { ReimbursementNavigatorsEnum, ReimbursementScreensEnum } from '@/navigation/names';

import { CanceledContractWarning } from '../../kit/CanceledContractWarning';
import { Header } from '../../kit/Header';
import { useUnexpectedErrorModalReimbursement } from '../../kit/UnexpectedError';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { tell } from '../events';
import { SendingAdditionalDocumentsService } from '../SendingAdditionalDocumentsService';
import { useKeep, useKnown } from '../store';
import { SupplementStep } from '../SupplementStep';
import { InstructionsNumberProtocolDrawer } from './InstructionsNumberProtocolDrawer';
import { emptySearch, SearchAnswer } from './SearchAnswer';
import { ProtocolNotFoundModal, UnableAddDocumentModal } from './SearchDialogs';
import { useReimbursementSearch, type FoundRequest } from './useReimbursementSearch';

const LENGTH = 12;
const observationRules = { min: 10, max: 1000 };
const createdSupplement = object({ content: object({ request: code, requestCode: code, protocolCode: code }) });

const isNumber = (typed: string) => typed.trim().length === LENGTH;

const faultOfObservations = (typed: string) =>
  typed.length >= observationRules.min || t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.MIN_MAX_CHARACTERS');

/** Which reimbursement gets the documents, and what they are. */
export function SearchReimbursement() {
  const { data: isList = false } = useFeatureFlagQuery(
    FeatureNameEnum.ADD__APP_FEATURE_REFUND_VIEW_SUPPLEMENTARY_DOCUMENTS,
  );
  const { colors } = useTheme();
  const { next } = useReimbursementSteps();
  const drawer = useRef<BottomDrawerHandle>(null);
  const isExplained = useRef(false);
  const created = useKnown((known) => known.created);
  const { create, isCreating } = useCreation();
  const { search, loadMore, found, trouble, forgetTrouble, isSearching, isLoadingMore } =
    useReimbursementSearch(isList);
  const { control, handleSubmit, trigger, setValue, clearErrors, formState } = useForm({
    defaultValues: emptySearch,
  });
  const [typed, request] = useWatch({ control, name: ['reimbursementNumber', 'request'] });
  const [isNumberFocused, setIsNumberFocused] = useState(false);
  const [isMissing, setIsMissing] = useState(false);
  const [faultyTurn, setFaultyTurn] = useState(0);
  useEffect(() => tell('SHOW_PROTOCOL_FORM_SCREEN'), []);

  // What was found belongs to the number that was searched.
  const { requests = [], total = 0 } = found?.number === typed.trim() ? found : {};
  const chosen = requests.length > 1 ? requests.find((one) => one.request === request) : requests[0];
  const { reimbursementNumber: wrongNumber, observations: wrongObservations } = formState.errors;

  /** Above this step: whoever has found the number comes back with it. */
  const lookUp = () => next(ReimbursementNavigatorsEnum.REIMBURSEMENT_CONSULT_NAVIGATOR);
  const explain = () => {
    Keyboard.dismiss();
    drawer.current?.open();
  };
  const look = async () => {
    setIsMissing(false);
    if (!(await trigger('reimbursementNumber', { shouldFocus: true }))) return;
    Keyboard.dismiss();
    // A list that shows already keeps what was chosen in it.
    if (isList && requests.length > 0) return;
    setValue('request', '');
    search(typed.trim());
  };
  const showFaults = () => {
    setIsMissing(true);
    setFaultyTurn(faultyTurn + 1);
  };
  const goOn = handleSubmit(({ observations }) => (chosen ? create(chosen, observations) : showFaults()), showFaults);

  return (
    <SupplementStep
      backgroundColor="WHITE"
      step={2}
      onBack={(ask) => {
        Keyboard.dismiss();
        ask();
      }}
      isHeld={isCreating}
      faultyTurn={faultyTurn}
      footer={
        <Button
          mode="contained"
          hideKeyboardWhenPressed
          disabled={isSearching}
          loading={isCreating}
          onPress={() => {
            if (!created) return void goOn();
            tell('CLICK_BUTTON_PROCEED_TO_ATTACHMENTS');
            next(ReimbursementScreensEnum.SEND_DOCUMENTS);
          }}
        >
          {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.PROCEED_TO_ATTACHMENTS')}
        </Button>
      }
    >
      <Header text={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.FILL_ALL_FIELDS_TO_PROCCED')} />
      <View style={styles.content}>
        <CanceledContractWarning />
        <Alert
          bold
          removeMarginTop
          customIcon="info-default"
          text={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.ALERT_NUMBER_PROTOCOL.TITLE')}
          button={{ label: t('COMMON.SEE_MORE'), onPress: explain, style: styles.more }}
        >
          <Text color="PRIMARY_ALERT">
            {t(
              isList
                ? 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEE_WHERE_REIMBURSEMENT_NUMBER_IS'
                : 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.ALERT_NUMBER_PROTOCOL.DESCRIPTION',
            )}
          </Text>
        </Alert>
        <View style={styles.field}>
          <Text size={16} weight={600} color="GRAY_DARK">
            {t(
              isList
                ? 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.REIMBURSEMENT_OR_PROTOCOL_NUMBER'
                : 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.REIMBURSEMENT_NUMBER',
            )}
          </Text>
          {created ? (
            <Input
              disabled
              disableClear
              aria-label={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.REIMBURSEMENT_NUMBER')}
              value={created.supplementOf}
            />
          ) : (
            <>
              <ControlledTextField
                control={control}
                name="reimbursementNumber"
                rules={{ validate: isNumber }}
                label={t(
                  isList
                    ? 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.ENTER_12_DIGITS_REIMBURSEMENT'
                    : 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.TYPE_REIMBURSEMENT_NUMBER',
                )}
                autoCapitalize="characters"
                returnKeyType="search"
                onSubmitEditing={() => void look()}
                disableClear
                disabled={isSearching || isCreating}
                error={wrongNumber !== undefined}
                right={
                  !isList && requests.length > 0 ? (
                    <Icon name="check-default" size={24} color={colors.GREEN_MAIN} />
                  ) : undefined
                }
                onChangeTextCallback={() => {
                  tell('PROTOCOL_NUMBER_FILLED');
                  clearErrors('reimbursementNumber');
                }}
                onBlur={() => setIsNumberFocused(false)}
                onFocus={() => {
                  setIsNumberFocused(true);
                  if (!isExplained.current) explain();
                  isExplained.current = true;
                }}
              />
              <HelperText alwaysShow error={wrongNumber !== undefined}>
                {t(
                  isList
                    ? 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.TYPE_REIMBURSEMENT_NUMBER_HELPER_PROTOCOL'
                    : 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.TYPE_REIMBURSEMENT_NUMBER_HELPER',
                )}
              </HelperText>
              {(isList || isNumberFocused || typed) && (
                <Button mode="outlined" loading={isSearching} disabled={isCreating} onPress={() => void look()}>
                  {t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.SEARCH_BUTTON')}
                </Button>
              )}
            </>
          )}
        </View>
        {!created && (
          <SearchAnswer
            control={control}
            isList={isList}
            requests={requests}
            total={total}
            chosen={chosen}
            isMissing={isMissing && !chosen && !wrongNumber}
            hasFailed={trouble === 'failed'}
            isLoadingMore={isLoadingMore}
            onMore={loadMore}
          />
        )}
        {created ? (
          <View style={styles.field}>
            <Text size={16} weight={600} color="GRAY_DARK">
              {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.OBSERVATIONS_TITLE')}
            </Text>
            <Text size={16} color="GRAY_DARK">
              {created.observations}
            </Text>
          </View>
        ) : (
          <MessageField
            control={control}
            name="observations"
            rules={{ validate: faultOfObservations }}
            title={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.OBSERVATIONS_TITLE')}
            label={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.OBSERVATIONS_PLACEHOLDER')}
            hint={t('COMMON.MIN_AND_MAX', observationRules)}
            errorText={wrongObservations?.message}
            longest={observationRules.max}
            maxLength={observationRules.max}
            lines={7}
            disabled={isCreating}
            onChange={() => tell('DESCRIPTION_FIELD_FILLED')}
          />
        )}
      </View>
      <ProtocolNotFoundModal
        visible={trouble === 'notFound'}
        isFlagEnabled={isList}
        onClose={forgetTrouble}
        onConfirm={lookUp}
      />
      <UnableAddDocumentModal visible={trouble === 'closed'} onClose={forgetTrouble} />
      <InstructionsNumberProtocolDrawer modalRef={drawer} isFlag={isList} onConsult={lookUp} />
    </SupplementStep>
  );
}

/** Makes the request that the documents go to. Only one that was made leads on. */
function useCreation() {
  const keep = useKeep();
  const { next } = useReimbursementSteps();
  const showError = useUnexpectedErrorModalReimbursement();
  const { run, isBusy } = useOneAtATime();
  const create = async (chosen: FoundRequest, observations: string) => {
    const { request, requestCode } = chosen;
    const answer = await run(() =>
      new SendingAdditionalDocumentsService().createRequest({ request, requestCode, observations }),
    );
    if (!answer) return;
    tell('CLICK_BUTTON_PROCEED_TO_ATTACHMENTS');
    try {
      if (badStatusOf(answer)) throw new Error(`No request for documents: ${answer.statusCode}`);
      const { content } = createdSupplement.read(answer.body, 'request for documents');
      keep({ created: { ...content, observations, supplementOf: request } });
      next(ReimbursementScreensEnum.SEND_DOCUMENTS);
    } catch {
      showError();
    }
  };
  return { create, isCreating: isBusy };
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  more: { marginTop: 0 },
  field: { gap: 8 },
});
