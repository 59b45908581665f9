export const COMPONENTS = {
  CAROUSEL_V2: {
    NEXT: 'Próxima',
    PREVIOUS: 'Anterior',
  },
  TREVANSE_BANNER: {
    RECOMMEND_OUR_PLAN: 'Indique nosso plano de saúde e ganhe um bônus em dinheiro',
    ITS_QUICK: 'É fácil, rápido e totalmente online.',
    REFER_AND_EARN: 'Indique nosso plano de saúde e ganhe dinheiro',
  },
  RATE_IN_STORE_MODAL: {
    KEEP_RATING_US: 'Continue nos avaliando',
    AFTER: 'Depois',
    GO_TO_STORE: 'Avaliar na loja',
    RATE_US_IN_STORES: 'Nos avalie nas lojas',
    SHARE_YOUR_SATISFACTION:
      'Compartilhe sua satisfação com o novo aplicativo nas lojas. Isso nos ajudará a continuar melhorando sua experiência de atendimento.',
  },
  WRONG_EMAIL_MODAL_WARNING: {
    TO_PROCEED: 'Para prosseguir é necessário completar o seu perfil',
    THE_REGISTERED_EMAIL:
      'O <1>seu e-mail</1> está cadastrado em um <1>formato inválido.</1>\nPor favor, atualize o seu perfil e depois retorne para prosseguir com a solicitação.',
    THE_REGISTERED_PHONE:
      'O <1>seu celular</1> está cadastrado em um <1>formato inválido.</1>\nPor favor, atualize e retorne para prosseguir com a solicitação.',
    BOTH_INFOS_REGISTERED_WRONG:
      'As <1>informações de contato</1> devem ser cadastradas no seu perfil.\nPor favor, atualize e retorne para prosseguir com a solicitação.',
    GO_TO_PROFILE: 'Ir para o meu perfil',
    GO_TO_INITIAL_SCREEN: 'Voltar para a tela inicial',
  },
  CANT_EDIT_DATA_MODAL: {
    TITLE: 'O beneficiário selecionado não possui informações de contato',
    DESCRIPTION:
      'Para editar as <1>informações de contato</1> é necessário acessar o <1>meu perfil</1> com as credenciais do beneficiário selecionado.',
    SIGN_OUT: 'Sair da conta',
    GO_BACK: 'Voltar para a tela inicial',
  },
  PROFILE_REQUIRED_MODAL: {
    TITLE: 'Para prosseguir é necessário completar o perfil',
    DESCRIPTION:
      'As <1>informações de contato</1> devem ser cadastradas no seu perfil.\nPor favor, atualize o seu perfil e depois retorne para prosseguir com a solicitação.',
    SIGN_OUT: 'Sair da conta',
    GO_TO_HOME: 'Voltar para a tela inicial',
    GO_TO_PROFILE: 'Ir para o meu perfil',
  },
  USER_CHIP: {
    USER: 'Usuário',
    PLAN: 'Plano',
  },
  MANUAL_ALERT: {
    REGISTRATION_STEP_BY_STEP: 'Para criar uma conta, é preciso ser um cliente.',
  },
  FEEDBACK_REQUEST_ERROR: {
    TITLE: 'Não foi possível carregar as informações',
    DESCRIPTION: 'Por favor, tente novamente em alguns instantes',
    BUTTON: 'Tentar novamente',
  },
  EXPIRED_TOKEN_MODAL: {
    EXPIRED_ACCESS: 'Acesso expirado',
    APP_ACCESS_EXPIRED: 'Seu acesso ao aplicativo expirou',
    LOG_IN_AGAIN: 'Para continuar utilizando o aplicativo, realize o login novamente.',
  },
  SELECT_YEAR_MODAL: {
    SELECT_BASE_YEAR: 'Selecione o ano base',
  },
  PORTAL_ALERT: {
    ACCESS_PORTAL: 'Acessar portal',
  },
  GUIDE_FLOW: {
    NO_UNITS_FOUNDED: 'Nenhuma unidade encontrada',
    EMPTY_CREDENTIAL_PROVIDER: 'Nenhuma unidade credenciada encontrada na área selecionada.',
    CHANGE_LOCATION: 'Alterar local de atendimento',
    FILTER_OR_SORT: 'Filtrar/ordenar',
    ALPHABETICAL_ORDER_A_Z: 'Crescente A - Z',
    ALPHABETICAL_ORDER_Z_A: 'Decrescente Z - A',
    NAME_OR_COMPANY_NAME: 'Nome/Razão Social',
    FICTITIUS_NAME: 'Nome fantasia',
    WEBSITE: 'Website',
    CRM_OR_CNES: 'CRM/CNES',
    CRO_OR_CNES: 'CRO/CNES',
    CNPJ: 'CNPJ',
    CPF: 'CPF',
    TYPES_SERVICES: 'Tipos de serviços',
    TYPES_ATTENDANCE: 'Tipos de atendimento',
    HOSPITALIZATION: 'Internação',
    MATERNITY: 'Maternidade',
    SPECIALTIES: 'Especialidades',
    CALL_SCHEDULE_APPOINTMENT: 'Ligue para agendar uma consulta:',
    NUMBER_COPIED_SUCCESSFULLY: 'Número copiado com sucesso',
    NO_RESULTS_FOR_SELECTED_CITY: 'Ops!\nNão existem resultados para a\ncidade selecionada',
    SELECT_ANOTHER_CITY: 'Selecione outra cidade de\natendimento e tente novamente.',
    CHOOSE_TYPE_SERVICE: 'Tipo de serviço',
    CHOOSE_TYPE_SERVICE_DENTAL_GUIDE: 'Escolha o tipo de serviço',
    ENTER_CALL_CENTER_NAME: 'Digite o nome da unidade de atendimento',
    CALL_CENTER_NAME_OPTIONAL: 'Nome da unidade de atendimento (opcional)',
    SELECT_NEIGHBORHOOD: 'Selecione um bairro',
    SELECT_THE_NEIGHBORHOOD: 'Selecione o bairro',
    NEIGHBORHOOD: 'Bairro',
    SELECT_SPECIALTY: 'Selecione uma especialidade',
    CHOOSE_SPECIALTY: 'Escolha uma especialidade',
    ENABLE_PHONES: 'telefones disponíveis',
    ANY_INFORMATION_AVAIABLE: 'Nenhuma informação disponível',
    ANY_PHONE_AVAIABLE: 'Nenhum telefone disponível',
    ACCORDION_OPENING_HOURS: {
      OPENING_HOURS: 'Horários de atendimento',
      CLOSED: 'Fechado',
    },
  },
  GUIDE_CANCEL_MODAL: {
    DISCARD_SEARCH: 'Descartar a busca',
    PROCEED_AND_DISCARD_SEARCH:
      'Deseja prosseguir e descartar a busca no {{guide}}? Os dados informados até o momento não serão salvos.',
  },
  RN_MODAL: {
    QUALIFICATIONS: 'Qualificações',
    LEGEND_RN_510: 'Legenda das qualificações da RN 510 da ANS',
    ACCREDITATION_PROGRAM: 'Programa de Acreditação-A',
    PROFESSIONAL_WITH_RESIDENCE: 'Profissional com Residência',
    CERTIFICATION_MANAGEMENT_ENTITIES: 'Certificação de Entidades Gestoras de outros Programas de Qualidade',
    COMMUNICATION_ADVERSE_EVENTS: 'Comunicação de eventos adversos',
    SPECIALIST_TITLE: 'Título de Especialista',
    CERTIFICATE_ISO_9001: 'Certificação ISO 9001-I',
    PROFESSIONAL_WITH_SPECIALIZATION: 'Profissional com especialização',
    QUALITY_MONITORED: 'Qualidade monitorada',
    PROFESSIONAL_PHD_OR_POSTGRADUATE: 'Profissional com Doutorado/Pós Doutorado',
    PROFESSIONAL_MASTER: 'Profissional com Mestrado',
    CERTIFICATE_QUALIFICATION_ONE: 'Certificação ONA Acreditado',
    CERTIFICATE_QUALIFICATION_TWO: 'Certificação ONA Acreditado Pleno',
    CERTIFICATE_QUALIFICATION_THREE: 'Certificação ONA Acreditado com Excelência',
  },
  FILTER_DRAWER: {
    MODALITY: 'Modalidade',
  },
  UNEXPECTED_ERROR_MODAL: {
    UNEXPECTED_ERROR: 'Aviso',
    UNEXPECTED_ERROR_OCCURRED: 'Não foi possível prosseguir com a solicitação',
    WORKING_SOLVE_ERROR: 'Um erro ocorreu no processamento. Por favor, tente novamente em alguns instantes.',
    TRY_AGAIN: 'Tentar novamente',
    GO_TO_INITIAL: 'Voltar para tela inicial',
  },
  RATE_APP_MODAL: {
    SUBMITTING: 'Enviando avaliação...',
    SUBMIT_SUCCESS: 'Avaliação enviada com sucesso',
    THANK_REVIEW:
      'Agradecemos a sua avaliação. Ela será muito importante para nós melhorarmos o aplicativo cada vez mais',
    SUBMIT_REVIEW_ERROR: 'Ocorreu um erro ao enviar a avaliação',
    ENJOYING_APP: 'Você está gostando do aplicativo',
    OPTIONAL: 'Opcional',
    HELP_US:
      'Nos ajude a tornar o aplicativo cada vez melhor. Deixe sua opinião, ela pode ser uma crítica ou um elogio.',
    WHAT_LIKE: 'O que você está gostando',
    WHAT_DONT_LIKE: 'O que você não está gostando',
    LIKING: 'Estou gostando',
    NOT_LIKING: 'Não estou gostando',
  },
  TERMS_MODAL: {
    TERMS_AND_CONDITIONS_USE: 'Termos e condições de uso',
    TERMS_BASE:
      'Estes Termos e Condições de Uso valem para a plataforma de vendas da <1>Corvane Valdorine</1>, operadora de planos de saúde cujo número de CNPJ e endereço da sede estão publicados em sua página institucional. A plataforma fica no <2>site de vendas da Corvane Valdorine</2> e é chamada aqui apenas de plataforma. Recomendamos que você leia este documento até o fim antes de usá-la. Se tiver alguma dúvida, fale com nosso atendimento antes de continuar.\n\n<1>Antes de começar</1>\n\n<1>Quem pode usar a plataforma?</1>\n\nPode usar a plataforma quem tem capacidade legal para contratar, conforme a lei brasileira. Menores de 18 anos e outras pessoas que precisem de apoio legal usam a plataforma por meio de seus pais ou responsáveis, que respondem pelas informações enviadas.\n\nAo selecionar a opção “Li e concordo”, você declara que leu, entendeu e aceita estes Termos. Se não concordar com algum ponto, não selecione a opção. Nosso atendimento pode explicar cada item e indicar outros canais para você conhecer nossos planos.\n\nPodemos alterar estes Termos para acompanhar mudanças na lei ou na plataforma. A versão atual fica sempre disponível para consulta, e avisaremos você sobre mudanças importantes antes que elas comecem a valer. Essas mudanças não alteram contratos já assinados.\n\n<1>O que este documento explica?</1>\n\nEstes Termos têm nove seções:\n\n1. O que é a plataforma de vendas e como ela funciona\n2. O que você precisa saber\n3. Funções oferecidas\n4. Conteúdos proibidos\n5. Limites da nossa responsabilidade\n6. Propriedade intelectual\n7. Privacidade e proteção de dados pessoais\n8. Outras informações\n9. Lei aplicável e foro\n\n<1>1. O que é a plataforma de vendas e como ela funciona</1>\n\n1.1. A plataforma é o ambiente digital em que você conhece, simula e contrata planos de saúde e odontológicos da operadora, no seu tempo e sem precisar ir a um ponto de venda.\n\n1.2. Para fazer uma simulação, você informa alguns dados, como idade, cidade e tipo de contratação. O valor apresentado considera esses dados e é confirmado na proposta, depois da conferência dos documentos.\n\n1.3. Depois da simulação, você preenche a proposta, envia os documentos pedidos e acompanha a análise pela própria plataforma. Se faltar alguma informação, avisaremos você pelos contatos informados.\n\n1.4. A contratação é concluída com a aceitação da proposta e a assinatura do contrato. A simulação e o envio da proposta, sozinhos, não garantem cobertura. O início da cobertura é informado na contratação.\n\n1.5. Coberturas, carências, rede de atendimento, coparticipação e reajustes estão descritos no contrato. Você recebe esse documento antes de assinar e pode pedir explicações sobre qualquer item.\n\n1.6. Os planos oferecidos têm registro na Agência Nacional de Saúde Suplementar (ANS), que regula o setor no Brasil. O número do registro aparece junto de cada plano.\n\n1.7. A plataforma pode ficar fora do ar para manutenção ou por falha técnica. Nesse período, você também pode contratar pelos outros canais de venda da operadora.\n\n1.8. O pagamento da primeira mensalidade, quando pedido na contratação, é feito pelos meios mostrados na plataforma. Antes de pagar, confira o valor e o nome de quem recebe.\n\n<1>2. O que você precisa saber</1>\n\n2.1. O uso da plataforma é gratuito. O aparelho, o programa de navegação e a conexão à internet ficam por sua conta e precisam estar atualizados para que tudo funcione bem.\n\n2.2. Os dados que você informa devem ser verdadeiros, completos e atuais. Dados incorretos podem atrasar ou impedir a contratação. Se algo mudar durante a análise, avise nosso atendimento. Assim, corrigimos a proposta antes da assinatura.\n\n2.3. Sua senha é pessoal. Não a compartilhe com ninguém, nem com quem se apresentar como nosso funcionário. Se achar que outra pessoa teve acesso a ela, crie uma nova senha e avise nosso atendimento.\n\n2.4. Ao informar dados de outras pessoas, como dependentes, você confirma que tem autorização delas ou que é responsável legal por elas. Conte a essas pessoas como os dados serão usados e mostre a elas a Política de Privacidade.\n\n2.5. Quando houver declaração de saúde, responda com sinceridade sobre as condições que você conhece. Você pode pedir a orientação de um médico para preenchê-la, conforme as regras da ANS.\n\n2.6. Se a contratação for feita pela internet, você pode desistir no prazo previsto no Código de Defesa do Consumidor, sem precisar explicar o motivo. Basta avisar um dos nossos canais de atendimento.\n\n2.7. Corretores e parceiros autorizados podem ajudar você na contratação. Em caso de dúvida sobre a identidade de alguém, confirme com nosso atendimento antes de enviar documentos ou fazer pagamentos.\n\n2.8. Você pode salvar ou imprimir estes Termos, a proposta e o contrato. Recomendamos guardar uma cópia para consultar quando precisar.\n\n2.9. Se você usa leitor de tela, letras ampliadas ou outro recurso de acessibilidade e encontrar alguma dificuldade, fale com nosso atendimento. Ajudaremos você a concluir a contratação por outro canal.\n\n<1>3. Funções oferecidas</1>\n\n3.1. Na plataforma, você encontra os seguintes planos, conforme a disponibilidade em sua região:\n\n- Plano de saúde individual ou familiar\n- Plano de saúde empresarial\n- Plano de saúde coletivo por adesão\n- Plano odontológico\n- Plano de saúde com cobertura odontológica\n\n3.2. Você também pode comparar planos, simular valores, enviar documentos, acompanhar sua proposta e falar com a equipe de vendas. Algumas funções só aparecem depois que você se identifica.\n\n3.3. Se você já tem um plano de saúde, pode consultar as condições para aproveitar as carências já cumpridas. O pedido é analisado conforme as regras da ANS e os documentos que você enviar.\n\n3.4. Descontos e promoções têm regras e prazos próprios, apresentados junto da oferta. Quando uma promoção terminar, valem as condições normais para novas contratações.\n\n3.5. Podemos incluir, alterar ou retirar funções da plataforma para melhorar seu uso ou cumprir a lei. Isso não muda os planos que você já contratou.\n\n3.6. Depois de contratar, você usa o aplicativo da operadora para consultar sua carteirinha, agendar atendimentos e acompanhar seus pagamentos. Estes Termos também valem para o aplicativo, no que for aplicável.\n\n<1>4. Conteúdos proibidos</1>\n\n4.1. Ao usar a plataforma, não é permitido enviar, publicar ou compartilhar:\n\n- Conteúdo falso, enganoso ou em nome de outra pessoa sem autorização\n- Conteúdo ofensivo, discriminatório, violento ou que incentive crimes\n- Conteúdo que viole direitos autorais, a imagem ou a privacidade de alguém\n- Vírus ou programas que possam danificar sistemas ou capturar dados\n\n4.2. Também não é permitido tentar acessar áreas restritas, contornar medidas de segurança ou usar programas automáticos para copiar informações da plataforma. Se você encontrar uma falha de segurança, avise nosso atendimento sem divulgá-la a outras pessoas.\n\n4.3. Se identificarmos um uso proibido, podemos remover o conteúdo e suspender o acesso. Sempre que a lei permitir, explicaremos o motivo a você e receberemos seu pedido de nova análise.\n\n4.4. Se você encontrar um conteúdo proibido, avise nosso atendimento e conte onde ele está. Vamos verificar e tomar as medidas necessárias.\n\n<1>5. Limites da nossa responsabilidade</1>\n\n5.1. Trabalhamos para manter a plataforma segura, correta e disponível. Não respondemos por prejuízos causados somente por:\n\n- Falhas no seu aparelho ou na sua conexão à internet\n- Dados incorretos ou incompletos informados por você\n- Uso da sua senha por outra pessoa, quando não houver falha nossa\n- Serviços de outras empresas, acessados por links da plataforma\n- Uso da plataforma em desacordo com estes Termos\n- Situações imprevisíveis ou inevitáveis, conforme a lei\n\n5.2. Nada nestes Termos retira os direitos garantidos a você pelo Código de Defesa do Consumidor, pela legislação dos planos de saúde e pelas normas da ANS. Se uma regra daqui for diferente de um desses direitos, vale o que for mais favorável a você.\n\n5.3. A rede de atendimento pode mudar, conforme as regras da ANS. Antes de contratar, consulte a rede atual do plano que você escolheu e confirme se ela atende você na sua cidade.\n\n5.4. Os conteúdos sobre saúde publicados na plataforma são informativos. Eles não substituem a avaliação, o diagnóstico ou o tratamento indicado por um profissional.\n\n5.5. A plataforma não oferece atendimento de urgência. Se você precisar de ajuda imediata, procure o serviço de saúde mais próximo. Não use a plataforma para relatar sintomas ou pedir orientação médica.\n\n<1>6. Propriedade intelectual</1>\n\n6.1. As marcas, os textos, as imagens, os programas e o desenho da plataforma pertencem à operadora ou são usados com autorização de quem os criou. Eles são protegidos pelas leis de direitos autorais e de propriedade industrial.\n\n6.2. Você pode usar esse material para conhecer e contratar nossos planos. Qualquer outro uso, como copiar, modificar, vender ou publicar em outro lugar, depende de autorização por escrito.\n\n6.3. Se você enviar sugestões, poderemos usá-las para melhorar nossos serviços, sem identificar você e sem obrigação de pagamento.\n\n6.4. Se você acredita que algum conteúdo da plataforma viola seus direitos, envie os detalhes ao nosso atendimento para que possamos analisar o caso.\n\n6.5. Usar a plataforma não dá a você direitos sobre as marcas, os programas ou os conteúdos apresentados nela. Os documentos que você envia continuam sendo seus.\n\n<1>7. Privacidade e proteção de dados pessoais</1>\n\n7.1. Tratamos seus dados pessoais conforme a Lei Geral de Proteção de Dados Pessoais (Lei nº 13.709/2018) e nossa Política de Privacidade, que completa esta seção.\n\n7.2. Usamos dados como nome, CPF, data de nascimento, endereço e contatos para apresentar planos, analisar propostas, concluir a contratação e atender você. Também podemos usá-los para prevenir fraudes e melhorar a plataforma.\n\n7.3. Dados de saúde são sensíveis e recebem proteção maior. Eles são pedidos apenas quando necessários e ficam disponíveis somente para as pessoas que precisam deles para trabalhar.\n\n7.4. O tratamento dos seus dados se apoia nas bases previstas em lei, conforme cada caso:\n\n- Execução do contrato ou de etapas anteriores a ele, a seu pedido\n- Cumprimento de obrigação legal ou regulatória\n- Tutela da saúde, por profissionais e serviços de saúde\n- Exercício regular de direitos\n- Interesse legítimo, somente para dados que não sejam sensíveis\n- Seu consentimento, que pode ser retirado quando você quiser\n\n7.5. Podemos compartilhar seus dados com prestadores de serviço, parceiros de venda e órgãos públicos, somente no que for necessário para essas finalidades ou exigido por lei. Quem recebe os dados deve protegê-los e usá-los apenas para o que foi combinado.\n\n7.6. Você pode pedir acesso, correção, portabilidade e exclusão dos seus dados, além de exercer outros direitos previstos em lei. Os canais para fazer o pedido estão na Política de Privacidade. Para proteger você, podemos pedir a confirmação da sua identidade.\n\n7.7. Os dados de crianças e adolescentes são tratados no melhor interesse deles, com a participação dos pais ou responsáveis.\n\n7.8. Guardamos seus dados pelo tempo necessário para essas finalidades e pelos prazos exigidos em lei. Depois, eles são eliminados ou deixam de identificar você. Propostas que não viram contrato também seguem esses prazos.\n\n7.9. Adotamos medidas técnicas e de organização para proteger seus dados. Se ocorrer um incidente que possa trazer risco importante a você, avisaremos conforme a lei.\n\n<1>8. Outras informações</1>\n\n8.1. Se alguma parte destes Termos deixar de valer, as demais continuam valendo. A parte inválida será substituída por outra que respeite a lei e seus direitos.\n\n8.2. Se deixarmos de aplicar alguma regra em um momento, isso não significa que ela deixou de existir. Ela pode voltar a ser aplicada, sempre com aviso e sem prejudicar o que você já contratou.\n\n8.3. Podemos avisar você por e-mail, SMS, notificação ou mensagem na própria plataforma. Por isso, mantenha seus contatos atualizados. Mensagens de divulgação podem ser canceladas quando você quiser.\n\n8.4. Estes Termos valem enquanto você usar a plataforma. Você pode deixar de usá-la quando quiser, sem custo. Se tiver contratado um plano, o cancelamento segue as regras do contrato. As regras sobre privacidade continuam valendo para os dados que precisarmos guardar.\n\n8.5. Dúvidas, sugestões e reclamações podem ser enviadas aos nossos canais de atendimento. Guarde o número do protocolo para acompanhar a resposta.\n\n8.6. Se a resposta não resolver sua questão, você pode procurar a Ouvidoria da operadora, a ANS e os órgãos de defesa do consumidor. Tenha em mãos o número do protocolo do primeiro contato.\n\n<1>9. Lei aplicável e foro</1>\n\n9.1. Estes Termos seguem as leis brasileiras. Se houver uma questão que não possa ser resolvida com nosso atendimento, ela pode ser levada à Justiça na cidade em que você mora.',
    TYPE_INFORMATION_GET: 'Que tipo de informações obtemos:',
    TYPE_INFORMATION_GET_TEXT:
      'As informações solicitadas aos usuários restringem-se apenas as necessárias à manutenção e ao aprimoramento dos serviços prestados, tais como: nome, e-mail, celular, número da carteira do plano. Elas são utilizadas com o objetivo de personalizar os conteúdos de acordo com o perfil do internauta e suas necessidades,facilitando o acesso aos serviços de seu interesse. Todas as informações são fornecidas voluntariamente pelo usuário e são coletadas em diferentes áreas sob a forma de: cadastro de identificação de acesso ao portal, e-mails e formulários.',
    HOW_INFORMATION_USED:
      'Como são utilizadas as informações obtidas e com quem as suas informações podem ser compartilhadas:',
    HOW_INFORMATION_USED_TEXT:
      'As informações fornecidas são enviadas apenas às empresas. Não fornecemos dados pessoais dos internautas a parceiros, patrocinadores, anunciantes dentre outros.',
    COOKIES: 'Os "cookies" e a sua utilidade:',
    COOKIES_TEXT:
      '"Cookies" são pequenos arquivos de texto que são salvos no computador do usuário, através do navegador, quando ele visita um site. Esses arquivos contêm informações que servem para identificar o visitante, seja para personalizar a página de acordo com o perfil ou para facilitar o transporte de dados entre as páginas de um mesmo site. A Empresa não utiliza cookies em seu site.',
    SECURITY_POLICY: 'Política de segurança:',
    SECURITY_POLICY_TEXT:
      'A Empresa utiliza ferramentas de última geração para assegurar a privacidade das informações pessoais fornecidas pelo cliente. Essa tecnologia é capaz de proteger os dados fornecidos, evitando a perda, o uso indevido, as possíveis alterações e o acesso não autorizado. A Empresa reserva-se o direito de alterar essas definições sem aviso prévio.',
  },
  ENABLE_FINGERPRINT_MODAL: {
    TITLE: 'Habilitar autenticação',
    TEXT: 'Acesse o aplicativo com a autenticação via senha do seu celular',
    DESCRIPTION:
      'Ao habilitar, não será mais necessário utilizar usuário e senha. Você poderá acessar o aplicativo usando apenas a autenticação via senha do seu celular. Você pode desativar essa opção a qualquer momento.',
    DENY: 'Agora não',
  },
  SERVICE_OUT_MODAL: {
    TITLE: 'Serviço com instabilidade',
    DESCRIPTION: ' Nosso serviço de localização está passando por instabilidades, por favor tente novamente.',
  },
  SCHEDULE_DETAIL: {
    DATE_TIME: 'Data e horário',
    MORE_INFORMATION: 'Mais informações',
    PROTECTION_TIPS: 'Você precisará ir a uma unidade. Queremos dar algumas dicas de proteção:',
    AVOID_COMPANION: 'Evite levar acompanhante',
    MINIMUM_DISTANCE: 'Mantenha uma distância mínima de 1,5 metro de outras pessoas',
    USE_MASK_ALCOHOL: 'Não esqueça do uso de máscaras e álcool em gel',
    SCHEDULING_PROTOCOL: 'Protocolo de agendamento',
    UNDERSTAND_AGREE: 'Entendi e concordo',
    PROTOCOL_NUMBER: 'Número do protocolo',
  },
  CALENDAR_MODAL: {
    SELECT_DATE: 'Selecionar data',
    MAKE_APPOINTMENTS_AFTER_GRACE_PERIOD: 'Você só pode marcar consultas em datas posteriores ao período de carência',
    DIFFICULTY_FIND_DATE: 'Dificuldade em encontrar uma data?',
    SEE_CLOSEST_DATES_AVAILABLE: 'Ver datas mais próximas disponíveis',
  },
  LOCATION_MODAL: {
    NOT_NOW: 'Agora não',
    GO_SETTINGS: 'Ir para Ajustes',
    ALLOW_AUTOMATICALLY_SELECT_REGION:
      'Ative suas configurações de localização para selecionar automaticamente sua cidade de atendimento. ',
    TAP_PERMISSIONS: 'Selecione “Permissões” e depois “Localização”.',
    SELECT_LOCATION: 'Selecione “Localização”.',
    ONLY_USE_APP: 'Escolha “Sempre” ou “Durante o uso do app”.',
    ALWAYS_WHILE_USING: 'Escolha “Perguntar sempre” ou “Permitir durante o uso do app”.',
  },
  LOCATION_INFO_MODAL: {
    AUTOMATIC_LOCATION: 'Localização automática',
    LOCATION_PERMISSION: 'Permitir localização',
    MANUAL_SELECTION: 'Selecionar manualmente',
    INSTRUCTION_TITLE: 'Toque em "Sempre" ou "Durante o uso" na próxima tela',
    INSTRUCTION_DESCRIPTION:
      'A informação de localização é utilizada para selecionar automaticamente a região padrão para utilizar os serviços do app. Você  pode alterar sempre que necessário ou selecionar manualmente.',
  },
  FEEDBACK: {
    FEEDBACK: 'Feedback',
  },
  DROP_DOWN: {
    PRODUCT_INFO: 'Informações sobre o seu produto',
    ANS_NUMBER: 'Número do produto (ANS)',
    PLAN_SITUATION: 'Situação do plano',
    CLASSIFICATION: 'Classificação',
    ACTIVE: 'ATIVO',
  },
  SCHEDULE_HISTORY: {
    DOCTORS_PRESCRIPTION: {
      TITLE: 'Prescrição médica',
      PRESCRIPTION_DETAILS: 'Detalhes da prescrição',
      PRESCRIPTION_NOT_ADDED: 'Nenhuma prescrição adicionada.',
    },
    STATUS: {
      FINISH: 'Resultado liberado',
      CONSULTED: {
        HEALTH: 'Consulta presencial realizada',
        URGENCY: 'Pronto atendimento digital',
        TELECONSULTATION: 'Teleconsulta eletiva realizada',
        SURGERY: 'Cirurgia realizada',
      },
      WAITING: 'Aguardando liberação',
      PARTIAL: 'Liberado parcialmente',
    },
  },
  CHOOSE_ATTACHMENT_TYPE_BOTTOM_DRAWER: {
    DOCUMENTS: 'Documentos',
    TAKE_PICTURE: 'Tirar uma foto',
    SEND_PHOTO: 'Enviar foto',
  },
  CALENDAR: {
    INITIAL_DATE: 'Data inicial',
    FINAL_DATE: 'Data final',
    OPTIONAL: 'opcional',
  },
  UNDERAGE_MODAL: {
    REFUND: {
      TITLE: 'Regularize os dados bancários para reembolso',
      DESCRIPTION: 'Solicite o cadastro do responsável financeiro do seu plano para receber os seus reembolsos.',
      VIEW_SERVICE_CHANNELS_BUTTON: 'Ver canais de atendimento',
    },
    MY_PROFILE: {
      TITLE: 'Regularize os dados bancários\npara reembolso',
      DESCRIPTION: 'Solicite o cadastro do responsável\nfinanceiro via telefone ou\npresencialmente.',
      TRIGGER_BUTTON: 'Ver Agências de Atendimento',
    },
    ATTENDANCE_AGENCY: 'Agências de Atendimento',
    AGENCY_SAO_PAULO:
      '<1>Agência - São Paulo</1>\n{{street}}\n{{complement}}\n{{district}}\nSegunda a sexta, das 9h às 17h',
    AGENCY_JUNDIAI: '<1>Agência - Jundiaí</1>\n{{street}}\n{{district}}\nSegunda a sexta, das 9h às 17h',
    BUTTON: 'Entendi',
    INFOS: {
      PHONES: 'Telefones',
      ADDRESS: 'Endereços',
      CAPITAL: 'São Paulo Capital',
      OTHER_REGIONS: 'Demais regiões',
    },
  },
};
