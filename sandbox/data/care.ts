// What can be booked: specialties with who works in them, dental groups, and exams with how to prepare.
// The app decides by many of the codes.
export interface Specialty {
  code: string;
  name: string;
  professionals: string[];
  /** Also offered as a teleconsultation. */
  remote?: boolean;
  /** Booked as a series of sessions. */
  hasSessions?: boolean;
  /** What it is for, as a piece of HTML. */
  description?: string;
  /** Sub-specialties, by their codes. */
  parts?: Record<string, string>;
  forChildren?: boolean;
  /** Needs an authorization first; the number tells why. */
  refusal?: number;
  /** Where it is offered, when that is not everywhere. */
  reach?: 'nowhere' | 'no neighbourhood' | 'closed';
  /** The only city that has it. */
  city?: string;
  /** Members may ask to be called when there is a place. */
  hasQueue?: boolean;
}

const specialty = (code: number, name: string, professionals: string[], more: Partial<Specialty> = {}) => ({
  code: String(code),
  name,
  professionals,
  ...more,
});

export const healthSpecialties: Specialty[] = [
  specialty(1, 'CLINICO GERAL', ['DR. PAULO AFONSO LINHARES', 'DRA. JÚLIA SERPA MOURÃO'], {
    remote: true,
    description:
      '<p>Cuida da sua saúde como um todo: queixas comuns, exames de rotina e o encaminhamento a outros especialistas.</p>',
  }),
  specialty(3, 'ORTOPEDIA E TRAUMATOLOGIA', ['DR. MARCELO UCHOA TELES', 'DR. RAFAEL DINIZ GUSMÃO'], { refusal: 0 }),
  specialty(5, 'ALERGOLOGIA', ['DRA. LÚCIA HOLANDA MEIRA', 'DR. ALAN PRATES']),
  specialty(7, 'ANGIOLOGIA', ['DR. EDUARDO PITOMBEIRA ROLIM', 'DRA. INÊS VALADARES']),
  specialty(8, 'CIRURGIA GERAL', ['DR. SÉRGIO VIDAL CASTANHEIRA', 'DRA. CARLA MOTA PINHO']),
  specialty(10, 'PEDIATRA', ['DRA. LETÍCIA CORDEIRO MAIA', 'DR. GUSTAVO FERRAZ PINHO'], {
    remote: true,
    forChildren: true,
  }),
  specialty(11, 'CLÍNICA MÉDICA', ['DR. PAULO AFONSO LINHARES', 'DRA. CAMILA RIOS GALVÃO']),
  specialty(12, 'CARDIOLOGIA', ['DRA. HELENA QUEIRÓS BARRETO', 'DR. TIAGO MONTEIRO ALBANO']),
  specialty(20, 'DERMATOLOGIA', ['DRA. NATÁLIA FREITAS BELÉM', 'DR. IGOR SAMPAIO LOPES'], { remote: true, refusal: 1 }),
  specialty(22, 'GASTROENTEROLOGIA', ['DR. RENATO JUCÁ FIGUEIRA', 'DRA. OLGA PIRES LEMOS']),
  specialty(25, 'ENDOCRINOLOGIA', ['DRA. MÔNICA TÁVORA LEAL', 'DR. DAVI RAMOS BEZERRA']),
  specialty(31, 'NEUROLOGIA', ['DR. ANDRÉ LUCENA BRANDÃO', 'DRA. RITA SALES']),
  specialty(35, 'OFTALMOLOGIA', ['DR. FELIPE ARRUDA MATOS', 'DRA. CLARA BENEVIDES SÁ'], {
    reach: 'nowhere',
    hasQueue: true,
  }),
  specialty(36, 'OTORRINOLARINGOLOGIA', ['DRA. VANESSA ROCHA ESTEVES'], { reach: 'no neighbourhood', hasQueue: true }),
  specialty(40, 'PSICOTERAPIA', ['DRA. BIANCA SOARES LIRA', 'DR. HENRIQUE VASQUES SIMÕES'], {
    remote: true,
    hasSessions: true,
  }),
  specialty(41, 'FONOAUDIOLOGIA', ['DRA. ISABELA MORENO CRUZ', 'DR. JOSÉ TELES NETO'], {
    remote: true,
    hasSessions: true,
    refusal: 2,
  }),
  specialty(45, 'FISIOTERAPIA', ['DR. BRUNO CATUNDA PAZ', 'DRA. ÂNGELA PORTELA'], {
    parts: { 1: 'FISIOTERAPIA MOTORA', 2: 'FISIOTERAPIA RESPIRATORIA' },
  }),
  specialty(46, 'PNEUMOLOGIA', ['DR. LUCAS MEDEIROS VALE', 'DRA. SÍLVIA PEDROSA']),
  specialty(48, 'PSICOLOGIA', ['DRA. BIANCA SOARES LIRA', 'DR. HENRIQUE VASQUES SIMÕES']),
  specialty(49, 'PSIQUIATRIA', ['DRA. ELIANE CARVALHEDO ROSA', 'DR. NÍCOLAS PAES']),
  specialty(50, 'REUMATOLOGIA', ['DR. OSCAR FALCÃO PRATA'], { reach: 'closed' }),
  specialty(55, 'NUTRIÇÃO', ['DRA. JULIANA PESSOA AGUIAR', 'DR. CÍCERO LEAL'], {
    remote: true,
    reach: 'no neighbourhood',
  }),
  specialty(57, 'UROLOGIA', ['DR. VÍTOR SALDANHA REGO', 'DR. BENTO MACIEL']),
  specialty(70, 'GERIATRIA', ['DRA. TERESA FONTES VIANA'], { reach: 'no neighbourhood', hasQueue: true }),
  specialty(71, 'NEFROLOGIA', ['DR. ABEL SOUTO'], { reach: 'no neighbourhood', hasQueue: true }),
  specialty(72, 'HOMEOPATIA', ['DRA. FLORA NUNES LAGE'], { reach: 'no neighbourhood' }),
  specialty(73, 'PSICOTERAPIA INFANTIL', ['DRA. BIANCA SOARES LIRA', 'DRA. LÍGIA PEIXOTO'], {
    remote: true,
    hasSessions: true,
    refusal: 4,
  }),
  specialty(222, 'RENOVAÇÃO DE RECEITAS', ['DRA. JÚLIA SERPA MOURÃO', 'DR. ALAN PRATES'], { remote: true }),
  specialty(450, 'GINECOLOGIA E OBSTETRÍCIA', ['DRA. ADRIANA PORTO VELOSO', 'DRA. SIMONE GURGEL ASSUNÇÃO'], {
    remote: true,
  }),
  specialty(451, 'GINECOLOGIA CLINICA', ['DRA. ADRIANA PORTO VELOSO', 'DRA. SIMONE GURGEL ASSUNÇÃO'], { remote: true }),
  specialty(800, 'DOR DE CABECA CEFALEIA', ['DR. ANDRÉ LUCENA BRANDÃO', 'DRA. RITA SALES']),
];

/** Stands among the teleconsultations, though it is a form. */
export const firstConsultationForm: Specialty = specialty(-1, 'FORMULÁRIO DE PRIMEIRA CONSULTA', [], { remote: true });

const dentists = ['BRUNO DIAS', 'ANA LIMA'];

export const dentalSpecialties: Specialty[] = [
  specialty(522, 'ODONTOLOGIA CLINICA', dentists),
  specialty(526, 'CIRURGIA', dentists, { parts: { 1: 'EXODONTIA', 2: 'SISO' } }),
  specialty(530, 'PERIODONTIA', dentists, { parts: { 1: 'RASPAGEM' } }),
  specialty(528, 'ODONTOPEDIATRIA', dentists, { city: 'SÃO PAULO' }),
  // Only the grace periods name these.
  specialty(204, 'ENDODONTIA', ['DR. ROBERTO CAMINHA LEITE'], { reach: 'nowhere' }),
  specialty(206, 'IMPLANTODONTIA', ['DR. CAIO TEÓFILO VARELA'], { reach: 'nowhere' }),
  specialty(210, 'ORTODONTIA', ['DRA. RAQUEL GADELHA LUZ'], { reach: 'nowhere' }),
];

export interface ExamType {
  code: string;
  name: string;
  /** The procedure's code in the national table. */
  procedure: string;
  preparation?: string;
  /** How to prepare a baby. */
  babyPreparation?: string;
  forWomen?: boolean;
  authorization?: 'granted' | 'refused';
  /** What comes of trying to book it, when that is no appointment. */
  deadEnd?: 'no days' | 'refused';
}

const exam = (code: number, name: string, procedure: string, more: Partial<ExamType> = {}): ExamType => ({
  code: String(code),
  name,
  procedure,
  ...more,
});

export const examTypes: ExamType[] = [
  exam(10, 'HEMOGRAMA COMPLETO', '40304361'),
  exam(11, 'GLICEMIA DE JEJUM', '40302040', {
    preparation: 'Preparo: jejum de 8 horas. A água é permitida. Leve o pedido médico.',
    babyPreparation: 'Preparo: nenhum jejum. Amamente como de costume e leve o pedido médico.',
  }),
  exam(12, 'ULTRASSONOGRAFIA DE ABDOMEN TOTAL', '40901122', {
    preparation:
      'Preparo: jejum de 6 horas. Uma hora antes do exame, beba 4 copos de água e não urine até ser chamado.',
  }),
  exam(13, 'US OBSTETRICA', '40901238', { forWomen: true }),
  exam(14, 'RX DE TORAX', '40805018', {
    preparation: 'Preparo: nenhum. Retire correntes e peças de metal antes do exame.',
  }),
  exam(15, 'RESSONANCIA MAGNETICA DE JOELHO', '41101316', { authorization: 'refused' }),
  exam(16, 'TOMOGRAFIA DE CRANIO', '41001010', { authorization: 'granted' }),
  exam(17, 'MAMOGRAFIA', '40808033'),
  exam(18, 'DENSITOMETRIA OSSEA', '40808130', { deadEnd: 'no days' }),
  exam(19, 'ÁCIDO ÚRICO', '40301150'),
  exam(20, 'ENDOSCOPIA DIGESTIVA', '40201120', { deadEnd: 'refused' }),
  exam(21, 'ULTRASSOM DE TIREOIDE', '40901211'),
  exam(22, 'AUSCULTA CARDIACA FETAL', '40901254'),
  exam(23, 'GLICEMIA E COLESTEROL', '40301605', {
    preparation:
      'Preparo: jejum de 8 a 12 horas. A água é permitida. Não tome bebida alcoólica nas 72 horas anteriores e leve o pedido médico.',
  }),
  exam(24, 'ELETROCARDIOGRAMA', '40101010', {
    preparation: 'Preparo: evite cremes no tórax e café nas 2 horas anteriores.',
  }),
];

export const findExam = (code: string) => examTypes.find((type) => type.code === code);
export const findSpecialty = (code: string) => healthSpecialties.find((entry) => entry.code === code);
export const findDental = (code: string) => dentalSpecialties.find((entry) => entry.code === code);
