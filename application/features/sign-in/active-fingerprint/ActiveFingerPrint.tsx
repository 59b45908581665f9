import { useState } from 'react';
import { Keyboard } from 'react-native';

import { showUnexpectedError } from '@/core/feedback';
import { AuthService } from '@/core/services';
import { readTokenOwner, useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { checkUserRequestType } from '@/core/utils';
import { HttpStatusCode, loadingStatesEnum } from '@/core/vocabulary';
import { BiometryReponsesTypes, useFingerPrint } from '@/features/biometrics';
import { goBack } from '@/navigation/moves';
import { holdPlace } from '@/navigation/place';

import { errorApiTreatment } from '../rules/refusals';
import { activationSchema, type LoginValues } from '../rules/schema';
import { ActiveFingerPrintLayout } from './ActiveFingerPrintLayout';

const service = new AuthService();

/** Members who are signed in confirm their credentials, so that the phone can sign them in by biometrics later. */
export function ActiveFingerPrint() {
  const { token } = useAuth();
  const { verifyFingerPrint, keepCredentials } = useFingerPrint();
  const [requestState, setRequestState] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);
  const [successModalFingerPrint, setSuccessModalFingerPrint] = useState(false);
  const [errorAuth, setErrorAuth] = useState('');

  /** Gives the message to show, if there is one. */
  const switchOn = async ({ usuario, senha }: LoginValues): Promise<string | undefined> => {
    const wrong = t('COMMON.INCORRECT_USERNAME_OR_PASSWORD');
    const generic = t('COMMON.ERROR_OCCURRED_TRY_AGAIN_LATER');
    const id = checkUserRequestType(usuario);
    if (id === 0) return wrong;

    const isHere = holdPlace();
    const response = await service.authenticate({ identificador: id, usuario, senha });
    // The phone's own question would come up over another screen.
    if (!isHere()) return undefined;
    const { statusCode, body } = response;
    if (statusCode === HttpStatusCode.unprocessableEntity) return wrong;
    if (statusCode === HttpStatusCode.badRequest) return errorApiTreatment({ response, genericMessage: generic });
    if (statusCode === HttpStatusCode.serverError) showUnexpectedError();
    if (statusCode !== HttpStatusCode.ok || !body) return generic;
    if (!token || readTokenOwner(token).cdUsuario !== readTokenOwner(body.login_token).cdUsuario) return wrong;

    if ((await verifyFingerPrint()) !== BiometryReponsesTypes.AUTHENTICATE_SUCCESS) return undefined;
    if (!(await keepCredentials(usuario, senha))) return t('LOGIN.FINGER_PRINT_ERROR');
    setSuccessModalFingerPrint(true);
    return undefined;
  };

  const handleActiveFingerPrint = async (values: LoginValues) => {
    Keyboard.dismiss();
    setRequestState(loadingStatesEnum.PENDING);
    const message = await switchOn(values);
    setRequestState(message ? loadingStatesEnum.ERROR : loadingStatesEnum.DONE);
    return message;
  };

  return (
    <ActiveFingerPrintLayout
      schema={activationSchema}
      handleActiveFingerPrint={handleActiveFingerPrint}
      successModalFingerPrint={successModalFingerPrint}
      handleToggleSuccessModalFingerPrint={() => {
        setSuccessModalFingerPrint(false);
        goBack();
      }}
      errorAuth={errorAuth}
      handleSetErrorAuth={setErrorAuth}
      loading={requestState === loadingStatesEnum.PENDING}
    />
  );
}
