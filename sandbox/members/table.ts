import { brazilianDay, inDays } from '../frame/dates';
import { build } from './build';
import type { Account } from './types';

const company = { hiring: 'COLETIVO EMPRESARIAL', company: 'TECELAGEM SERRA AZUL LTDA' } as const;
const health = { segment: 'SAUDE', name: 'PLANO ESSENCIAL SAÚDE' } as const;
const dental = { segment: 'ODONTO', name: 'PLANO SORRISO MAIS' } as const;
const daysAgo = (days: number) => brazilianDay(inDays(-days));

/**
 * The demo members, each a situation told in a few differences from the first, who has a bit of everything and
 * nothing that leads away from the home. Made anew for every session, since their dates count from today.
 */
export const createAccounts = (): Account[] => [
  build('everyday', 1, 'm1', '10720331196', 'MARINA ALENCAR DUARTE', {
    plans: [{ accesses: { refund: true, hasFranchise: true, hasBenefits: true } }],
  }),
  build('family', 2, 'm2', '11420632248', 'RENATA FÉLIX BARROSO', {
    person: { bank: undefined },
    plans: [
      {
        accesses: { refund: true },
        dependants: [
          {
            person: {
              name: 'CARLOS FÉLIX BARROSO',
              socialName: 'CARLA FÉLIX BARROSO',
              cpf: '30144556600',
              birthDate: '22/08/2004',
              email: 'carla@example.com',
              phone: '85981770246',
            },
          },
          {
            person: {
              name: 'TOMÁS FÉLIX BARROSO',
              cpf: '31255667702',
              birthDate: daysAgo(200),
              sex: 'MASCULINO',
              email: 'tomas@example.com',
              phone: '',
            },
            hasCard: false,
          },
        ],
      },
    ],
  }),
  build('severalPlans', 3, 'm3', '12120933308', 'OTÁVIO MENEZES PRADO', {
    person: { sex: 'MASCULINO', hasDigitalInvoice: true },
    plans: [
      {
        name: 'Plano Bronze',
        segment: 'SAUDE',
        line: 'ZANTORA',
        accesses: { ppoProduct: true },
        dependants: [
          { person: { name: 'LÍVIA SAMPAIO PRADO', cpf: '32366778805', birthDate: '14/11/1982', sex: 'FEMININO' } },
          { person: { name: 'CAIO SAMPAIO PRADO', cpf: '33477889908', birthDate: '30/06/2012' } },
        ],
      },
      { name: 'Odonto Azul', segment: 'ODONTO' },
      {
        name: 'Plano Cobre',
        cancelledOn: '10/05/2024',
        suspended: true,
        dependants: [
          { person: { name: 'LÍVIA SAMPAIO PRADO', cpf: '32366778805', birthDate: '14/11/1982', sex: 'FEMININO' } },
        ],
      },
      { name: 'Plano Anis', segment: 'SAUDE', cancelledOn: '01/02/2023' },
    ],
  }),
  build('cancelled', 4, 'm4', '12821234406', 'SÔNIA BRITO CAVALCANTE', {
    plans: [{ cancelledOn: daysAgo(100), accesses: { refund: true } }],
  }),
  build('suspended', 5, 'm5', '13521535568', 'JOÃO VÍTOR REZENDE', {
    person: { sex: 'MASCULINO' },
    plans: [{ suspended: true }],
  }),
  build('dentalOnly', 6, 'm6', '14221836610', 'PRISCILA ANDRADE MOTA', { plans: [dental] }),
  build('holderWithoutRights', 7, 'm7', '14922137726', 'HEITOR GUEDES FONTES', {
    person: { sex: 'MASCULINO' },
    plans: [
      {
        holderHasRights: false,
        accesses: { refund: true },
        dependants: [
          { person: { name: 'ALICE GUEDES FONTES', cpf: '34588990063', birthDate: '19/09/2010', sex: 'FEMININO' } },
        ],
      },
    ],
  }),
  build('newPasswordFirst', 8, 'm8', '15622438888', 'BEATRIZ COELHO NUNES', { mustSetPassword: true }),
  build('withoutContacts', 9, 'm9', '16322739930', 'RAIMUNDO LACERDA PINTO', {
    person: { sex: 'MASCULINO', email: '', phone: '', bank: undefined },
    plans: [{ accesses: { refund: true } }],
  }),
  build('migrated', 10, 'm10', '17023041087', 'CECÍLIA TAVARES ROCHA', { firstAccessCode: '845120' }),
  build('otherApp', 11, 'm11', '17723342195', 'DANILO PACHECO VIANA', {
    person: { sex: 'MASCULINO' },
    otherApp: 'outro-aplicativo',
  }),
  build('notSignedUp', 12, 'm12', '18423643247', 'ELISA MOURA SIQUEIRA', { password: '' }),
  build('companyInDefault', 13, 'm13', '19123944307', 'FÁBIO TEIXEIRA LEAL', {
    person: { sex: 'MASCULINO' },
    plans: [{ ...company, inDefault: true, accesses: { refund: true } }],
  }),
  build('administratorInDefault', 14, 'm14', '19824245405', 'GLÓRIA ASSIS VIDAL', {
    plans: [{ hiring: 'COLETIVO POR ADESAO', viaAdministrator: true, inDefault: true }],
  }),
  build('companyPassword', 15, 'm15', '20524546592', 'HUGO BARCELOS NEVES', {
    person: { sex: 'MASCULINO' },
    plans: [
      {
        ...company,
        operationalCosts: {
          company: '5501',
          password: '55010',
          message: 'Para continuar, informe a senha fornecida pelo RH da sua empresa.',
          mayBook: true,
        },
      },
    ],
  }),
  build('companyBlocksBooking', 16, 'm16', '21224847644', 'INÊS QUEIROZ MARTINS', {
    plans: [
      {
        ...company,
        operationalCosts: {
          company: '5502',
          password: '',
          message: 'O agendamento pelo aplicativo não está liberado para a sua empresa. Procure o RH.',
          mayBook: false,
        },
      },
    ],
  }),
  build('malformedContacts', 17, 'm17', '21925148750', 'JÚLIO FREIRE ARAGÃO', {
    person: { sex: 'MASCULINO', email: 'ana@', phone: '8532345678' },
    plans: [{ accesses: { refund: true } }],
  }),
  build('dentalInDefault', 18, 'm18', '22625449802', 'KARINA LOPES FARIAS', {
    plans: [{ ...dental, ...company, inDefault: true }],
  }),
  build('withNotices', 19, 'm19', '23325750907', 'LEANDRO PORTELA DIAS', { person: { sex: 'MASCULINO' } }),
  build('familyDoctor', 20, 'm20', '24026052001', 'MÁRCIA VALENTE CUNHA', {
    plans: [{ familyDoctor: true, accesses: { dotareProductBeneficiary: true } }],
  }),
  build('nothingYet', 21, 'm21', '24726353110', 'NELSON IBIAPINA TORRES', { person: { sex: 'MASCULINO' } }),

  build('inHospital', 40, 'm40', '38032074015', 'ROSANA CORREIA LUNA', {
    person: { address: undefined },
    plans: [{ ...health, accesses: { accessConcierge: true } }],
  }),
  build('inHospitalWithoutData', 41, 'm41', '38732375123', 'ANTÔNIO SALES BEZERRA', {
    person: { sex: 'MASCULINO' },
    plans: [
      { dependants: [{ person: { name: 'ANTÔNIO SALES BEZERRA', cpf: '35699001182', birthDate: '08/04/2006' } }] },
    ],
  }),
  build('companyAccess', 42, 'm42', '39432676285', 'PATRÍCIA GADELHA SENA', {
    plans: [
      {
        ...company,
        dependants: [
          {
            person: { name: 'BRENO GADELHA SENA', cpf: '36710112209', birthDate: '27/12/2001', sex: 'MASCULINO' },
            companyAccess: false,
          },
        ],
      },
    ],
  }),

  build('cancelledLately', 51, 'c1', '61470181169', 'QUITÉRIA MAIA BASTOS', {
    plans: [{ cancelledOn: daysAgo(45), accesses: { refund: true } }],
  }),
  build('sameNumbers', 52, 'c2', '62170482210', 'RODRIGO ESPÍNDOLA REIS', { person: { sex: 'MASCULINO' } }),
  build('dependantLeft', 61, 'r1', '70810281520', 'SILVANA PEIXOTO ABREU', {
    plans: [
      {
        ...company,
        accesses: { refund: true },
        dependants: [
          {
            person: { name: 'VICENTE PEIXOTO ABREU', cpf: '37821223301', birthDate: '11/01/2003', sex: 'MASCULINO' },
            cancelledOn: daysAgo(40),
          },
        ],
      },
    ],
  }),
  build('regionalWithoutBills', 71, 't1', '71480191175', 'TEREZA AMORIM CALDAS', {
    plans: [{ accesses: { flTavernioSaude: true, credentialCodeTavernio: '7148019' } }],
  }),
  build('regionalWithBill', 72, 't2', '72180492227', 'ULISSES FROTA MARINHO', {
    person: { sex: 'MASCULINO' },
    plans: [{ accesses: { flQuillarn: true } }],
  }),
  build('migratedBills', 73, 't3', '72880793335', 'VERÔNICA PAIVA GOMES'),
  build('withoutRightsCancelled', 74, 't4', '73581094495', 'WAGNER SOUTO MACEDO', {
    person: { sex: 'MASCULINO' },
    plans: [{ holderHasRights: false, cancelledOn: daysAgo(200) }],
  }),
  build('exclusivePlan', 81, 'a1', '80120331195', 'YARA FALCÃO MESQUITA', {
    plans: [
      {
        ...health,
        ...company,
        name: 'PLANO VELMIRIA EXCLUSIVO',
        line: 'VELMIRIA',
        accesses: { hasBenefits: true, accessConcierge: true },
      },
    ],
  }),
  build('pendingAssessments', 82, 'a2', '80820632201', 'ZULMIRA CASTRO PONTES', { plans: [health] }),
  build('hospitalOnly', 83, 'a3', '81520933355', 'ARTUR VILELA SANTIAGO', {
    person: { sex: 'MASCULINO' },
    plans: [
      {
        ...health,
        ...company,
        name: 'ZMT VELMIRIA HOSPITALAR',
        hospitalOnly: true,
        accesses: { refund: true, accessConcierge: true },
      },
    ],
  }),
];
