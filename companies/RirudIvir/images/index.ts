import { picture } from '@/assets/picture';

export const companyLogo = {
  header: picture(require('./logo-header.png'), 108, 36, 'Corvane Valdorine'),
  headerLarge: picture(require('./logo-header-large.png'), 150, 50, 'Corvane Valdorine'),
  logo: picture(require('./logo.png'), 180, 62, 'Corvane Valdorine'),
};

export const ansSeal = {
  seal: picture(require('./ans-seal.png'), 96, 36, 'Registro da operadora na ANS'),
};

export const cardFooter = {
  footer: picture(require('./card-footer.png'), 358, 45, 'Corvane Valdorine'),
};

export const onboardingImages = {
  onboardingStep1: picture(require('./onboarding-step-1.png'), 390, 520, 'Pessoa sorrindo com o aplicativo no celular'),
  onboardingStep2: picture(require('./onboarding-step-2.png'), 390, 520, 'Médico e calendário com consulta marcada'),
  onboardingStep3: picture(require('./onboarding-step-3.png'), 390, 520, 'Carteirinha digital no celular'),
  onboardingStep4: picture(require('./onboarding-step-4.png'), 390, 520, 'Pessoa acompanhando reembolso e faturas'),
  onboardingStep5: picture(require('./onboarding-step-5.png'), 390, 520, 'Família cuidada pelo plano'),
};
