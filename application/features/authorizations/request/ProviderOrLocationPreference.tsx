import { useEffect, useRef, useState, type ReactNode } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { showUnexpectedError } from '@/core/feedback';
import { RegisterEvent, SendError } from '@/core/reporting';
import { t } from '@/core/translations';
import { capitalizeFirstLetters } from '@/core/utils';
import {
  Button,
  ControlledRadioButtonText,
  CustomCard,
  HelperText,
  LeadText,
  Icon,
  MessageDialog,
  MessageField,
  SearchFilter,
  Text,
  useTheme,
  useToast,
  WalkthroughTooltip,
  type IconName,
} from '@/design-system';
import { goBack } from '@/navigation/moves';
import { holdPlace } from '@/navigation/place';
import { SolicitationAuthorizationScreens as Screens } from '@/navigation/names';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import { recordPreference, useDraftOpening } from './draft';
import { faultsOf, HAS_PREFERENCE, MAX_LENGTH_OBSERVATION, noPreference, recordOf } from './preference';
import { ProviderSelectedCard } from './ProviderText';
import { Checked, RequestFrame, stepOf } from './RequestStep';
import { isPlaceHintDue, readPlaceHint, useRequest } from './store';
import { useProviderLookup } from './useProviders';
import { useRequestWays } from './useRequestWays';

/** Whom the member would like to be treated by, or where. */
export const ProviderOrLocationPreference = stepOf(function PreferenceStep({ request }) {
  const { preference, place } = request;
  const { now, change } = useRequest();
  const { next } = useRequestWays();
  const openNewDraft = useDraftOpening();
  const { createToast } = useToast();
  const findProviders = useProviderLookup();
  const { control, reset } = useForm({
    defaultValues: { answer: preference.answer, observations: preference.observations },
  });
  const typed = useWatch({ control });
  const [isChecked, setIsChecked] = useState(false);
  const [faultyTurn, setFaultyTurn] = useState(0);
  const [isSearching, setIsSearching] = useState(false);
  /** The place in which no provider was found. In another place there may be some. */
  const [emptyPlace, setEmptyPlace] = useState<typeof place>();
  const [isSending, setIsSending] = useState(false);
  /** True while the list of providers is awaited. If the member goes on meanwhile, it doesn't open any more. */
  const isLookingUp = useRef(false);
  const [hasFailed, setHasFailed] = useState(false);

  // Everything that the member types is kept in the request, so that they can leave by the arrow and go on later.
  const { answer, observations = '' } = typed;
  useEffect(
    () => change((known) => ({ preference: { ...known.preference, answer, observations } })),
    [change, answer, observations],
  );
  const faults = isChecked ? faultsOf({ ...preference, answer, observations }) : undefined;
  const hasPreference = answer === HAS_PREFERENCE.YES;

  const addProviders = async () => {
    if (!place) return;
    void RegisterEvent(events.CLICK_SEARCH_PREFER_PROVIDER_LOCATION);
    const isHere = holdPlace();
    isLookingUp.current = true;
    setIsSearching(true);
    try {
      const hasAny = await findProviders(place);
      setEmptyPlace(hasAny ? undefined : place);
      if (hasAny && isLookingUp.current && now()?.place === place) next(Screens.SELECT_PROVIDERS);
    } catch (error) {
      SendError(error);
      if (isHere() && isLookingUp.current) showUnexpectedError();
    }
    setIsSearching(false);
  };
  const removeProvider = (index: number) => {
    const providers = preference.providers.filter((_, place) => place !== index);
    change((known) => ({ preference: { ...known.preference, providers } }));
    createToast({ title: t('AUTHORIZATION_AND_SOLICITATIONS.PROVIDER_REMOVED') });
  };

  /**
   * The back end can't change a preference that it has recorded for a draft. So the draft is only used again for the
   * same preference, and another one gets a new draft.
   */
  const openDraft = async (wanted: string) => {
    const { draft } = now() ?? {};
    if (draft && (draft.preference ?? wanted) === wanted) {
      change(() => ({ draft: { ...draft, preference: wanted } }));
      return draft.nuControle;
    }
    const nuControle = await openNewDraft(request);
    if (nuControle) change(() => ({ draft: { nuControle, preference: wanted }, files: [] }));
    return nuControle;
  };
  const send = async () => {
    const record = recordOf({ ...preference, answer, observations });
    const nuControle = await openDraft(JSON.stringify(record));
    // The request was given up meanwhile, or another person was chosen, whose access must not be used for this draft.
    if (!nuControle || !now()) return undefined;
    try {
      await recordPreference(nuControle, record);
    } catch (error) {
      SendError(error);
      return now() && setHasFailed(true);
    }
    if (!now()) return undefined;
    next(Screens.ATTACH_MEDICAL_SOLICITATION);
    setIsChecked(false);
    return change(() => ({ preference: noPreference, isDescribed: hasPreference }));
  };
  const goOn = async () => {
    setHasFailed(false);
    setIsChecked(true);
    if (Object.values(faultsOf({ ...preference, answer, observations })).includes(true)) {
      return setFaultyTurn(faultyTurn + 1);
    }
    isLookingUp.current = false;
    setIsSending(true);
    return send().finally(() => setIsSending(false));
  };
  const changePlace = () => {
    void RegisterEvent(events.CLICK_EDIT_LOC_AUTOSOL);
    change(() => ({ preference: noPreference }));
    reset({ answer: '', observations: '' });
    setIsChecked(false);
    next(Screens.SELECT_LOCATION_DATA);
  };

  return (
    <RequestFrame
      step="preference"
      isBusy={isSending}
      faultyTurn={faultyTurn}
      onBack={goBack}
      footer={
        <Button mode="contained" loading={isSending} onPress={() => void goOn()}>
          {t('COMMON.CONTINUE')}
        </Button>
      }
    >
      <PlaceHint>
        <SearchFilter.CurrentLocation
          label={t('COMMON.SELECTED_LOCATION')}
          address={place && `${capitalizeFirstLetters(place.city.name)}/${place.state.value}`}
          onPress={changePlace}
        />
      </PlaceHint>
      <Checked isWrong={faults?.answer}>
        <CustomCard style={styles.card}>
          <Text role="heading" size={20} weight={600} color="GRAY_DARK">
            {t('AUTHORIZATION_AND_SOLICITATIONS.PREFERENCE_FOR_PROVIDER_OR_LOCATION')}
          </Text>
          <CardInfo iconName="medical-information">
            {t('AUTHORIZATION_AND_SOLICITATIONS.CARD_INFO_PROVIDER_SUGGESTION')}
            <Text bold weight={600}>
              {t('AUTHORIZATION_AND_SOLICITATIONS.UNTIL_3')}
            </Text>
            {t('AUTHORIZATION_AND_SOLICITATIONS.CARD_INFO_PROVIDER_SUGGESTION_TWO')}
          </CardInfo>
          <CardInfo iconName="person-search">
            {t('AUTHORIZATION_AND_SOLICITATIONS.CARD_INFO_SUGGESTION_ANALYZED')}
          </CardInfo>
          <ControlledRadioButtonText
            control={control}
            name="answer"
            aria-label={t('AUTHORIZATION_AND_SOLICITATIONS.PREFERENCE_FOR_PROVIDER_OR_LOCATION')}
            isRow={false}
            hasError={faults?.answer}
            onChange={() => setIsChecked(false)}
            options={[
              { text: t('COMMON.YES'), value: HAS_PREFERENCE.YES },
              { text: t('COMMON.NO'), value: HAS_PREFERENCE.NO },
            ]}
          />
          {faults?.answer && <Fault>{t('AUTHORIZATION_AND_SOLICITATIONS.SELECT_AN_OPTION')}</Fault>}
        </CustomCard>
      </Checked>
      {hasPreference && (
        <>
          <Checked isWrong={faults?.providers}>
            <CustomCard style={styles.card}>
              <Text color="GRAY_DARK">
                {t('AUTHORIZATION_AND_SOLICITATIONS.ADD_THREE', { count: preference.providers.length })}
              </Text>
              <Button mode="outlined" loading={isSearching} onPress={() => void addProviders()}>
                {t('COMMON.REZ')}
              </Button>
              {preference.providers.map((provider, index) => (
                <ProviderSelectedCard
                  key={`${provider.cdPrestador}-${provider.nmEndereco}`}
                  provider={provider}
                  onRemove={() => removeProvider(index)}
                />
              ))}
              {place && emptyPlace === place ? (
                <Fault>{t('AUTHORIZATION_AND_SOLICITATIONS.THERE_ARE_NO_PROVIDERS')}</Fault>
              ) : (
                faults?.providers && (
                  <Fault>
                    {t('AUTHORIZATION_AND_SOLICITATIONS.SEARCH_AND_SELECT_THREE_SERVICE_OPTIONS_OR_SELECT_NO')}
                  </Fault>
                )
              )}
            </CustomCard>
          </Checked>
          <Checked isWrong={faults?.observations}>
            <CustomCard style={styles.card}>
              <Text role="heading" size={16} weight={600} color="GRAY_DARK">
                {t('AUTHORIZATION_AND_SOLICITATIONS.NO_PROVIDER')}
              </Text>
              <Text color="GRAY_TEXT">{t('AUTHORIZATION_AND_SOLICITATIONS.CARD_TEXT_FIELD_TITLE')}</Text>
              <Text color="GRAY_TEXT">{t('AUTHORIZATION_AND_SOLICITATIONS.CARD_TEXT_FIELD_SUB_TITLE')}</Text>
              <MessageField
                isTitled
                control={control}
                name="observations"
                title={t('AUTHORIZATION_AND_SOLICITATIONS.CARD_TEXT_FIELD_TITLE')}
                placeholder={t('AUTHORIZATION_AND_SOLICITATIONS.PROVIDE_REQUEST_DETAILS_OR_PROVIDER')}
                hint={t('AUTHORIZATION_AND_SOLICITATIONS.MINIMUN_AND_MAXIMUN')}
                longest={MAX_LENGTH_OBSERVATION}
                maxLength={MAX_LENGTH_OBSERVATION}
                lines={7}
                error={faults?.observations}
              />
            </CustomCard>
          </Checked>
        </>
      )}
      <SubmitErrorModal visible={hasFailed} onRetry={() => void goOn()} onClose={() => setHasFailed(false)} />
    </RequestFrame>
  );
});

const Fault = ({ children }: { children: string }) => (
  <HelperText error paddingLeft={0}>
    {children}
  </HelperText>
);

function CardInfo({ iconName, children }: { iconName: IconName; children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={styles.info}>
      <Icon name={iconName} size={24} color={colors.PRIMARY} />
      <Text color="GRAY_TEXT" style={styles.infoText}>
        {children}
      </Text>
    </View>
  );
}

/** Points at the place until the member has read it. */
function PlaceHint({ children }: { children: ReactNode }) {
  const [isShown, setIsShown] = useState(isPlaceHintDue);
  const close = () => {
    setIsShown(false);
    readPlaceHint();
  };
  return (
    <WalkthroughTooltip
      isVisible={isShown}
      placement="bottom"
      onClose={close}
      arrowSize={{ width: 24, height: 12 }}
      disableShadow
      contentStyle={styles.hint}
      content={
        <>
          <LeadText color="GRAY_DARK">{t('AUTHORIZATION_AND_SOLICITATIONS.TOOLTIP.TEXT')}</LeadText>
          <Button compact onPress={close} style={styles.hintButton}>
            {t('AUTHORIZATION_AND_SOLICITATIONS.TOOLTIP.BUTTON_TEXT')}
          </Button>
        </>
      }
    >
      {children}
    </WalkthroughTooltip>
  );
}

interface SubmitErrorProps {
  visible: boolean;
  onRetry: () => void;
  onClose: () => void;
}

function SubmitErrorModal({ visible, onRetry, onClose }: SubmitErrorProps) {
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t('COMPONENTS.FEEDBACK_REQUEST_ERROR.TITLE')}
      textSize={18}
      text={t('COMPONENTS.FEEDBACK_REQUEST_ERROR.DESCRIPTION')}
      onDismiss={onClose}
    >
      <Button mode="contained" onPress={onRetry}>
        {t('COMPONENTS.FEEDBACK_REQUEST_ERROR.BUTTON')}
      </Button>
      <Button mode="outlined" onPress={onClose}>
        {t('COMMON.CLOSE')}
      </Button>
    </MessageDialog>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  info: { flexDirection: 'row', gap: 12 },
  infoText: { flex: 1 },
  hint: { borderRadius: 8 },
  hintButton: { alignSelf: 'flex-end' },
});
