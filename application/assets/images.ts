import { picture } from './picture';

const hospitalization = picture(
  require('./images/my-hospitalization/hospitalization.png'),
  222,
  222,
  'Pessoa descansando em um leito de hospital',
);
const medicalConsultation = picture(
  require('./images/medical-consultation/medical-consultation.png'),
  280,
  240,
  'Médico conversando com uma pessoa',
);

/** The pictures that several features show. Naming one costs nothing: its file is read when it is drawn. */
export const Images = {
  userCardFooter: {
    IntegrationPlan: picture(
      require('./images/card-footer/card-footer-integration-plan.png'),
      358,
      45,
      'Plano integrado',
    ),
    dodirOv: {
      dotare: picture(require('./images/card-footer/orvik-sp/dotare.png'), 358, 45, 'Linha Dotare'),
      fendra: picture(require('./images/card-footer/orvik-sp/fendra.png'), 358, 45, 'Linha Fendra'),
      orbelle: picture(require('./images/card-footer/orvik-sp/orbelle.png'), 358, 45, 'Linha Orbelle'),
      plavo: picture(require('./images/card-footer/orvik-sp/plavo.png'), 358, 45, 'Linha Plavo'),
      velmiria: picture(require('./images/card-footer/orvik-sp/velmiria.png'), 358, 45, 'Linha Velmiria'),
      zantora: picture(require('./images/card-footer/orvik-sp/zantora.png'), 358, 45, 'Linha Zantora'),
    },
  },
  dotare: {
    drawerBanner: picture(
      require('./images/dotare/dotare-drawer-banner.png'),
      390,
      270,
      'Médica de família com uma família',
    ),
  },
  healthBanner: picture(
    require('./images/banners/health/health-banner.png'),
    390,
    520,
    'Médica e membro do plano em uma consulta',
  ),
  logoOrvik: picture(require('./images/orvik/logo-Orvik.png'), 120, 40, 'Orvik'),
  logoNotification: picture(require('./images/notification/logo-notification.png'), 16, 16, 'Corvane Valdorine'),
  seals: {
    ansLogo: picture(require('./images/ans/logo/ans-logo.png'), 122, 36, 'Agência reguladora dos planos de saúde'),
    ansNumberSelvanMinas: picture(
      require('./images/ans/selvan-minas/ans_selo_selvan_minas.png'),
      96,
      36,
      'Registro da operadora na ANS',
    ),
    ansNumberValdorine: picture(
      require('./images/ans/valdorine/ans_selo_valdorine.png'),
      96,
      36,
      'Registro da operadora na ANS',
    ),
  },
  accessManual: {
    logo: picture(require('./images/access-manual/access-manual.png'), 84, 72, 'Manual aberto'),
  },
  backgroundByPlan: {
    orbelle: {
      frame: picture(require('./images/background-by-plan/orbelle/frame.png'), 390, 420),
      logo: picture(require('./images/background-by-plan/orbelle/logo.png'), 86, 86, 'Linha Orbelle'),
    },
    velmiria: {
      frame: picture(require('./images/background-by-plan/velmiria/frame.png'), 390, 420),
      logo: picture(require('./images/background-by-plan/velmiria/logo.png'), 86, 86, 'Linha Velmiria'),
    },
    zantora: {
      frame: picture(require('./images/background-by-plan/zantora/frame.png'), 390, 420),
      logo: picture(require('./images/background-by-plan/zantora/logo.png'), 86, 86, 'Linha Zantora'),
    },
  },
  qualificationRnIcons: {
    a: picture(require('./images/qualification/qualification-A.png'), 24, 24, 'Programa de acreditação'),
    d: picture(require('./images/qualification/qualification-D.png'), 24, 24, 'Doutorado ou pós-doutorado'),
    e: picture(require('./images/qualification/qualification-E.png'), 24, 24, 'Título de especialista'),
    g: picture(require('./images/qualification/qualification-G.png'), 24, 24, 'Certificação de entidades gestoras'),
    i: picture(require('./images/qualification/qualification-I.png'), 24, 24, 'Certificação ISO 9001'),
    m: picture(require('./images/qualification/qualification-M.png'), 24, 24, 'Mestrado'),
    n: picture(require('./images/qualification/qualification-N.png'), 24, 24, 'Comunicação de eventos adversos'),
    p: picture(require('./images/qualification/qualification-P.png'), 24, 24, 'Especialização'),
    q: picture(require('./images/qualification/qualification-Q.png'), 24, 24, 'Qualidade monitorada'),
    r: picture(require('./images/qualification/qualification-R.png'), 24, 24, 'Residência'),
  },
  onaQualification: {
    one: picture(require('./images/ona-qualification/ona-level-1.png'), 24, 24, 'Acreditado, nível 1'),
    three: picture(require('./images/ona-qualification/ona-level-3.png'), 24, 24, 'Acreditado com excelência, nível 3'),
    two: picture(require('./images/ona-qualification/ona-level-2.png'), 24, 24, 'Acreditado pleno, nível 2'),
  },
  location: {
    off: picture(require('./images/icons/location-off-filled.png'), 24, 24, 'Localização desativada'),
    on: picture(require('./images/icons/location-on-filled.png'), 24, 24, 'Localização ativada'),
  },
  outOfDate: {
    download: picture(
      require('./images/out-of-date/general-download.png'),
      280,
      260,
      'Celular baixando uma nova versão do aplicativo',
    ),
  },
  benefits: {
    additionalCoveragesCover: picture(
      require('./images/benefits/benefits-additional-coverages-cover.png'),
      180,
      190,
      'Guarda-chuva protegendo um dente e um coração',
    ),
    bgCardDiscountsPravell: picture(require('./images/benefits/bg-card-discounts-pravell.png'), 160, 130),
    concierge: picture(require('./images/benefits/concierge.png'), 180, 190, 'Concierge com campainha de recepção'),
    hireOnlineCover: picture(
      require('./images/benefits/benefits-hire-online-cover.png'),
      180,
      190,
      'Contratação de plano pelo celular',
    ),
    perksClubCover: picture(
      require('./images/benefits/benefits-perks-club-cover.png'),
      180,
      190,
      'Presente e etiqueta de desconto',
    ),
    pravellBanner: picture(
      require('./images/benefits/pravell-banner.png'),
      358,
      150,
      'Cesta com produtos de saúde em oferta',
    ),
    trevanseCover: picture(
      require('./images/benefits/benefits-trevanse-cover.png'),
      180,
      190,
      'Megafone anunciando uma indicação',
    ),
    trevanseCoverShort: picture(require('./images/benefits/trevanse_short.png'), 88, 88, 'Dois amigos e uma moeda'),
    trevanseCoverV2: picture(
      require('./images/benefits/benefits-trevanse-v2-cover.png'),
      358,
      190,
      'Dois amigos e moedas de recompensa',
    ),
  },
  simulatePlan: picture(
    require('./images/simulate-plan/simulate-plan.png'),
    112,
    96,
    'Escudo de proteção com um coração',
  ),
  emptyState: picture(
    require('./images/empty-state/general-research.png'),
    280,
    280,
    'Lupa sobre documentos em branco',
  ),
  viriZuvozudazUdoveRaduz: picture(
    require('./images/empty-state/additional-coverages-empty-state.png'),
    280,
    240,
    'Pessoa procurando com uma lupa',
  ),
  changeDataVerificationOtp: picture(
    require('./images/change-data-verification-otp/change-data-verification-otp.png'),
    140,
    160,
    'Celular recebendo um código de segurança',
  ),
  generalLost: picture(
    require('./images/general-lost/general-lost.png'),
    255,
    255,
    'Celular com curativo, descansando durante o reparo',
  ),
  lifestyleSupport: picture(
    require('./images/lifestyle-support/lifestyle-support.png'),
    240,
    220,
    'Atendente com fone de ouvido',
  ),
  lifestyleLove: picture(
    require('./images/lifestyle-love/lifestyle-love.png'),
    240,
    230,
    'Pessoa abraçando um coração',
  ),
  generalReview: picture(
    require('./images/general-review/general-review.png'),
    180,
    160,
    'Pessoa avaliando com cinco estrelas',
  ),
  loadPage: picture(
    require('./images/load-page/load-page.png'),
    240,
    220,
    'Celular aguardando o código de atendimento',
  ),
  appointmentsMedical: picture(
    require('./images/appointments-medical/appointments-medical.png'),
    240,
    220,
    'Calendário com uma consulta marcada',
  ),
  medicalAppointment: picture(
    require('./images/medical-appointment/medical-appointment.png'),
    268,
    268,
    'Médica ao lado de uma fatura paga',
  ),
  corvaneLogoCard: picture(require('./images/corvane-logo-card/corvane-logo-card.png'), 56, 56),
  bot: {
    logo: picture(require('./images/bot/logo.png'), 40, 40, 'Assistente virtual'),
    user: picture(require('./images/bot/user.png'), 40, 40, 'Você'),
  },
  schedule: {
    medicalConsultation,
    pregnancy: picture(require('./images/schedule/pregnancy.png'), 390, 230, 'Gestante com as mãos na barriga'),
    pregnancyCard: picture(
      require('./images/schedule/pregnancy-card.png'),
      358,
      220,
      'Gestante acompanhada por uma médica',
    ),
  },
  myHospitalization: {
    banner: picture(
      require('./images/my-hospitalization/active-hospitalization-illustration.png'),
      112,
      112,
      'Hospital',
    ),
    conciergeCard: picture(
      require('./images/my-hospitalization/concierge-card.png'),
      120,
      132,
      'Concierge pronto para ajudar',
    ),
    hospitalization,
  },
  corvaneLogoCardLight: picture(
    require('./images/corvane-logo-light-card/corvane-logo-light-card.png'),
    20,
    20,
    'Rede própria',
  ),
  emptyStateMyHospitalization: {
    myHospitalization: { hospitalization },
    medicalConsultation,
    noExam: picture(require('./images/empty-state-myhospitalization/no-exam.png'), 80, 80, 'Tubo de exame'),
    noMedical: picture(require('./images/empty-state-myhospitalization/no-medical.png'), 80, 80, 'Médico'),
    noOpinios: picture(require('./images/empty-state-myhospitalization/no-opinios.png'), 80, 80, 'Balões de conversa'),
    noPrescription: picture(
      require('./images/empty-state-myhospitalization/no-prescription.png'),
      80,
      80,
      'Receita e comprimido',
    ),
    noProcedure: picture(require('./images/empty-state-myhospitalization/no-procedure.png'), 80, 80, 'Seringa'),
  },
  reimbursement: {
    instructionsNumberProtocol: picture(
      require('./images/reimbursement/instructions-number-protocol.png'),
      326,
      208,
      'O número do protocolo fica no topo do comprovante, à direita',
    ),
    instructionsNumberReimbursement: picture(
      require('./images/reimbursement/instructions-number-reimbursement.png'),
      326,
      208,
      'O número do reembolso fica no cartão da solicitação, no aplicativo',
    ),
    instructionsProtocol: picture(
      require('./images/reimbursement/instructions-protocolo.png'),
      326,
      208,
      'O número do protocolo fica na mensagem recebida',
    ),
  },
  notifications: {
    generalResearch: picture(
      require('./images/general-research/general-research.png'),
      240,
      220,
      'Sino descansando, sem novos avisos',
    ),
  },
};
