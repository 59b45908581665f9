import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { LOGIN_ATTEMPT_NUMBER } from '@/core/brand';
import { getRealm } from '@/core/database';
import { showUnexpectedError } from '@/core/feedback';
import { keyValue } from '@/core/platform/keyValue';
import { networkStatus } from '@/core/platform/network';
import { replaceLostKey } from '@/core/platform/objectDatabase';
import { useOneAtATime, withinTenSeconds } from '@/core/query';
import { useAnalytics } from '@/core/reporting';
import { AuthService, companyPlanCode, type SignInResponse } from '@/core/services';
import { storeFreshSignIn, useAuth } from '@/core/session';
import { BeneficiaryOfflineService, saveLoginToken } from '@/core/storage';
import { t } from '@/core/translations';
import { checkUserRequestType } from '@/core/utils';
import { HttpStatusCode, loadingStatesEnum } from '@/core/vocabulary';
import { useToast } from '@/design-system';
import { BiometryReponsesTypes, useFingerPrint } from '@/features/biometrics';
import { goTo } from '@/navigation/moves';
import { holdPlace } from '@/navigation/place';
import { SignedOffScreens } from '@/navigation/names';

import { keepFirstAccessTokens } from './firstAccessTokens';
import { ForgotPasswordScreens, LoginTaggingEnum, ResetPasswordTaggingEnum, TermsStorage } from './names';
import { countRefusal, noAttempts } from './rules/attempts';
import { errorApiTreatment, extractUrlFromString } from './rules/refusals';
import { schema, type LoginValues } from './rules/schema';

type SignInData = LoginValues & { identificador: number };

const service = new AuthService();
const offline = new BeneficiaryOfflineService();

const storedSelection = async () => ({
  beneficiary: await offline.getBySelectedBeneficiaries(),
  plan: await offline.getBySelectedPlans(),
});

/** Signs members in: by password, or by the phone's biometrics with the credentials that it keeps. */
export function useLoginController() {
  const auth = useAuth();
  const fingerPrint = useFingerPrint();
  const { SendError, RegisterEvent } = useAnalytics();
  const { createToast } = useToast();
  // A second press would open the phone's question once more.
  const { run: alone } = useOneAtATime();

  const [loadingState, setLoadingState] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);
  const [authError, setAuthError] = useState('');
  const [storeUrl, setStoreUrl] = useState<string>();
  const [showWithoutConnectionModal, setShowWithoutConnectionModal] = useState(false);
  const [showFingerPrintButton, setShowFingerPrintButton] = useState(false);
  const [showLoginButton, setShowLoginButton] = useState(true);
  const [termsModalVisible, setTermsModalVisible] = useState({ isLogin: false, visible: false });
  const [fingerPrintModalVisible, setFingerModalVisible] = useState(false);
  const [fingerPrintModalSuccessVisible, setFingerPrintModalSuccessVisible] = useState(false);
  const [authFormDataState, setAuthFormDataState] = useState<SignInData>();
  const localTokenRef = useRef<string>(undefined);
  const attempts = useRef(noAttempts);

  const resetFormData = () => setAuthFormDataState(undefined);
  const clearStoreUrl = () => setStoreUrl(undefined);
  const handleShowButton = () => setShowLoginButton(true);
  const showBiometricButton = (isShown: boolean) => {
    setShowFingerPrintButton(isShown);
    setShowLoginButton(!isShown);
  };

  const checkUserInKeychain = async ({ usuario, senha }: LoginValues) => {
    const kept = await fingerPrint.readCredentials();
    return kept?.user === usuario && kept.password === senha;
  };
  const checkTermsStatus = async () => Boolean(await keyValue.getItem(TermsStorage));

  const signIn = () => {
    if (localTokenRef.current) auth.changeTokenState(localTokenRef.current);
  };

  /** Goes on with the plan and the beneficiary that this phone still knows. */
  const loadExistingUser = async (loginToken: string) => {
    setLoadingState(loadingStatesEnum.PENDING);
    try {
      const stored = await storedSelection();
      const beneficiary = auth.selectedBeneficiary ?? stored.beneficiary;
      const plan = auth.selectedPlan ?? stored.plan;
      // Before the token is stored: with it the next start lets in whoever holds the phone.
      if (!beneficiary || !plan) throw new Error('The phone knows nobody to show.');
      // Written over the former token, not after deleting it: the session ends when the stored token is deleted.
      await (await getRealm()).write((writer) => saveLoginToken(writer, loginToken));
      auth.changePlan(plan);
      // The back end has let the member in. If it doesn't give the beneficiary's tokens now, the session begins as after a
      // restart, and asks for them again.
      const isRenewed = await withinTenSeconds(auth.updateBeneficiaryData(beneficiary).then(() => true)).catch(
        SendError,
      );
      if (!isRenewed) await auth.getInfosBeneficiary();
      auth.changeTokenState(loginToken);
      auth.changeUserState(beneficiary.nuCpfC ?? null);
      setLoadingState(loadingStatesEnum.DONE);
      // What fails from here on is the session's to tell, and no reason to forget the credentials. The session knows the
      // beneficiary and the plan by now as the back end does, and no longer as the phone did.
      if (isRenewed) await auth.savePlanAndBeneficiarySelected().catch(SendError);
    } catch (error) {
      SendError(error);
      setLoadingState(loadingStatesEnum.ERROR);
      throw error;
    }
  };

  const signInAnew = async (data: SignInData, loginToken: string) => {
    await fingerPrint.removeKeyChainValue();
    await storeFreshSignIn(loginToken);
    setLoadingState(loadingStatesEnum.STAND_BY);
    localTokenRef.current = loginToken;
    if (!(await fingerPrint.canUseFingerPrint())) return signIn();
    setAuthFormDataState(data);
    setFingerModalVisible(true);
  };

  const counterAttempts = ({ usuario }: SignInData, isHere = holdPlace()) => {
    attempts.current = countRefusal(attempts.current, usuario);
    if (attempts.current.count !== LOGIN_ATTEMPT_NUMBER || !isHere()) return;
    goTo(SignedOffScreens.FORGOT_PASSWORD, ForgotPasswordScreens.CHECK_USER, { isAttemptingToLogin: true });
  };

  const refuse = (text: string) => {
    setLoadingState(loadingStatesEnum.ERROR);
    setAuthError(text);
  };
  /** What the phone keeps is of no use any more: the member has to type it. */
  const forgetCredentials = async (isBiometric: boolean) => {
    await fingerPrint.removeKeyChainValue();
    // Whoever has just typed a password is not told to type it.
    refuse(t(isBiometric ? 'LOGIN.FINGER_PRINT_ERROR' : 'COMMON.ERROR_OCCURRED_TRY_AGAIN_LATER'));
    if (isBiometric) showBiometricButton(false);
  };
  const tell = (name: string) => void RegisterEvent(name, { cdEmpresaPlano: companyPlanCode.join() });

  const letIn = async (data: SignInData, answer: SignInResponse, isBiometric: boolean, isHere: () => boolean) => {
    const { login_token: loginToken, refresh_token: refreshToken = '', flRedefinicaoSenha, cdAcesso } = answer;
    tell(LoginTaggingEnum.LOGIN_SUCCESS);
    if ((cdAcesso || flRedefinicaoSenha) && !isHere()) return setLoadingState(loadingStatesEnum.DONE);
    if (cdAcesso) {
      await keepFirstAccessTokens(loginToken, refreshToken);
      goTo(SignedOffScreens.FIRST_ACCESS, undefined, undefined, { cdAcesso, usuario: data.usuario });
      return setLoadingState(loadingStatesEnum.DONE);
    }
    if (flRedefinicaoSenha) {
      goTo(SignedOffScreens.FORGOT_PASSWORD, ForgotPasswordScreens.CHECK_USER);
      return setLoadingState(loadingStatesEnum.DONE);
    }
    await getRealm().catch(replaceLostKey);
    const { beneficiary, plan } = await storedSelection();
    const isKnown = isBiometric || (beneficiary && plan && (await checkUserInKeychain(data)));
    await (isKnown ? loadExistingUser(loginToken) : signInAnew(data, loginToken));
  };

  const send = async (data: SignInData, isBiometric: boolean) => {
    const generic = t('COMMON.ERROR_OCCURRED_TRY_AGAIN_LATER');
    const isHere = holdPlace();
    setLoadingState(loadingStatesEnum.PENDING);
    try {
      const response = await service.authenticate(data);
      const { statusCode, body } = response;
      if (statusCode === HttpStatusCode.ok && body) return await letIn(data, body, isBiometric, isHere);
      if (statusCode === 401 || statusCode === 422) tell(LoginTaggingEnum.ERROR_LOGIN);
      if (statusCode === 500) showUnexpectedError();
      if (statusCode === 400) return refuse(errorApiTreatment({ response, genericMessage: generic }));
      if (statusCode !== 422) return refuse(generic);
      if (isBiometric) return await forgetCredentials(true);

      const otherApp = extractUrlFromString(body?.detail ?? '');
      setStoreUrl(otherApp);
      refuse(otherApp ? '' : t('COMMON.INCORRECT_USERNAME_OR_PASSWORD'));
      if (!otherApp) counterAttempts(data, isHere);
    } catch (error) {
      SendError(error);
      await forgetCredentials(isBiometric);
    }
  };

  const handleFormAuthentication = async (values: LoginValues) => {
    const data = { ...values, identificador: checkUserRequestType(values.usuario) };
    setAuthError('');
    Keyboard.dismiss();
    if (networkStatus() === false) return setShowWithoutConnectionModal(true);
    if (await checkTermsStatus()) return send(data, false);
    setAuthFormDataState(data);
    setTermsModalVisible({ isLogin: true, visible: true });
  };

  const onAcceptTerms = async () => {
    setTermsModalVisible({ isLogin: false, visible: false });
    if (!authFormDataState) return;
    resetFormData();
    await handleFormAuthentication(authFormDataState);
  };

  const signInByBiometry = async () => {
    setAuthError('');
    if (networkStatus() === false) return setShowWithoutConnectionModal(true);
    if ((await fingerPrint.verifyFingerPrint()) !== BiometryReponsesTypes.AUTHENTICATE_SUCCESS) return;
    const kept = await fingerPrint.readCredentials();
    if (!kept) {
      SendError('The phone holds no credentials to sign in with.');
      return forgetCredentials(true);
    }
    await send({ identificador: checkUserRequestType(kept.user), usuario: kept.user, senha: kept.password }, true);
  };
  const handleBiometryAuthentication = () => alone(signInByBiometry);

  /** Decides which of the two buttons the member finds. */
  const handleShowFingerPrintButton = async () => {
    if (!(await fingerPrint.canUseFingerPrint())) return showBiometricButton(false);
    const isEnabled = (await getRealm()).first('FingerPrint')?.FingerPrint;
    if (isEnabled && (await fingerPrint.getKeyChain())) showBiometricButton(true);
  };

  /** Asks for biometrics by itself when the session ran out: a member who signed off has no refresh token left. */
  const checkBiometric = async () => {
    const realm = await getRealm();
    if (!realm.first('FingerPrint')?.FingerPrint || !realm.first('RefreshToken') || realm.first('Token')) return;
    await handleBiometryAuthentication();
  };

  const onActionFingerPrint = async () => setFingerModalVisible(false);
  const onActionDismissFingerPrint = async () => {
    setFingerModalVisible(false);
    resetFormData();
    signIn();
  };
  const onAcceptFingerPrint = async () => {
    if ((await fingerPrint.verifyFingerPrint()) !== BiometryReponsesTypes.AUTHENTICATE_SUCCESS) return;
    const { usuario: user = '', senha: password = '' } = authFormDataState ?? {};
    if (!(await fingerPrint.keepCredentials(user, password))) {
      createToast({ title: t('LOGIN.FINGER_PRINT_ERROR'), duration: 6000 });
      return onActionDismissFingerPrint();
    }
    setFingerPrintModalSuccessVisible(true);
    setFingerModalVisible(false);
    resetFormData();
  };
  const handleChangeFingerPrintModalSuccess = async () => {
    setFingerPrintModalSuccessVisible(false);
    signIn();
  };

  const goToForgotPassword = () => {
    void RegisterEvent(ResetPasswordTaggingEnum.CLICK_FORGOT_PASSWORD);
    if (networkStatus()) goTo(SignedOffScreens.FORGOT_PASSWORD, ForgotPasswordScreens.CHECK_USER);
    else setShowWithoutConnectionModal(true);
  };

  return {
    schema,
    loading: loadingState === loadingStatesEnum.PENDING,
    setLoadingState,
    authError,
    setAuthError,
    storeUrl,
    setStoreUrl,
    clearStoreUrl,
    showWithoutConnectionModal,
    setShowWithoutConnectionModal,
    showFingerPrintButton,
    showLoginButton,
    handleShowButton,
    handleShowFingerPrintButton,
    termsModalVisible,
    setTermsModalVisible,
    onAcceptTerms,
    checkTermsStatus,
    authFormDataState,
    setAuthFormDataState,
    resetFormData,
    handleFormAuthentication,
    handleBiometryAuthentication,
    loadExistingUser,
    checkUserInKeychain,
    counterAttempts,
    checkBiometric,
    fingerPrintModalVisible,
    setFingerModalVisible,
    onAcceptFingerPrint: () => alone(onAcceptFingerPrint),
    onActionDismissFingerPrint,
    onActionFingerPrint,
    fingerPrintModalSuccessVisible,
    handleChangeFingerPrintModalSuccess,
    localTokenRef,
    goToForgotPassword,
    errorApiTreatment,
  };
}

export type LoginController = ReturnType<typeof useLoginController>;
