import { registerTexts } from '@/core/translations';

const texts = {
  MY_HOSPITALIZATION: {
    HOME: {
      WELCOME: 'Bem-vindo, {{name}}',
      WELCOME_FEM: 'Bem-vinda, {{name}}',
      WELCOME_SUBTITLE: 'Acompanhe a sua internação por aqui.',
      DISCHARGE_DATE_PREDICTION: 'Alta prevista: {{date}}',
      DISCHARGE_DATE_PREDICTION_SUBTITLE: 'Essa data pode mudar conforme a avaliação médica.',
      NO_PREDICTION_OF_HIGH: 'Ainda não há previsão de alta',
      BANNER: 'Aviso {{number}} de {{total}}',
    },
    CONCIERGE_BANNER: {
      TITLE: 'Concierge da internação',
      DESCRIPTION: 'Veja os serviços disponíveis durante a internação.',
    },
    SHORTCUTS: {
      GENERAL_INSTRUCTIONS: 'Orientações gerais',
      PATIENT_DATA: 'Dados do paciente',
      INFORMATION: 'Visita à UTI',
      OPINION: 'Pareceres',
      PROCEDURE: 'Procedimentos',
      EXAMS: 'Exames',
      PRESCRIPTION: 'Prescrições',
      MEDICAL_VISITS: 'Visitas médicas',
    },
    EMPTY_STATE: {
      HELLO: 'Olá,',
      BACK_TO_SERVICES: 'Voltar para serviços',
      INFORMATION: 'não encontramos uma internação em andamento para você.',
      NO_SEARCH: 'Tente outro termo ou limpe os filtros para ver a lista completa.',
    },
    FEEDBACK_REQUEST_ERROR: {
      TITLE: 'Não conseguimos carregar as informações',
      SUBTITLE: 'Tente novamente em alguns instantes.',
    },
    GENERAL_GUIDELINES: 'Orientações gerais',
    WELCOME_TO: 'Estamos aqui para cuidar de você',
    SAFE_HUMANE_AND_WELCOMING_HOSPITALIZATION: 'Veja como tornar a internação mais segura e acolhedora.',
    READ_MORE: 'Ler mais',
    GUIDELINES_OPTIONS_LABEL: {
      SECURITY_AND_BIOMETRICS: 'Segurança e biometria',
      ICU_MEDICAL_BULLETIN: 'Boletim médico da UTI',
      EXTENDED_VISIT: 'Visita ampliada',
      MY_HOSPITALIZATION_APP: 'Internação no aplicativo',
      FOOD: 'Alimentação',
      DISCHARGE_INSTRUCTIONS: 'Alta e documentos',
      VISITING_HOURS_AND_COMPANION_SWAP: 'Visitas e troca de acompanhante',
    },
    GUIDELINES_OPTIONS_TEXT: {
      PATIENT_IDENTIFICATION_AND_MONITORING:
        'A pulseira identifica o paciente durante toda a internação. Não a retire e confira se o nome e a data de nascimento estão corretos. A equipe confirma esses dados antes de medicamentos, exames e procedimentos. Na entrada, a recepção pode pedir documento com foto e biometria de pacientes, acompanhantes e visitantes.',
      ICU_MEDICAL_BULLETIN_GUIDELINES:
        'O boletim médico traz informações sobre o paciente internado na UTI. A equipe médica conversa com os familiares ou responsáveis indicados na internação. Confirme o horário e a forma do boletim com a equipe da unidade.',
      UNRESTRICTED_VISITATION_POLICY: [
        '• A visita ampliada dá mais tempo para a família e os amigos ficarem com o paciente.',
        '• Confirme com a equipe da unidade os horários e quantas pessoas podem entrar por vez.',
        '• Apresente um documento com foto na recepção.',
        '• Higienize as mãos ao entrar e ao sair do quarto.',
        '• Adie a visita se tiver febre, tosse ou outro sintoma de gripe.',
      ],
      HOSPITALIZATION_PROGRESS_TRACKING:
        'Em Minha internação, você acompanha a previsão de alta, os exames, as prescrições, os procedimentos, os pareceres e as visitas médicas. As informações vêm do hospital e não substituem a conversa com a equipe médica.',
      NUTRITIONAL_GUIDELINES_FOR_COMPANIONS:
        'Pergunte à equipe da unidade quais refeições estão incluídas para o acompanhante e onde são servidas. O paciente segue a dieta definida pela equipe: não ofereça alimentos nem bebidas sem autorização.',
      DISCHARGE_AND_DOCUMENT_REQUESTS: [
        '• O médico responsável dá a alta e explica os cuidados em casa.',
        '• Antes de sair, tire suas dúvidas e confira as receitas, os atestados e a data do retorno.',
        '• Veja se todos os seus pertences estão com você.',
        '• Para pedir cópia do prontuário ou outros documentos, fale com a recepção do hospital.',
      ],
      VISITING_RULES_AND_GUIDELINES:
        'Os horários de visita e de troca de acompanhante variam em cada unidade do hospital. Confirme com a recepção ou com a equipe de enfermagem. Na troca, o novo acompanhante se identifica na recepção antes de ir ao quarto.',
    },
    INFORMATION: {
      DESCRIPTION:
        'A <1>Unidade de Terapia Intensiva (UTI)</1> atende pacientes que precisam de cuidado e monitoramento 24 horas por dia.',
      DURING_VISIT_TO_INTENSIVE_UNIT: 'Durante a visita à UTI',
      VISIT_TO_INTENSIVE_UNIT_DESCRIPTION:
        'Sua presença faz bem ao paciente. É normal ver aparelhos, fios e alarmes em volta do leito: eles ajudam a equipe no cuidado. Em caso de dúvida, fale com a enfermagem.',
      ORIENTATIONS_FOR_VISITS_TO_UTI: 'Cuidados na visita',
      ORIENTATIONS_FOR_VISITS_TO_UTI_LIST:
        '• Siga os horários e o número de visitantes da unidade.\n• Higienize as mãos antes e depois da visita.\n• Guarde anéis, pulseiras e relógio.\n• Fale baixo e deixe o celular no silencioso.\n• Adie a visita se tiver febre, tosse ou outro sintoma de gripe.',
      DO_NOT_HANDLE_EQUIPMENT: 'Não mexa nos equipamentos',
      DO_NOT_HANDLE_EQUIPMENT_LIST:
        '• Não toque em aparelhos, sondas, cateteres ou curativos.\n• Não desligue alarmes. A equipe acompanha todos eles.\n• Se algo preocupar você, chame a enfermagem.',
    },
    OPINION: {
      OPINION_DATA: 'Data do parecer',
      TALK_WITH_DOCTOR: 'Converse com o médico responsável sobre este parecer.',
      EMPTY_STATE_TITLE: 'Nenhum parecer até o momento',
      EMPTY_STATE_DESCRIPTION: 'Os pareceres médicos da sua internação aparecem aqui.',
      FEEDBACK_REQUEST_ERROR_TITLE: 'Não conseguimos carregar os pareceres',
    },
    PROCEDURE: {
      SEARCH_INPUT_PLACEHOLDER: 'Buscar procedimento',
      EMPTY_STATE_TITLE: 'Nenhum procedimento até o momento',
      EMPTY_STATE_DESCRIPTION: 'Os procedimentos da sua internação aparecem aqui.',
      FEEDBACK_REQUEST_ERROR_TITLE: 'Não conseguimos carregar os procedimentos',
    },
    PRESCRIPTIONS: {
      SEARCH_INPUT_PLACEHOLDER: 'Buscar medicamento',
      DOSE: '{{dosage}} de {{frequency}}',
      DATE_OF_REQUEST: 'Data da prescrição',
      EMPTY_STATE_TITLE: 'Nenhuma prescrição até o momento',
      EMPTY_STATE_DESCRIPTION: 'As prescrições da sua internação aparecem aqui.',
    },
    MEDICAL_VISITS: {
      SEARCH_INPUT_PLACEHOLDER: 'Buscar médico',
      VISITED_ON: 'Visita realizada',
      EMPTY_STATE_TITLE: 'Nenhuma visita médica até o momento',
      EMPTY_STATE_DESCRIPTION: 'As visitas médicas da sua internação aparecem aqui.',
    },
    EXAMS: {
      RESULTS_RELEASED: 'Resultados liberados',
      REQUESTED_EXAMS: 'Exames solicitados',
      SEARCH_INPUT_PLACEHOLDER: 'Buscar exame',
      TYPE_EXAM_FILTER: 'Tipo de exame',
      EMPTY_STATE_TITLE: 'Ainda não há exames nesta lista',
      EMPTY_STATE_DESCRIPTION: 'Exames solicitados e resultados liberados ficam em abas separadas.',
      RESULT: 'Resultado do exame',
      RESULTS: 'Resultados do exame',
      SEE_IMAGE: 'Ver imagem',
      DOWNLOAD_ALL: 'Ver resultado',
      DOWNLOAD_PARTIALS: 'Ver resultado parcial',
      UNABLE_TO_LOAD_TEST_RESULTS: 'Não conseguimos abrir o resultado',
      PLEASE_WAIT_A_FEW_MINUTES_AND_TRY_AGAIN: 'Aguarde alguns minutos e tente novamente.',
    },
    CARD_EXAMS: {
      LABORATORY_EXAM: 'Exame laboratorial',
      IMAGING_EXAM: 'Exame de imagem',
      LABORATORY: 'Laboratorial',
      IMAGING: 'Imagem',
      DOCTOR_NAME: 'Médico solicitante',
      HOSPITAL: 'Hospital',
      RELEASE_DATE: 'Data da liberação',
      REQUEST_DATE: 'Data da solicitação',
      DETAILS: 'Ver detalhes',
      RELEASED_IN: 'Liberado em',
      ANALYSIS_IN_PROGRESS: 'Em análise',
    },
    ALERT_LOADING_FILE: {
      TITLE: 'O resultado ainda não está pronto',
      DESCRIPTION: 'Tente novamente em alguns minutos.',
    },
    ALERT_ERROR_FILE: {
      TITLE: 'Não conseguimos abrir o resultado',
      DESCRIPTION: 'Tente novamente em alguns instantes.',
    },
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    hospitalization: typeof texts;
  }
}
