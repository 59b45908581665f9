// The procedures whose reimbursement can be estimated: 306, so that the last six come on a second page.
const parts = (
  'ABDOME SUPERIOR,ABDOME TOTAL,ANTEBRAÇO,BACIA,BRAÇO,CALCÂNEO,CLAVÍCULA,COLUNA CERVICAL,COLUNA DORSAL,COLUNA LOMBO-SACRA,' +
  'COTOVELO,COXA,CRÂNIO,ESCÁPULA,ESTERNO,FACE,JOELHO,MANDÍBULA,MÃO,MASTOIDE,OMBRO,ÓRBITA,PÉ,PERNA,PESCOÇO,PUNHO,QUADRIL,' +
  'SEIOS DA FACE,TÓRAX,TORNOZELO'
).split(',');
const substances = (
  'ÁCIDO FÓLICO,ÁCIDO ÚRICO,ALBUMINA,ALDOSTERONA,AMILASE,AMÔNIA,BILIRRUBINAS,CÁLCIO,CÁLCIO IÔNICO,CHUMBO,CLORO,COBRE,COLESTEROL,' +
  'CORTISOL,CREATININA,ESTRADIOL,FERRITINA,FERRO,FOLATO,FÓSFORO,FRUTOSE,GALACTOSE,GLICOSE,HEMOGLOBINA GLICADA,HOMOCISTEÍNA,' +
  'INSULINA,IODO,LACTATO,LIPASE,LÍTIO,MAGNÉSIO,MERCÚRIO,MIOGLOBINA,OSMOLALIDADE,PARATORMÔNIO,POTÁSSIO,PROGESTERONA,' +
  'PROLACTINA,PROTEÍNAS TOTAIS,RENINA,SELÊNIO,SÓDIO,TESTOSTERONA,TIROXINA,TRANSFERRINA,TRIGLICERÍDEOS,TRI-IODOTIRONINA,' +
  'TROPONINA,TSH,UREIA,VITAMINA A,VITAMINA B1,VITAMINA B12,VITAMINA B6,VITAMINA C,VITAMINA D,VITAMINA E,VITAMINA K,ZINCO'
).split(',');
const imaging = ['RAIO X DE', 'ULTRASSONOGRAFIA DE', 'TOMOGRAFIA COMPUTADORIZADA DE', 'RESSONÂNCIA MAGNÉTICA DE'];
const samples = ['NO SANGUE', 'NA URINA', 'APÓS ESTÍMULO'];
/**
 * The order matters: the price rule in `procedures` gives place 5, the last name here, 0 cents.
 */
const therapies = [
  'FISIOTERAPIA MOTORA',
  'FISIOTERAPIA RESPIRATÓRIA',
  'FONOAUDIOLOGIA',
  'NUTRIÇÃO',
  'PSICOTERAPIA INDIVIDUAL',
  'TERAPIA OCUPACIONAL',
];

interface Procedure {
  /** Some come as numbers. */
  code: string | number;
  description: string;
  /** Nothing where only an analysis can tell. */
  cents: number;
}

/**
 * Numbers a list of names in steps of ten from `first`; price and code both depend on the
 * position. Inserting a name therefore shifts the codes and may shift the prices of all that
 * follow.
 */
const named = (first: number, names: string[], centsOf: (place: number) => number, isNumber = false): Procedure[] =>
  names.map((description, place) => {
    const code = first + place * 10;
    return { code: isNumber ? code : String(code), description, cents: centsOf(place) };
  });

export const CONSULTATION: Procedure = { code: '10101012', description: 'CONSULTA', cents: 123_450 };

/**
 * 3 + 3 × 59 + 4 × 30 + 6 = 306 entries. The imaging codes alone stay numbers. The consultation is
 * kept out of this list.
 */
export const procedures: Procedure[] = [
  ...named(40304361, ['HEMOGRAMA COMPLETO', 'PARASITOLÓGICO DE FEZES', 'URINA TIPO I'], () => 2490),
  ...named(
    40301012,
    samples.flatMap((sample) => substances.map((name) => `DOSAGEM DE ${name} ${sample}`)),
    (place) => 1250 + place * 15,
  ),
  ...named(
    40801012,
    imaging.flatMap((kind) => parts.map((part) => `${kind} ${part}`)),
    (place) => 8000 + place * 1005,
    true,
  ),
  ...named(50000012, therapies, (place) => (place === 5 ? 0 : 8235 + place * 400)),
];

/** What the calculation pays, as a plain number. */
export const priceOf = (code: string) => {
  // `String` is needed for the imaging codes: the number 40801012 would never equal the text
  // '40801012'.
  const found = [CONSULTATION, ...procedures].find((one) => String(one.code) === code);
  // Returns a copy, so the shared entry gains no `value`. The consultation's 123450 cents become
  // 1234.5, a price of 0 stays 0, and an unknown code gives undefined.
  return found && { ...found, value: found.cents / 100 };
};
