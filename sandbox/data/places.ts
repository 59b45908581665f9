// The states of Brazil with some of their cities. Of each neighbourhood one postal code is known, with its street;
// the codes lie in the city's own range.
const places: Record<string, { name: string; cities: Record<string, string[]> }> = {
  AC: {
    name: 'ACRE',
    cities: {
      'RIO BRANCO': [
        'BOSQUE 69900515 RUA RIO GRANDE DO SUL',
        'CENTRO 69900084 RUA BENJAMIN CONSTANT',
        'ESTAÇÃO EXPERIMENTAL 69918096 AVENIDA NAÇÕES UNIDAS',
      ],
      'CRUZEIRO DO SUL': ['CENTRO 69980000'],
    },
  },
  AL: {
    name: 'ALAGOAS',
    cities: {
      MACEIÓ: [
        'PONTA VERDE 57035180 AVENIDA SANDOVAL ARROXELAS',
        'FAROL 57051000 AVENIDA FERNANDES LIMA',
        'JATIÚCA 57036540 RUA DOUTOR JOSÉ SAMPAIO LUZ',
        'CENTRO 57020050 RUA DO COMÉRCIO',
      ],
      ARAPIRACA: ['CENTRO 57300010 RUA DOMINGOS CORREIA'],
    },
  },
  AP: {
    name: 'AMAPÁ',
    cities: {
      MACAPÁ: [
        'CENTRO 68900073 AVENIDA FAB',
        'TREM 68901130 RUA JOVINO DINOÁ',
        'BURITIZAL 68902865 RUA CLAUDOMIRO DE MORAES',
      ],
      SANTANA: ['CENTRO 68925000'],
    },
  },
  AM: {
    name: 'AMAZONAS',
    cities: {
      MANAUS: [
        'ADRIANÓPOLIS 69057002 AVENIDA MÁRIO YPIRANGA',
        'CENTRO 69010060 AVENIDA SETE DE SETEMBRO',
        'PARQUE DEZ DE NOVEMBRO 69055010 AVENIDA DARCY VARGAS',
        'CIDADE NOVA 69095000 AVENIDA NOEL NUTELS',
      ],
      PARINTINS: ['CENTRO 69151280 RUA PAES DE ANDRADE'],
      ITACOATIARA: ['CENTRO 69100021 AVENIDA PARQUE'],
    },
  },
  BA: {
    name: 'BAHIA',
    cities: {
      SALVADOR: [
        'PITUBA 41810000 AVENIDA MANOEL DIAS DA SILVA',
        'BARRA 40140090 RUA AFONSO CELSO',
        'GRAÇA 40150080 AVENIDA PRINCESA LEOPOLDINA',
        'ITAIGARA 41815000 AVENIDA ANTÔNIO CARLOS MAGALHÃES',
        'BROTAS 40285001 AVENIDA DOM JOÃO VI',
      ],
      'FEIRA DE SANTANA': ['CENTRO 44001205 RUA CONSELHEIRO FRANCO', 'SANTA MÔNICA 44077000 AVENIDA GETÚLIO VARGAS'],
      'VITÓRIA DA CONQUISTA': ['CANDEIAS 45028100 AVENIDA OLÍVIA FLORES', 'CENTRO 45000530 PRAÇA BARÃO DO RIO BRANCO'],
      ILHÉUS: ['CENTRO 45653000 RUA MARQUÊS DE PARANAGUÁ'],
    },
  },
  CE: {
    name: 'CEARÁ',
    cities: {
      FORTALEZA: [
        'ALDEOTA 60115171 RUA CARLOS VASCONCELOS',
        'MEIRELES 60165121 AVENIDA BEIRA MAR',
        'COCÓ 60192105 RUA ANDRADE FURTADO',
        'PAPICU 60175047 AVENIDA ENGENHEIRO SANTANA JÚNIOR',
        'BENFICA 60020181 AVENIDA DA UNIVERSIDADE',
        'CENTRO 60025061 RUA BARÃO DO RIO BRANCO',
        'MESSEJANA 60840070 RUA PADRE PEDRO DE ALENCAR',
        'PARANGABA 60720096 AVENIDA GENERAL OSÓRIO DE PAIVA',
        'SÃO JOÃO DO TAUAPE 60130241 AVENIDA PONTES VIEIRA',
      ],
      CAUCAIA: ['CENTRO 61600004 RUA CORONEL CORREIA', 'ICARAÍ 61624010 AVENIDA LITORÂNEA'],
      MARACANAÚ: ['CENTRO 61900010 AVENIDA UM', 'PAJUÇARA 61932000 RUA DOIS'],
      'JUAZEIRO DO NORTE': ['CENTRO 63010020 RUA SÃO PEDRO', 'LAGOA SECA 63040000 AVENIDA LEÃO SAMPAIO'],
      SOBRAL: ['CENTRO 62011000 RUA CORONEL JOSÉ SABOIA', 'JUNCO 62030000 AVENIDA JOHN SANFORD'],
      CRATO: ['CENTRO 63100000 RUA DOUTOR JOÃO PESSOA'],
      EUSÉBIO: ['CENTRO 61760000'],
      AQUIRAZ: ['CENTRO 61700000'],
      QUIXADÁ: ['CENTRO 63900057 RUA TENENTE CRAVO'],
      'SÃO GONÇALO DO AMARANTE': ['CENTRO 62670000'],
    },
  },
  DF: {
    name: 'DISTRITO FEDERAL',
    cities: {
      BRASÍLIA: [
        'ASA SUL 70390060 QUADRA SGAS 606',
        'ASA NORTE 70710100 QUADRA SCN 2',
        'TAGUATINGA 72010010 AVENIDA COMERCIAL NORTE',
        'ÁGUAS CLARAS 71936250 AVENIDA DAS ARAUCÁRIAS',
      ],
    },
  },
  ES: {
    name: 'ESPÍRITO SANTO',
    cities: {
      VITÓRIA: [
        'PRAIA DO CANTO 29055260 RUA JOAQUIM LÍRIO',
        'JARDIM CAMBURI 29090120 RUA CARLOS MARTINS',
        'CENTRO 29010002 AVENIDA JERÔNIMO MONTEIRO',
      ],
      'VILA VELHA': ['PRAIA DA COSTA 29101250 RUA HENRIQUE MOSCOSO', 'ITAPARICA 29102010 RUA ITAIABAIA'],
      SERRA: ['LARANJEIRAS 29165680 AVENIDA CENTRAL'],
    },
  },
  GO: {
    name: 'GOIÁS',
    cities: {
      GOIÂNIA: [
        'SETOR BUENO 74215030 AVENIDA T QUATRO',
        'SETOR MARISTA 74175120 RUA NOVENTA',
        'SETOR CENTRAL 74010010 AVENIDA GOIÁS',
      ],
      ANÁPOLIS: ['JUNDIAÍ 75110570 AVENIDA SÃO FRANCISCO'],
      'APARECIDA DE GOIÂNIA': ['VILA BRASÍLIA 74905250 AVENIDA SÃO PAULO'],
    },
  },
  MA: {
    name: 'MARANHÃO',
    cities: {
      'SÃO LUÍS': [
        'RENASCENÇA 65075060 AVENIDA COLARES MOREIRA',
        'CALHAU 65071360 AVENIDA DOS HOLANDESES',
        'CENTRO 65010200 RUA GRANDE',
      ],
      IMPERATRIZ: ['CENTRO 65903270 RUA SIMPLÍCIO MOREIRA'],
    },
  },
  MT: {
    name: 'MATO GROSSO',
    cities: {
      CUIABÁ: ['GOIABEIRAS 78032060 AVENIDA MIGUEL SUTIL', 'CENTRO NORTE 78005370 AVENIDA GETÚLIO VARGAS'],
      'VÁRZEA GRANDE': ['CENTRO SUL 78110400 AVENIDA COUTO MAGALHÃES'],
      RONDONÓPOLIS: ['CENTRO 78700020 AVENIDA AMAZONAS'],
    },
  },
  MS: {
    name: 'MATO GROSSO DO SUL',
    cities: {
      'CAMPO GRANDE': ['JARDIM DOS ESTADOS 79020210 RUA CEARÁ', 'CENTRO 79002071 AVENIDA AFONSO PENA'],
      DOURADOS: ['CENTRO 79800021 AVENIDA WEIMAR GONÇALVES TORRES'],
    },
  },
  MG: {
    name: 'MINAS GERAIS',
    cities: {
      'BELO HORIZONTE': [
        'SAVASSI 30130141 RUA PERNAMBUCO',
        'FUNCIONÁRIOS 30140071 AVENIDA GETÚLIO VARGAS',
        'SANTO AGOSTINHO 30170121 RUA RODRIGUES CALDAS',
        'PAMPULHA 31270700 AVENIDA ANTÔNIO ABRAHÃO CARAM',
        'BARREIRO 30640070 AVENIDA SINFRÔNIO BROCHADO',
      ],
      UBERLÂNDIA: ['CENTRO 38400100 AVENIDA AFONSO PENA', 'SANTA MÔNICA 38408100 AVENIDA JOÃO NAVES DE ÁVILA'],
      CONTAGEM: ['ELDORADO 32310370 AVENIDA JOÃO CÉSAR DE OLIVEIRA'],
      'JUIZ DE FORA': ['SÃO MATEUS 36025020 AVENIDA PRESIDENTE ITAMAR FRANCO', 'CENTRO 36010041 RUA HALFELD'],
    },
  },
  PA: {
    name: 'PARÁ',
    cities: {
      BELÉM: [
        'NAZARÉ 66035170 AVENIDA NAZARÉ',
        'UMARIZAL 66055260 RUA DOM ROMUALDO DE SEIXAS',
        'MARCO 66093020 AVENIDA ALMIRANTE BARROSO',
      ],
      ANANINDEUA: ['COQUEIRO 67113901 RODOVIA MÁRIO COVAS'],
      SANTARÉM: ['CENTRO 68005080 AVENIDA RUI BARBOSA'],
    },
  },
  PB: {
    name: 'PARAÍBA',
    cities: {
      'JOÃO PESSOA': [
        'MANAÍRA 58038101 AVENIDA JOÃO CÂNCIO',
        'TAMBAÚ 58039190 AVENIDA ALMIRANTE TAMANDARÉ',
        'TORRE 58040280 AVENIDA RUI BARBOSA',
      ],
      'CAMPINA GRANDE': ['CENTRO 58400085 RUA MACIEL PINHEIRO', 'CATOLÉ 58410165 AVENIDA SEVERINO CABRAL'],
    },
  },
  PR: {
    name: 'PARANÁ',
    cities: {
      CURITIBA: [
        'BATEL 80420090 AVENIDA DO BATEL',
        'ÁGUA VERDE 80240000 AVENIDA REPÚBLICA ARGENTINA',
        'CENTRO 80020310 RUA QUINZE DE NOVEMBRO',
      ],
      LONDRINA: ['GLEBA PALHANO 86050460 AVENIDA AYRTON SENNA', 'CENTRO 86010390 RUA SERGIPE'],
      MARINGÁ: ['ZONA SETE 87030010 AVENIDA COLOMBO'],
    },
  },
  PE: {
    name: 'PERNAMBUCO',
    cities: {
      RECIFE: [
        'BOA VIAGEM 51020000 AVENIDA CONSELHEIRO AGUIAR',
        'GRAÇAS 52011000 AVENIDA RUI BARBOSA',
        'ILHA DO LEITE 50070465 RUA FRANCISCO ALVES',
        'CASA FORTE 52061420 AVENIDA DEZESSETE DE AGOSTO',
        'ESPINHEIRO 52020220 RUA DA HORA',
      ],
      OLINDA: ['BAIRRO NOVO 53030010 AVENIDA GETÚLIO VARGAS', 'CASA CAIADA 53130410 AVENIDA CARLOS DE LIMA CAVALCANTI'],
      'JABOATÃO DOS GUARARAPES': ['PIEDADE 54410010 AVENIDA BERNARDO VIEIRA DE MELO'],
      CARUARU: ['MAURÍCIO DE NASSAU 55012290 AVENIDA AGAMENON MAGALHÃES'],
      PETROLINA: ['CENTRO 56304060 AVENIDA SOUZA FILHO'],
    },
  },
  PI: {
    name: 'PIAUÍ',
    cities: {
      TERESINA: [
        'JÓQUEI 64049240 AVENIDA NOSSA SENHORA DE FÁTIMA',
        'CENTRO 64000020 RUA ÁLVARO MENDES',
        'ILHOTAS 64014055 AVENIDA MARECHAL CASTELO BRANCO',
      ],
      PARNAÍBA: ['CENTRO 64200100 AVENIDA PRESIDENTE VARGAS'],
    },
  },
  RJ: {
    name: 'RIO DE JANEIRO',
    cities: {
      'RIO DE JANEIRO': [
        'BOTAFOGO 22250040 PRAIA DE BOTAFOGO',
        'COPACABANA 22020001 AVENIDA NOSSA SENHORA DE COPACABANA',
        'TIJUCA 20520053 RUA CONDE DE BONFIM',
        'BARRA DA TIJUCA 22640102 AVENIDA DAS AMÉRICAS',
        'MÉIER 20720010 RUA DIAS DA CRUZ',
      ],
      NITERÓI: ['ICARAÍ 24220031 RUA GAVIÃO PEIXOTO', 'CENTRO 24020085 RUA DA CONCEIÇÃO'],
      'NOVA IGUAÇU': ['CENTRO 26255020 AVENIDA GOVERNADOR AMARAL PEIXOTO'],
    },
  },
  RN: {
    name: 'RIO GRANDE DO NORTE',
    cities: {
      NATAL: [
        'TIROL 59020100 AVENIDA AFONSO PENA',
        'PONTA NEGRA 59090002 AVENIDA ENGENHEIRO ROBERTO FREIRE',
        'LAGOA NOVA 59054180 AVENIDA PRUDENTE DE MORAIS',
        'PETRÓPOLIS 59012300 AVENIDA HERMES DA FONSECA',
      ],
      MOSSORÓ: ['CENTRO 59600025 RUA CORONEL GURGEL'],
      PARNAMIRIM: ['NOVA PARNAMIRIM 59150000 AVENIDA MARIA LACERDA MONTENEGRO'],
    },
  },
  RS: {
    name: 'RIO GRANDE DO SUL',
    cities: {
      'PORTO ALEGRE': [
        'MOINHOS DE VENTO 90570020 RUA PADRE CHAGAS',
        'CIDADE BAIXA 90050100 RUA LIMA E SILVA',
        'MENINO DEUS 90150001 AVENIDA GETÚLIO VARGAS',
      ],
      'CAXIAS DO SUL': ['CENTRO 95020172 AVENIDA JÚLIO DE CASTILHOS'],
      PELOTAS: ['CENTRO 96010280 RUA QUINZE DE NOVEMBRO'],
    },
  },
  RO: {
    name: 'RONDÔNIA',
    cities: {
      'PORTO VELHO': ['OLARIA 76801246 AVENIDA PINHEIRO MACHADO', 'CENTRO 76801059 AVENIDA SETE DE SETEMBRO'],
      'JI-PARANÁ': ['CENTRO 76900057 AVENIDA MARECHAL RONDON'],
    },
  },
  RR: {
    name: 'RORAIMA',
    cities: { 'BOA VISTA': ['CENTRO 69301380 AVENIDA VILLE ROY', 'SÃO FRANCISCO 69305065 AVENIDA MAJOR WILLIAMS'] },
  },
  SC: {
    name: 'SANTA CATARINA',
    cities: {
      FLORIANÓPOLIS: [
        'TRINDADE 88036001 RUA LAURO LINHARES',
        'CENTRO 88015200 AVENIDA RIO BRANCO',
        'ESTREITO 88075001 RUA FÚLVIO ADUCCI',
      ],
      JOINVILLE: ['AMÉRICA 89204001 RUA DOUTOR JOÃO COLIN'],
      BLUMENAU: ['CENTRO 89010002 RUA QUINZE DE NOVEMBRO'],
    },
  },
  SP: {
    name: 'SÃO PAULO',
    cities: {
      'SÃO PAULO': [
        'VILA MARIANA 04101000 RUA VERGUEIRO',
        'PINHEIROS 05422010 RUA DOS PINHEIROS',
        'MOEMA 04077020 ALAMEDA DOS MARACATINS',
        'TATUAPÉ 03310000 RUA TUIUTI',
        'SANTANA 02012021 RUA VOLUNTÁRIOS DA PÁTRIA',
        'LAPA 05074000 RUA DOZE DE OUTUBRO',
        'BELA VISTA 01310100 AVENIDA PAULISTA',
      ],
      CAMPINAS: [
        'CAMBUÍ 13024091 RUA CORONEL QUIRINO',
        'CENTRO 13010040 RUA TREZE DE MAIO',
        'TAQUARAL 13076001 AVENIDA HEITOR PENTEADO',
      ],
      SANTOS: ['GONZAGA 11060001 AVENIDA ANA COSTA', 'BOQUEIRÃO 11045002 AVENIDA CONSELHEIRO NÉBIAS'],
      'RIBEIRÃO PRETO': ['JARDIM SUMARÉ 14025020 AVENIDA INDEPENDÊNCIA'],
      'SANTO ANDRÉ': ['JARDIM 09090000 AVENIDA DOM PEDRO II'],
      GUARULHOS: ['CENTRO 07010010 RUA DOM PEDRO II'],
    },
  },
  SE: {
    name: 'SERGIPE',
    cities: {
      ARACAJU: [
        'JARDINS 49025620 AVENIDA JORGE AMADO',
        'TREZE DE JULHO 49020390 AVENIDA BEIRA MAR',
        'CENTRO 49010020 RUA JOÃO PESSOA',
      ],
      ITABAIANA: ['CENTRO 49500000'],
    },
  },
  TO: {
    name: 'TOCANTINS',
    cities: {
      PALMAS: ['PLANO DIRETOR SUL 77015012 AVENIDA JOAQUIM TEOTÔNIO SEGURADO'],
      ARAGUAÍNA: ['CENTRO 77803120 AVENIDA CÔNEGO JOÃO LIMA'],
    },
  },
};

/** The largest cities are searched by zone as well. */
export const zones: Record<string, string[]> = {
  FORTALEZA: ['GRANDE FORTALEZA', 'FORTALEZA - ZONA LESTE', 'FORTALEZA - ZONA SUL'],
  'SÃO PAULO': ['SÃO PAULO - ZONA SUL', 'SÃO PAULO - ZONA LESTE', 'SÃO PAULO - ZONA OESTE'],
};

/**
 * One line of the table above, taken apart and joined with the state and city it was listed under.
 * Parts that a line lacks are empty strings, never undefined, so they can be tested or printed
 * without a check for undefined.
 */
export interface Neighbourhood {
  /**
   * The two-letter key of the table, such as 'CE'. The full name, 'CEARÁ', is found only in
   * `states`, and `findPlace` does not accept it as a state.
   */
  state: string;
  /**
   * Written as in the table, in capitals and with accents. Compare it through `plain` on both
   * sides; a direct comparison of 'Maceio' with 'MACEIÓ' fails.
   */
  city: string;
  /**
   * Unique only together with the city: 'CENTRO' stands in many of them, and 'ICARAÍ' belongs to
   * both CAUCAIA and NITERÓI.
   */
  name: string;
  /**
   * Eight digits without a hyphen. It has to stay a string, since codes in SÃO PAULO begin with
   * zero: '01310100' as a number would lose its first digit.
   */
  postalCode: string;
  /** RUA, AVENIDA ... Small towns have one postal code without a street. */
  kind: string;
  /**
   * What follows the first word after the code, so it reads properly only behind `kind`: 'PRAIA DE
   * BOTAFOGO' is split into 'PRAIA' and 'DE BOTAFOGO'. Both are filled or both are empty.
   */
  street: string;
}

/**
 * Keeps the order in which the table is written, which is alphabetical by full name and not by
 * code: AP (AMAPÁ) comes before AM (AMAZONAS). A state added to the table has to be put in its
 * place there, as nothing is sorted here.
 */
export const states = Object.entries(places).map(([code, { name }]) => ({ code, name }));

/**
 * Built once, when the module loads. The two `flatMap` calls remove the levels of state and city,
 * so the result is one flat list in table order, with one entry for each line. The lookups below
 * search this list from the start and take the first match. `atPostalCode` hands out these very
 * objects, not copies, so a caller that changes one changes it for everybody.
 */
export const neighbourhoods: Neighbourhood[] = Object.entries(places).flatMap(([state, { cities }]) =>
  Object.entries(cities).flatMap(([city, lines]) =>
    lines.map((line) => {
      // The name may hold spaces, because it runs up to the space before the eight digits. 'ASA
      // SUL 70390060 QUADRA SGAS 606' gives 'ASA SUL', '70390060', 'QUADRA' and 'SGAS 606'. For
      // 'CENTRO 69980000' the optional tail is missing and the defaults turn its two groups into
      // empty strings. A line in another form, say with a seven-digit code, raises no error:
      // `exec` returns null, the empty array stands in, and the entry keeps only state and city.
      const [, name = '', postalCode = '', kind = '', street = ''] = /^(.+?) (\d{8})(?: (\S+) (.+))?$/.exec(line) ?? [];
      return { state, city, name, postalCode, kind, street };
    }),
  ),
);

/**
 * Accepts 'ce' as well as 'CE', but does not trim, so ' CE' finds nothing. An unknown or empty
 * state gives an empty list instead of an error. The names keep their accents and the order of the
 * table.
 */
export const citiesOf = (state: string): string[] => Object.keys(places[state.toUpperCase()]?.cities ?? {});

/**
 * Compares the text exactly: '60115171' finds ALDEOTA, '60115-171' finds nothing, so a hyphen has
 * to be removed beforehand. The result is undefined for a code that is not in the table, even if
 * it lies within the range of a listed city.
 */
export const atPostalCode = (postalCode: string) => neighbourhoods.find((place) => place.postalCode === postalCode);

/** As names are compared: without accents, in capitals. */
export const plain = (value = '') => value.normalize('NFD').replace(/\p{M}/gu, '').toUpperCase().trim();

/**
 * The common answer of `findPlace` and `placeAt`, whichever way a place was asked for. Both give
 * undefined, not an empty place, when nothing fits.
 */
export interface Place {
  /**
   * The two-letter code, as in `Neighbourhood`.
   */
  state: string;
  /** A city, or a zone that has neighbourhoods of its own. */
  city: string;
}

/** Corners of the regions known by position, each with the city that stands for all of it. */
const regions = [
  { state: 'CE', city: 'FORTALEZA', south: -6.5, north: -2.5, west: -41.5, east: -37 },
  { state: 'PE', city: 'RECIFE', south: -9.5, north: -7.2, west: -41, east: -34.7 },
  { state: 'BA', city: 'SALVADOR', south: -13.3, north: -12, west: -39.2, east: -38 },
  { state: 'SP', city: 'SÃO PAULO', south: -24.1, north: -22.7, west: -47.3, east: -46 },
  { state: 'AM', city: 'MANAUS', south: -4, north: -2, west: -61, east: -59 },
];

/** The place of a position, written as "latitude,longitude". */
export function placeAt(position = ''): Place | undefined {
  // `Number` ignores spaces around each part, so '-3.73, -38.52' works too, and parts after the
  // second are dropped. A word becomes NaN, and so does a missing longitude through its default.
  // Every comparison with NaN is false, so such input matches no region and needs no check of its
  // own.
  const [latitude = NaN, longitude = NaN] = position.split(',').map(Number);
  // The borders themselves lie outside, as all four comparisons are strict. '-3.73,-38.52' lies
  // between -6.5 and -2.5 and between -41.5 and -37, which gives FORTALEZA. The regions do not
  // overlap, so their order has no effect now; if two ever did, the earlier one would win. The
  // object returned is the region's own entry, so it carries the four borders besides state and
  // city.
  return regions.find(
    ({ south, north, west, east }) => latitude > south && latitude < north && longitude > west && longitude < east,
  );
}

/** The place that a request names: a city, a zone or a position. */
export function findPlace(name = '', state = ''): Place | undefined {
  // Both sides of each comparison below go through `plain`, so ' são paulo ' and 'SAO PAULO' ask
  // for the same place.
  const wanted = plain(name);
  // A name that is missing or only spaces ends here, even when a state is given: a state alone
  // does not name a place.
  if (!wanted) return undefined;
  // The whole name of the zone has to match, not a part of it. The entry found is a pair of city
  // and list, and only the city, its first element, is used afterwards.
  const zone = Object.entries(zones).find(([, list]) => list.some((one) => plain(one) === wanted));
  // For a zone its city is searched, for anything else the name itself. `plain` is needed here
  // again because the keys of `zones` have accents: 'SÃO PAULO - ZONA SUL' leads to 'SÃO PAULO'
  // and then to 'SAO PAULO'.
  const city = plain(zone?.[0] ?? name);
  // The first neighbourhood of the city is enough, since only its state and city are read. Without
  // a state, any state will do. With one, both have to agree, so 'Fortaleza' with 'SP' finds
  // nothing here.
  const found = neighbourhoods.find((one) => plain(one.city) === city && (!state || one.state === plain(state)));
  // Reached by positions as well as by unknown cities. `placeAt` tells them apart: a city's name
  // turns into NaN there and comes back as undefined. The given state plays no part in this step.
  if (!found) return placeAt(name);
  // Answers with the table's spelling, so 'maceio' comes back as 'MACEIÓ'. Of the zones only
  // 'GRANDE FORTALEZA' keeps its own name; 'SÃO PAULO - ZONA SUL' is reduced to 'SÃO PAULO'.
  return { state: found.state, city: wanted === 'GRANDE FORTALEZA' ? wanted : found.city };
}
