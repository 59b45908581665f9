// What can be booked: specialties with who works in them, dental groups, and exams with how to prepare.
interface Specialty {
  code: string;
  name: string;
  professionals: string[];
}

const specialty = (code: number, name: string, ...professionals: string[]): Specialty => ({
  code: String(code),
  name,
  professionals,
});

export const healthSpecialties = [
  specialty(1, 'ALERGOLOGIA', 'DRA. LÚCIA HOLANDA MEIRA'),
  specialty(3, 'ANGIOLOGIA', 'DR. EDUARDO PITOMBEIRA ROLIM'),
  specialty(5, 'CARDIOLOGIA', 'DRA. HELENA QUEIRÓS BARRETO', 'DR. TIAGO MONTEIRO ALBANO'),
  specialty(8, 'CIRURGIA GERAL', 'DR. SÉRGIO VIDAL CASTANHEIRA'),
  specialty(11, 'CLÍNICA MÉDICA', 'DR. PAULO AFONSO LINHARES', 'DRA. CAMILA RIOS SARAIVA'),
  specialty(14, 'DERMATOLOGIA', 'DRA. NATÁLIA FREITAS BELÉM', 'DR. IGOR SAMPAIO LOPES'),
  specialty(17, 'ENDOCRINOLOGIA', 'DRA. MÔNICA TÁVORA LEAL'),
  specialty(19, 'FISIOTERAPIA', 'DR. BRUNO CATUNDA PAZ'),
  specialty(20, 'FONOAUDIOLOGIA', 'DRA. ISABELA MORENO CRUZ'),
  specialty(22, 'GASTROENTEROLOGIA', 'DR. RENATO JUCÁ FIGUEIRA'),
  specialty(25, 'GINECOLOGIA E OBSTETRÍCIA', 'DRA. ADRIANA PORTO VELOSO', 'DRA. SIMONE GURGEL NEIVA'),
  specialty(31, 'NEUROLOGIA', 'DR. ANDRÉ LUCENA BRANDÃO'),
  specialty(33, 'NUTRIÇÃO', 'DRA. JULIANA PESSOA AGUIAR'),
  specialty(36, 'OFTALMOLOGIA', 'DR. FELIPE ARRUDA MATOS', 'DRA. CLARA BENEVIDES SÁ'),
  specialty(38, 'ORTOPEDIA E TRAUMATOLOGIA', 'DR. MARCELO UCHOA TELES', 'DR. RAFAEL DINIZ PARENTE'),
  specialty(40, 'OTORRINOLARINGOLOGIA', 'DRA. VANESSA ROCHA ESTEVES'),
  specialty(43, 'PEDIATRIA', 'DRA. LETÍCIA CORDEIRO MAIA', 'DR. GUSTAVO FERRAZ PINHO'),
  specialty(46, 'PNEUMOLOGIA', 'DR. LUCAS MEDEIROS VALE'),
  specialty(48, 'PSICOLOGIA', 'DRA. BIANCA SOARES LIRA', 'DR. HENRIQUE VASQUES MELO'),
  specialty(50, 'PSIQUIATRIA', 'DRA. ELIANE CARVALHEDO ROSA'),
  specialty(53, 'REUMATOLOGIA', 'DR. OSCAR FALCÃO PRATA'),
  specialty(57, 'UROLOGIA', 'DR. VÍTOR SALDANHA REGO'),
];

export const dentalSpecialties = [
  specialty(201, 'CLÍNICO GERAL', 'DRA. DANIELA MAGALHÃES COSTA', 'DR. FÁBIO ESTRELA PIRES'),
  specialty(204, 'ENDODONTIA', 'DR. ROBERTO CAMINHA LEITE'),
  specialty(206, 'IMPLANTODONTIA', 'DR. CAIO TEÓFILO VARELA'),
  specialty(208, 'ODONTOPEDIATRIA', 'DRA. PALOMA ARAÚJO BASTOS'),
  specialty(210, 'ORTODONTIA', 'DRA. RAQUEL GADELHA LUZ'),
  specialty(213, 'PERIODONTIA', 'DR. MAURO NOGUEIRA FROTA'),
];

interface ExamType {
  code: string;
  name: string;
  preparation: string;
}

export const examTypes: ExamType[] = [
  {
    code: '301',
    name: 'HEMOGRAMA COMPLETO',
    preparation: 'Preparo: não é preciso jejum. Beba água normalmente e leve o pedido médico.',
  },
  {
    code: '304',
    name: 'GLICEMIA E COLESTEROL',
    preparation:
      'Preparo: jejum de 8 a 12 horas. A água é permitida. Não tome bebida alcoólica nas 72 horas anteriores e leve o pedido médico.',
  },
  {
    code: '310',
    name: 'ULTRASSONOGRAFIA DE ABDOME TOTAL',
    preparation:
      'Preparo: jejum de 6 horas. Uma hora antes do exame, beba 4 copos de água e não urine até ser chamado.',
  },
  {
    code: '315',
    name: 'RAIO-X DE TÓRAX',
    preparation: 'Preparo: nenhum. Retire correntes e peças de metal antes do exame.',
  },
  {
    code: '322',
    name: 'RESSONÂNCIA MAGNÉTICA DO JOELHO',
    preparation: 'Preparo: jejum de 4 horas. Avise a equipe se você usa marca-passo ou tem peças de metal no corpo.',
  },
  {
    code: '328',
    name: 'ELETROCARDIOGRAMA',
    preparation: 'Preparo: evite cremes no tórax e café nas 2 horas anteriores.',
  },
  {
    code: '335',
    name: 'MAMOGRAFIA',
    preparation: 'Preparo: não use desodorante, talco ou creme nas mamas e nas axilas no dia do exame.',
  },
];

export const findExam = (code: string) => examTypes.find((exam) => exam.code === code);
