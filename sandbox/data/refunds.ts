// What a request for reimbursement chooses from.

/** Code and name of each kind of service, which the app tells apart by both. */
export const services = [
  [1, 'CONSULTA'],
  [2, 'EXAMES ESPECIAIS'],
  [3, 'EXAMES SIMPLES'],
  [4, 'INTERNACAO'],
  [5, 'PRONTO SOCORRO'],
  [6, 'TERAPIAS'],
] as const;

export const therapies = [
  ['50000470', 'PSICOTERAPIA INDIVIDUAL'],
  ['50000616', 'FONOAUDIOLOGIA'],
  ['50000012', 'TERAPIA OCUPACIONAL'],
] as const;

export const councils = [
  ['CRM', 'CONSELHO REGIONAL DE MEDICINA'],
  ['CRO', 'CONSELHO REGIONAL DE ODONTOLOGIA'],
  ['CRP', 'CONSELHO REGIONAL DE PSICOLOGIA'],
  ['CRN', 'CONSELHO REGIONAL DE NUTRIÇÃO'],
  ['OUT', 'OUTROS CONSELHOS'],
] as const;

export const specialties = (
  'ACUPUNTURA,ALERGIA E IMUNOLOGIA,ANESTESIOLOGIA,ANGIOLOGIA,CARDIOLOGIA,CIRURGIA CARDIOVASCULAR,CIRURGIA DA MÃO,' +
  'CIRURGIA GERAL,CIRURGIA PEDIÁTRICA,CIRURGIA PLÁSTICA,CIRURGIA TORÁCICA,CIRURGIA VASCULAR,CLÍNICA MÉDICA,' +
  'COLOPROCTOLOGIA,DERMATOLOGIA,ENDOCRINOLOGIA,ENDOSCOPIA,FISIOTERAPIA,FONOAUDIOLOGIA,GASTROENTEROLOGIA,GENÉTICA MÉDICA,' +
  'GERIATRIA,GINECOLOGIA E OBSTETRÍCIA,HEMATOLOGIA,HOMEOPATIA,INFECTOLOGIA,MASTOLOGIA,MEDICINA DO TRABALHO,' +
  'MEDICINA ESPORTIVA,MEDICINA FÍSICA,MEDICINA NUCLEAR,NEFROLOGIA,NEUROCIRURGIA,NEUROLOGIA,NUTROLOGIA,OFTALMOLOGIA,' +
  'ONCOLOGIA,ORTOPEDIA E TRAUMATOLOGIA,OTORRINOLARINGOLOGIA,PEDIATRIA,PNEUMOLOGIA,PSICOLOGIA,PSIQUIATRIA,REUMATOLOGIA,UROLOGIA'
)
  .split(',')
  // One in ten has no code in the register of occupations.
  .map((description, index) => ({
    code: 100 + index,
    codeCbo: index % 10 === 7 ? null : String(225_100 + index),
    description,
  }));

export const citiesOfSaoPaulo = (
  'AMERICANA,ARAÇATUBA,ARARAQUARA,ASSIS,ATIBAIA,BARRETOS,BARUERI,BAURU,BOTUCATU,BRAGANÇA PAULISTA,CAMPINAS,CARAGUATATUBA,' +
  'CATANDUVA,COTIA,CUBATÃO,DIADEMA,FRANCA,GUARUJÁ,GUARULHOS,INDAIATUBA,ITAPETININGA,ITU,JACAREÍ,JUNDIAÍ,LIMEIRA,LINS,MARÍLIA,' +
  'MAUÁ,MOGI DAS CRUZES,OSASCO,OURINHOS,PIRACICABA,PRESIDENTE PRUDENTE,RIBEIRÃO PRETO,RIO CLARO,SANTO ANDRÉ,SANTOS,' +
  'SÃO BERNARDO DO CAMPO,SÃO CARLOS,SÃO JOSÉ DO RIO PRETO,SÃO JOSÉ DOS CAMPOS,SÃO PAULO,SOROCABA,TAUBATÉ,VOTUPORANGA'
).split(',');

interface RefundProvider {
  document: string;
  name: string;
  /** Acronym, number, state. */
  council?: readonly [string, string, string];
  /** Of a company: its code, and the professional who works there. */
  code?: string;
  performer?: string;
  /** The register sends this document as a number, without its first zeros. */
  isSentAsNumber?: boolean;
}

export const refundProviders: RefundProvider[] = [
  { document: '40150160178', name: 'HELENA PRADO', council: ['CRM', '4015', 'CE'] },
  { document: '40110150163', name: 'ANA LIMA', council: ['CRM', '10001', 'CE'] },
  { document: '00450560562', name: 'RUI BASTOS', council: ['CRM', '4505', 'CE'], isSentAsNumber: true },
  { document: '01234567890', name: 'BRUNO DIAS', council: ['CRP', '2345', 'CE'], isSentAsNumber: true },
  { document: '50011022000', name: 'MARTA REGO', council: ['CRM', '1000', 'CE'] },
  { document: '50022033025', name: 'IVAN TELLES', council: ['CRM', '1000', 'CE'] },
  { document: '50033044040', name: 'SOFIA BRANDÃO', council: ['CRM', '1000', 'CE'] },
  { document: '50044055064', name: 'CAIO MEIRELES', council: ['CRM', '1000', 'CE'] },
  { document: '50055066089', name: 'LUÍSA TORQUATO', council: ['CRM', '1000', 'CE'] },
  { document: '50066077001', name: 'PEDRO AMARAL', council: ['CRM', '1000', 'CE'] },
  {
    document: '11222333000181',
    name: 'CLINICA AURORA',
    council: ['CRM', '1000', 'CE'],
    code: '71001',
    performer: 'ESTELA FARIAS',
  },
  {
    document: '04152011000148',
    name: 'INSTITUTO BOA VISTA',
    council: ['CRM', '7100', 'CE'],
    code: '71002',
    isSentAsNumber: true,
  },
  { document: '44555666000181', name: 'CLINICA BOREAL' },
  { document: '42220622000175', name: 'CENTRO MEDICO DO SOL' },
];

/** Documents whose reimbursement is refused, always or only for a consultation. */
export const refusedProviders: Record<string, 'always' | 'consultation'> = {
  '40350360308': 'always',
  '40810451271': 'consultation',
};
