import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { checkUserRequestType } from '@/core/utils';
import { HttpStatusCode } from '@/core/vocabulary';
import { ErrorModal } from '@/design-system';
import { ChangePasswordScreens, useMyProfile } from '@/features/password-operations';
import { goTo } from '@/navigation/moves';
import { holdPlace } from '@/navigation/place';
import { Navigators } from '@/navigation/names';

/** The way to another password: a code goes out, or a dialog says why not. */
export function usePasswordChange() {
  const { selectedBeneficiary, infosBeneficiary } = useAuth();
  const { changePasswordUser, isLoading, errorState, clearErrors } = useMyProfile();

  const cannotStart = (reason: string) => {
    SendError(`[goToChangePassword] ${reason}`);
    showUnexpectedError();
  };
  const goToChangePassword = async () => {
    // Each request makes the code of the one before it worthless.
    if (isLoading) return;
    const dtNascimento = infosBeneficiary?.beneficiary.dtNascimentoUsuarioC;
    if (!selectedBeneficiary) return cannotStart('Nenhum beneficiário selecionado');
    if (!dtNascimento) return cannotStart('Data de nascimento não disponível para mudança de senha');
    const { cdUsuarioC: id, cdPessoaC: cdPessoa } = selectedBeneficiary;
    if (!id) return cannotStart('Código de usuário não disponível para mudança de senha');

    const isHere = holdPlace();
    const answer = await changePasswordUser({ dtNascimento, id, tipoId: String(checkUserRequestType(id)), phone: '' });
    if (answer?.statusCode === HttpStatusCode.ok) {
      // Whoever has gone on, or chosen another beneficiary, is not led away.
      if (isHere()) goTo(Navigators.CHANGE_PASSWORD, ChangePasswordScreens.VERIFICATION_CODE, { cdPessoa });
    } else {
      SendError(`[goToChangePassword] Falha ao solicitar mudança de senha. Status: ${answer?.statusCode ?? ''}`);
    }
  };

  return {
    start: () => void goToChangePassword().catch(SendError),
    isStarting: isLoading,
    dialog: (
      <ErrorModal
        visible={errorState !== undefined}
        title={t('ACCOUNT_OPTIONS.CHANGE_PASSWORD')}
        description={t('ACCOUNT_OPTIONS.CHANGE_PASSWORD_MODAL_ERROR.TEXT')}
        onDismiss={clearErrors}
      />
    ),
  };
}
