import { browser, start, stop } from './testing';

beforeEach(start);
afterEach(stop);

type Body = Record<string, any>; // oxlint-disable-line typescript/no-explicit-any

async function asMember(who = 'm1', at = browser()) {
  const { access_token: token } = await at.choose(await at.signIn(`${who}@example.com`));
  const ask = (method: string, path: string, sent: Body = {}) =>
    method === 'GET'
      ? at.ask('GET', `${path}?${new URLSearchParams(sent)}`, { token })
      : at.ask(method, path, { token, body: sent });
  const home = async () => (await ask('GET', '/v2/entry-flow/beneficiary/home')).body as Body;
  return { at, ask, home };
}
type Ask = Awaited<ReturnType<typeof asMember>>['ask'];

const fortaleza = { stateCode: 'CE', cityName: 'FORTALEZA', typeLocalName: 'CIDADE' };
const channel = { entryPointCode: '3001' };
const point = { cdPontoEntrada: '3001' };

/** Each road from the days to the booking: it takes the first free hour of a day. */
const roads: Record<
  string,
  {
    list: string;
    number: string;
    find(ask: Ask, day: number): Promise<Body>;
    make: [string, string];
    move: [string, string];
    cancel: [string, string];
    cancels: string;
  }
> = {
  'second generation': {
    list: 'agendamentosSaude',
    number: 'nuConsulta',
    find: async (ask, day) => {
      const where = { ...channel, specialty_code: '1', clinic_code: '101' };
      const { content } = (await ask('GET', '/v2/booking-flow/health/dates', { ...fortaleza, ...where })).body;
      const { body } = await ask('GET', '/v2/booking-flow/health/providers', { ...where, date: content[day] });
      const [{ code, availableTimes }] = body.content.providers;
      const time = availableTimes[0].slice(11, 16);
      return {
        ...channel,
        specialtyCode: 1,
        clinicCode: '101',
        providerCode: String(code),
        date: `${content[day]} ${time}`,
      };
    },
    make: ['POST', '/v2/booking-flow/health/scheduled-appointments'],
    move: ['PUT', '/v2/booking-flow/health/scheduled-appointments'],
    cancel: ['DELETE', '/v2/booking-flow/health/scheduled-appointments'],
    cancels: 'number',
  },
  'first generation': {
    list: 'agendamentosTeleconsulta',
    number: 'nuConsulta',
    find: async (ask, day) => {
      const where = { especialidade: '1', prestadorJuridico: '127304670' };
      const days = (await ask('GET', '/v1/booking-flow/health/dates', { ...fortaleza, ...where })).body;
      const { body } = await ask('GET', '/v1/booking-flow/health/available-times', {
        ...where,
        dataConsulta: days[day],
      });
      const [{ cdPrestadorFisico, horariosDisponiveis }] = body.horariosPrestadores;
      return {
        ...point,
        cdEspecialidade: 1,
        cdPrestadorJuridico: '127304670',
        cdPrestadorFisico: String(cdPrestadorFisico),
        dtAgendamento: days[day],
        horarioAgendamento: horariosDisponiveis[0].slice(11, 16),
      };
    },
    make: ['POST', '/v1/booking-flow/health/book'],
    move: ['POST', '/v1/booked-flow/health/reschedule'],
    cancel: ['POST', '/v1/booked-flow/health/cancel'],
    cancels: 'nuConsulta',
  },
  dental: {
    list: 'agendamentosOdonto',
    number: 'nuConsulta',
    find: async (ask, day) => {
      const where = { cdEspecialidade: '522', cdPrestadorJuridico: '502', cdSubEspecialidade: '0' };
      const asked = { ...where, cdAtendimentoAcessoEspecial: 'T', tipoPesquisa: 'C' };
      const days = (await ask('GET', '/v1/booking-flow/odonto/dates', asked)).body;
      const { body } = await ask('GET', '/v1/booking-flow/odonto/available-times', {
        ...where,
        dataConsulta: days[day],
      });
      const [{ cdPrestadorFisico, horariosDisponiveis }] = body.horariosDisponiveis;
      return {
        ...where,
        ...point,
        cdPrestadorFisico: String(cdPrestadorFisico),
        dtConsulta: days[day],
        horarioConsulta: horariosDisponiveis[0],
      };
    },
    make: ['POST', '/v1/booking-flow/odonto/book'],
    move: ['POST', '/v1/booked-flow/odonto/reschedule'],
    cancel: ['POST', '/v1/booked-flow/odonto/cancel'],
    cancels: 'nuConsulta',
  },
  exams: {
    list: 'agendamentosExames',
    number: 'nuExame',
    find: async (ask, day) => {
      // The unit that writes its hours with the day in front.
      const where = { ...point, cdTipoExame: '10', cdPrestadorJuridico: '703' };
      const days = (await ask('GET', '/v1/booking-flow/exams/dates', { ...where, cdProcedimento: '40304361' })).body;
      const { body } = await ask('GET', '/v1/booking-flow/exams/available-times', { ...where, dtData: days[day] });
      const [{ cdPrestadorFisico, horariosDisponiveis }] = body.horariosDisponiveis;
      return {
        ...where,
        cdPrestadorFisico: String(cdPrestadorFisico),
        dtAgendamento: days[day],
        horarioAgendamento: horariosDisponiveis[0],
        nuIdade: 46,
        scheduleData: {},
      };
    },
    make: ['POST', '/v1/booking-flow/exams/book'],
    move: ['POST', '/v1/booked-flow/exams/reschedule'],
    cancel: ['POST', '/v1/booked-flow/exams/cancel'],
    cancels: 'nuExame',
  },
};

test.each(Object.entries(roads))(
  'what is booked, moved and cancelled shows on the home, and its hour is gone for others: %s',
  async (_name, { list, number, find, make, move, cancel, cancels }) => {
    const { at, ask, home } = await asMember('m1');
    const other = await asMember('m13', at);
    const before = (await home())[list] as Body[];
    const added = async () => {
      const known = new Set(before.map((entry) => entry[number]));
      return ((await home())[list] as Body[]).filter((entry) => !known.has(entry[number]));
    };

    const wish = await find(ask, 0);
    expect((await ask(...make, wish)).status).toBe(200);
    const [made = {}, ...more] = await added();
    expect(more).toEqual([]);
    // A second press, and the next member: the hour is gone.
    expect((await ask(...make, wish)).status).toBe(422);
    expect((await other.ask(...make, wish)).status).toBe(422);
    expect(await find(other.ask, 0)).not.toEqual(wish);

    const sent = { [number]: made[number], number: made[number] };
    expect((await ask(...move, { ...(await find(ask, 1)), ...sent })).status).toBe(200);
    const [moved = {}] = await added();
    expect([moved[number], (await added()).length]).toEqual([made[number], 1]);
    expect(await find(other.ask, 0)).toEqual(wish);
    // Nobody moves or cancels what is another member's.
    expect((await other.ask(...move, { ...(await find(ask, 2)), ...sent })).status).toBeGreaterThanOrEqual(400);
    expect((await other.ask(...cancel, { [cancels]: made[number] })).status).toBe(422);

    expect((await ask(...cancel, { [cancels]: made[number] })).status).toBe(200);
    expect((await home())[list]).toEqual(before);

    const { entryPointCode: _entryPointCode, cdPontoEntrada: _cdPontoEntrada, ...incomplete } = wish;
    expect((await ask(...make, incomplete)).status).toBe(400);
  },
);

test('each specialty leads where its situation says', async () => {
  const { ask } = await asMember('m1');
  const units = async (specialtyCode: string, more: Body = {}) => {
    const asked = { ...fortaleza, ...channel, specialtyCode, ...more };
    const { status, body } = await ask('GET', '/v2/booking-flow/health/provider-location', asked);
    if (status !== 200) return body.detail ?? status;
    const codes = (list: Body[]) => list.map(({ codigo }) => codigo);
    return [codes(body.unidadesPorLocal), codes(body.unidadesPorRaio)];
  };
  const districts = async (specialtyCode: string) => {
    const asked = {
      locationName: 'Fortaleza',
      locationType: 'CIDADE',
      stateCode: 'CE',
      specialtyCode,
      memberCode: '1',
    };
    const { status, body } = await ask('GET', '/v1/booking-flow/health/districts', asked);
    return status === 200 ? body.content.map((one: Body) => one.district) : (body.detail ?? status);
  };

  const listed = async (more: Body) =>
    (
      await ask('GET', '/v2/booking-flow/health/specialties-localities', { ...fortaleza, ...channel, ...more })
    ).body.especialidades.map((one: Body) => one.cdEspecialidade);
  expect(await listed({})).toEqual(expect.arrayContaining([1, 12]));
  expect(await listed({ telemedicine: 'S' })).toEqual([-1, 1, 20, 40, 41, 55, 73, 222, 450, 451]);

  expect(await units('1')).toEqual([[101, 102, 127304670], []]);
  expect(await units('1', { districtNames: 'Centro,Meireles' })).toEqual([[102, 127304670], []]);
  expect(await units('1', { distance: '2' })).toEqual([[101, 102, 127304670], [101]]);
  expect(await units('1', { stateCode: '', cityName: '-3.73,-38.52', typeLocalName: 'COORDENADAS' })).toEqual([
    [101, 102, 127304670],
    [],
  ]);
  expect([await units('12'), await units('12', { distance: '25' })]).toEqual([204, [[], [105, 106]]]);
  expect(await units('35', { distance: '50' })).toBe(204);
  expect(await units('50')).toBe('NotAllowedForSpecialty.');
  expect(await units('55')).toEqual([[127304670], []]);
  expect(await districts('1')).toEqual(['ALDEOTA', 'MEIRELES', 'CENTRO']);
  expect([await districts('36'), await districts('50')]).toEqual([204, 'NotAllowedForSpecialty.']);
});

test('who waits to be called finds the request in the queue and among the protocols', async () => {
  const { ask } = await asMember('m1');
  const place = { typeLocalName: 'CIDADE', unitFedaration: 'CE', city: 'FORTALEZA', location: 'FORTALEZA' };
  const allowed = async () =>
    (await ask('GET', '/v1/booking-flow/health/queue-permission', { ...place, ...channel, specialtyCode: '35' })).body;
  const open = async () =>
    (await ask('GET', '/v1/booking-flow/health/open-scheduling', { userCode: '1', specialtyCode: '35' })).status;
  expect([await allowed(), await open()]).toEqual([{ permiteRegistro: true, jaExisteSolicitacao: false }, 204]);

  const contacts = { mobile: '85981230037', phoneNumber: '85981230037', email: 'm1@example.com' };
  const when = { shiftException: {}, acceptsTele: true, acceptsWhatsappContact: false, anyDayTime: true };
  const wish = { ...channel, ...contacts, ...when, specialtyCode: 35, stateCode: 'CE', cityName: 'FORTALEZA' };
  const { protocolo } = (await ask('POST', '/v1/booking-flow/health/entry-queue', wish)).body;
  expect([await allowed(), await open()]).toEqual([{ permiteRegistro: true, jaExisteSolicitacao: true }, 200]);
  const { body } = await ask('GET', '/v1/protocols-flow/consult-protocols', {
    initialDate: '2020-01-01',
    finalDate: '2099-01-01',
  });
  expect(body.protocolos[0].registro).toBe(Number(protocolo));
});

test('where no dental unit can be booked, the guide has partners to call', async () => {
  const { ask } = await asMember('m6');
  const found = async (nmCidade: string) => {
    const search = { cdEspecialidade: '522', cdSubEspecialidade: '', cdAtendimentoAcessoEspecial: 'T' };
    const own = { ...search, incluirBairrosVizinhos: 'N', tpLocalidade: 'CIDADE', cdUf: 'CE', nmCidade };
    const filtroBairro = [{ bairro: '', cidade: nmCidade, uf: 'CE' }];
    const guide = { cdEspecialidade: '522', dsTipo: 'CONSULTORIOS/CLINICAS', tpLocalidade: 'Cidade', filtroBairro };
    const { body: units } = await ask('POST', '/v1/booking-flow/odonto/providers', own);
    const { body: partners } = await ask('POST', '/v1/guide-flow/dental-guide/providers', guide);
    return [units.unidades?.length ?? 0, partners.prestadores?.map((one: Body) => one.contatos.length) ?? []];
  };
  expect(await found('FORTALEZA')).toEqual([4, [1, 2, 1, 1, 0]]);
  expect(await found('SOBRAL')).toEqual([0, [0, 1, 2]]);
  expect(await found('QUIXADÁ')).toEqual([0, []]);
});

test('a test plans the appointments of a member in minutes from now', async () => {
  const { at, home } = await asMember('m1');
  const appointments = { 'm1@example.com': [{ kind: 'teleconsulta', code: '25', minutes: 10 }] };
  expect((await at.ask('POST', '/sandbox/control', { body: { appointments } })).status).toBe(200);
  const { agendamentosTeleconsulta: planned, agendamentosSaude, agendamentosOdonto, agendamentosExames } = await home();
  expect([agendamentosSaude, agendamentosOdonto, agendamentosExames]).toEqual([[], [], []]);
  expect(planned.map((one: Body) => one.dsEspecialidade)).toEqual(['ENDOCRINOLOGIA']);
});

test('the chat before a booking leads to each of its ends; the tree of questions is for one family', async () => {
  const { at, ask } = await asMember('m1');
  const say = async (message: string, restartConversation = false) => {
    const place = { ...channel, locationName: 'FORTALEZA', locationType: 'CIDADE', stateCode: 'CE' };
    const sent = { ...place, message, restartConversation, specialtyCode: 800 };
    return ask('POST', '/v1/booking/smartschedule/scheduler-script/chat', sent);
  };
  const end = async (...answers: string[]) => {
    await say('Quais são as opções?', true);
    let last = {} as Body;
    for (const message of answers) last = (await say(message)).body.content.action;
    return [last.redirectTo, last.telemedicine, last.specialtyCode];
  };
  expect(await end('Primeira consulta', 'Sim')).toEqual(['AGENDAMENTO', 'N', 1]);
  expect(await end('Retorno')).toEqual(['AGENDAMENTO', 'S', 1]);
  expect(await end('Outro motivo', 'Trato a tireoide')).toEqual(['AGENDAMENTO', 'N', 25]);
  expect((await end('Primeira consulta', 'Falar com atendimento online'))[0]).toBe('CENTRAL_ATENDIMENTO');
  expect((await say('Sim')).status).toBe(422);

  const hasTree = async (asked: Ask) => {
    const place = { stateCode: 'SP', cityName: 'CAMPINAS', typeLocalName: 'CIDADE' };
    const { body } = await asked('GET', '/v1/booking-flow/health/speciality/smart-schedule', {
      ...place,
      specialtyCode: '3',
    });
    return body.content.smartScheduleSpecialty;
  };
  expect([await hasTree(ask), await hasTree((await asMember('m2', at)).ask)]).toEqual([false, true]);
  const answered = async (optionId: number) =>
    (await ask('POST', '/v1/booking-flow/health/speciality-answer', { questionId: 1, optionId, speciality: 3 })).body;
  expect([await answered(10), await answered(11)]).toEqual([{ nextQuestion: 2 }, { nextQuestion: null }]);
});
