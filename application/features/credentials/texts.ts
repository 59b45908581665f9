import { registerTexts } from '@/core/translations';

const texts = {
  ACCOUNT_OPTIONS: {
    CHANGING_OF_PASSWORD: 'Alteração de senha',
    CHANGE_PASSWORD_SET_NEW_PASSWORD: {
      SAVE: 'Salvar nova senha',
    },
    CHANGE_PASSWORD_SET_NEW_PASSWORD_SUCCESS: {
      TEXT: 'Sua senha foi alterada. Entre novamente com a nova senha.',
    },
    CHANGE_PASSWORD_SET_NEW_PASSWORD_ERROR: {
      TEXT: 'Não conseguimos alterar sua senha',
      DESCRIPTION: 'Confira os dados e tente novamente.',
    },
  },
  CHANGE_PASSWORD_BANNER: {
    WELCOME_NEW_APP: 'Boas-vindas ao novo aplicativo',
    TO_ACCESS_NEW_APPLICATION: 'Para começar, atualize seus contatos e crie uma nova senha.',
    VERIFY_DATA_AND_CREATE_NEW_PASSWORD: 'Atualizar dados e senha',
  },
  CREDENTIALS: {
    EMAIL_TAKEN: 'E-mail já cadastrado com outro CPF ou Carteirinha.',
    CODE_NOT_SENT: 'Houve um problema no envio do token. Por favor tente novamente',
    CODE_NOT_RESENT: 'Houve um problema no re-envio do token. Por favor tente novamente',
    CODE_NOT_CHECKED: 'Houve um problema na verificação do token. Por favor tente novamente',
  },
  FORGOT_PASSWORD: {
    STEP_ONE_TITLE: 'Recuperar senha',
    STEP_ONE_SUBTITLE: 'Informe seus dados. Vamos enviar um código de segurança para os contatos do seu cadastro.',
    UPDATE_DATA_MODAL: {
      TITLE: 'Seu cadastro está sem e-mail e celular',
      DESCRIPTION:
        'Precisamos de um deles para enviar o código de segurança. Fale com nosso atendimento para atualizar seus contatos.',
      NEED_HELP: 'Preciso de ajuda',
      BACK: 'Retornar para o login',
    },
    STEP_TWO_SUBTITLE: 'Digite o código de segurança que enviamos para o celular {{phone}} e o e-mail {{email}}.',
    ONLY_EMAIL: 'Digite o código de segurança que enviamos para o e-mail {{email}}.',
    ONLY_SMS: 'Digite o código de segurança que enviamos por SMS para o seu celular {{phone}}.',
    DONT_RECEIVE_CODE: 'Não recebeu o código?',
    RESEND_CODE: 'Reenviar código',
    RESEND_CODE_IN: 'Reenviar código em {{time}}',
    NEED_HELP: 'Preciso de ajuda',
    CONFIRM_MODAL: {
      TITLE: 'Código enviado',
      SUCCESS_TITLE: 'Enviamos seu código de segurança',
      EMAIL_DESCRIPTION: 'Se não encontrar o e-mail, procure também na caixa de spam.',
      SMS_DESCRIPTION: 'O SMS pode demorar um pouco se o sinal do celular estiver fraco.',
      WAIT_DESCRIPTION: 'Se o código não chegar, você pode pedir outro em 5 minutos.',
    },
    NEED_HELP_SUBTITLE: 'Não recebeu o código ou seus contatos mudaram? Ligue para nosso atendimento.',
    OPENING_HOURS: 'SAC 24h (7 dias por semana, de domingo a domingo',
    CHOOSE_PHONE: 'Ligue para o atendimento',
    SET_PASSWORD_TITLE: 'Criar nova senha',
    SET_PASSWORD_SUBTITLE: 'Crie uma nova senha para acessar o aplicativo.',
    CUSTOM_HEADER: 'Esqueci minha senha',
    INFORM_CPF_USER_CARD_EMAIL: 'Informe seu CPF, carteirinha ou e-mail e sua data de nascimento.',
    BENEFICIARY_NOT_FOUND_DATABASE: 'Não encontramos um beneficiário com esses dados. Confira e tente novamente.',
    FILL_YOUR_DETAILS_AND_CREATE_NEW_PASSWORD: 'Preencha seus dados e crie uma nova senha',
  },
  MY_HOSPITALIZATION: {
    COMPANIONS_ALERT_TO_ACCESS_APP:
      'Você acompanha um paciente internado? A internação aparece na conta do paciente. Recupere a senha junto com ele.',
  },
  REGISTER: {
    CUSTOM_HEADER: 'Criar conta',
    HEADER_TITLE: 'Vamos encontrar seu plano',
    PERSONAL_DATA_LABEL: 'CPF ou carteirinha',
    CPF_USER_CARD_PLACEHOLDER: 'Digite seu CPF ou carteirinha',
    CPF_USER_CARD_INVALID: 'Digite um CPF válido ou os 14 caracteres da carteirinha.',
    HAVE_ACCOUNT: 'Já tem uma conta?',
    INFORM_CONTACT_DETAILS: 'Informe sua data de nascimento e contatos',
  },
  RESEND_VERIFICATION_CODE: {
    CUSTOM_HEADER: 'Reenviar código',
    BEFORE_SEND_NEW_CODE: 'Antes de pedir um novo código',
    IMMEDIATE_ACCESS: 'Confira se seu e-mail e seu celular estão corretos.',
    EMAIL_SPAM: 'Procure o e-mail também na caixa de spam.',
    SMS_SERVICES: 'Veja se o celular tem sinal e recebe SMS.',
    WAIT_CONTINUE: 'Se o código não chegar, peça outro quando o tempo acabar.',
    WAIT: 'Aguarde',
    CODE_RESENT: 'Código reenviado',
  },
  SEND_VERIFICATION_CODE: {
    ENTER_REGISTRATION_DETAILS: 'Informe seu e-mail e seu celular atuais.',
    PHONE_NUMBER_LABEL: 'Celular',
    PHONE_NUMBER_CONFIRMATION_PLACEHOLDER: 'Confirme seu celular',
  },
  SET_NEW_DATA: {
    ENTER_REGISTRATION_DETAILS: 'Informe seu e-mail e seu celular atuais.',
  },
  SET_PASSWORD: {
    REGISTER: 'Criar conta',
    REGISTER_NEW_PASSWORD: 'Crie sua senha',
    UPDATE_AND_NEW_PASSWORD: 'Atualizar dados e senha',
    VALIDATED_CODE: 'Dados confirmados',
    NOW_CREATE_NEW_PASSWORD: 'Agora crie a senha que você vai usar para acessar o aplicativo.',
    MAKE_UP_A_NEW_PASSWORD: 'Escolha uma senha fácil de lembrar, mas difícil de adivinhar.',
    PASSWORD: 'Senha',
    PASSWORD_PLACEHOLDER: 'Digite a senha',
    NEW_PASSWORD: 'Nova senha',
    NEW_PASSWORD_PLACEHOLDER: 'Digite a nova senha',
    WEAK_PASSWORD: 'Senha fraca',
    EXCELLENT_PASSWORD: 'Senha válida',
    PASSWORD_MUST_HAVE: 'Sua senha precisa ter:',
    EXACTLY_6_CHARACTERS: 'Exatamente 6 caracteres',
    ONE_CAPITAL_LETTER: '1 letra maiúscula',
    ONE_LOWERCASE_LETTER: '1 letra minúscula',
    ONE_NUMBER: '1 número',
    ONE_SPECIAL_CHARACTER: '1 caracter especial (Ex.: @, #, !, %)',
    MET: 'Já tem: {{title}}',
    MISSING: 'Falta: {{title}}',
    REPEAT_PASSWORD: 'Repita a senha',
    REPEAT_NEW_PASSWORD: 'Repita a nova senha',
    PASSWORDS_NOT_SAME: 'As senhas informadas não são iguais',
  },
  SET_PASSWORD_SUCCESS: {
    PASSWORD_SUCCESSFULLY_CREATED: 'Senha criada',
    REGISTER_COMPLETED: 'Sua conta foi criada!',
    ACCESS_ACCOUNT_USING_LOGIN_PASSWORD: 'Entre com seu CPF, carteirinha ou e-mail e a senha que você acabou de criar.',
    PASSWORD_CHANGED: 'Senha alterada',
    NEW_PASSWORD_CHANGED: 'Sua nova senha já está valendo',
    ACCESS_ACCOUNT_USING_NEW_PASSWORD: 'Acesse sua conta com a nova senha.',
    YOU_PASSWORD_SUCCESSFULLY_CHANGED: 'Sua senha foi alterada',
    CHANGE_PASSWORD_SUCCESS: 'Agora é só acessar sua conta com a nova senha.',
  },
  VERIFICATION_CODE: {
    ENTER_SECURITY_CODE_SEND_CONTACTS_BELOW: 'Digite o código de segurança que enviamos para os contatos abaixo.',
    ENTER_SECURITY_CODE_SEND_EMAIL_PHONE: 'Digite o código de segurança que enviamos por SMS ou e-mail.',
    ENTER_SECURITY_CODE_SEND_EMAIL_PHONE_INFORMED:
      'Digite o código de segurança que enviamos para os contatos do seu cadastro.',
    RESEND_CODE: 'Não recebi o código',
    VALIDATE_CODE: 'Validar código',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    credentials: typeof texts;
  }
}
