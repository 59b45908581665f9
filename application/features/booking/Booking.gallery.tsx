// Shows each step of each flow, with a booking that has come so far. The address opens a single step:
// /?page=features/booking/Booking&flow=second&kind=HEALTH&step=units&member=m1
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { Button, ContentContainer, CustomHeader, Layout, Text } from '@/design-system';
import {
  digitalDistrict,
  digitalUnit,
  NetworkType,
  type BookedAppointment,
  type BookingKind,
  type ScheduleData,
} from '@/features/booking-core';
import { openFlow, type FirstStep } from '@/features/start-booking';
import { navigationRef } from '@/navigation/place';
import { Navigators } from '@/navigation/names';

import { SignedIn } from '../../../gallery/SignedIn';
import { examFlow, firstFlow, secondFlow, type Step } from './flow';
import { BookingNavigator } from './navigation/BookingNavigator';
import { screens } from './navigation/screens';

const flows = { second: secondFlow, first: firstFlow, exam: examFlow };
const kinds: Record<keyof typeof flows, BookingKind[]> = {
  second: ['HEALTH', 'TELECONSULTATION'],
  first: ['ODONTO', 'EXAM', 'HEALTH', 'TELECONSULTATION'],
  exam: ['EXAM'],
};

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toLocaleDateString('pt-BR');

/** What the member has chosen by the time they reach the review. */
function prepared(kind: BookingKind): ScheduleData {
  const date = inDays(3);
  const isDental = kind === 'ODONTO';
  const place = {
    cdUf: 'CE',
    nmUf: 'CEARÁ',
    nmCidade: 'FORTALEZA',
    nmTipoLocal: 'CIDADE',
    byManual: true,
    neighborhoods: [{ district: 'ALDEOTA', city: 'FORTALEZA', state: 'CE' }],
  };
  const unit = {
    code: { HEALTH: 101, ODONTO: 502, EXAM: 702, TELECONSULTATION: 0 }[kind],
    name: {
      HEALTH: 'CLÍNICA SELVAN ALDEOTA',
      ODONTO: 'CLÍNICA SÃO LUCAS',
      EXAM: 'ÁVILA DIAGNOSTICOS',
      TELECONSULTATION: '',
    }[kind],
    street: 'RUA CARLOS VASCONCELOS',
    number: '1320',
    district: 'ALDEOTA',
    city: 'FORTALEZA',
    stateCode: 'CE',
    telemedicine: false,
    networkType: NetworkType.InternalizedNetwork,
  };
  return {
    district: kind === 'TELECONSULTATION' ? digitalDistrict : place,
    ...(kind === 'EXAM'
      ? { exam: { cdTipoExame: 10, dsTipoExame: 'HEMOGRAMA COMPLETO', cdProcedimento: '40304361' } }
      : {
          specialty: {
            cdEspecialidade: isDental ? 522 : 1,
            dsEspecialidade: isDental ? 'ODONTOLOGIA CLINICA' : 'CLINICO GERAL',
            telemedicina: isDental ? 'N' : 'S',
          },
        }),
    selectedProvider: kind === 'TELECONSULTATION' ? digitalUnit : unit,
    professional: {
      cdPrestadorFisico: 1,
      nmPrestadorFisico: 'DR. PAULO AFONSO LINHARES',
      date,
      hour: kind === 'ODONTO' || kind === 'EXAM' ? '08:30' : `${date}T08:30:00-03:00`,
    },
  };
}

/** An appointment that the member already has for the same specialty. */
const existing: BookedAppointment = {
  codeSchedule: '5550101',
  dateSchedule: `${inDays(5)} 09:30:00`,
  nameClinic: 'CLÍNICA SELVAN ALDEOTA',
  nameProvider: 'DR. PAULO AFONSO LINHARES',
  nameSpecialty: 'CLINICO GERAL',
  nameSubspecialty: '',
  typeSchedule: 'saude',
  isTelemedicine: false,
};

function open(flow: keyof typeof flows, wanted: BookingKind, step: Step) {
  const kind = step === 'examPassword' ? 'EXAM' : wanted;
  openFlow(flows[flow].navigator, kind, { step: step as FirstStep, scheduleData: prepared(kind) });
}

function openWanted() {
  const wanted = new URLSearchParams(globalThis.location?.search);
  const step = wanted.get('step');
  if (step)
    open((wanted.get('flow') ?? 'second') as 'second', (wanted.get('kind') ?? 'HEALTH') as 'HEALTH', step as Step);
}

function Start() {
  return (
    <Layout header={<CustomHeader title="Agendamento" />}>
      <ContentContainer>
        {(Object.keys(flows) as (keyof typeof flows)[]).flatMap((flow) =>
          kinds[flow].flatMap((kind) => [
            <Text key={`${flow} ${kind}`} weight={600}>{`${flow} ${kind}`}</Text>,
            ...(Object.keys(flows[flow].routes) as Step[])
              .filter((step) => screens[step])
              .map((step) => (
                <Button key={`${flow} ${kind} ${step}`} onPress={() => open(flow, kind, step)}>
                  {step}
                </Button>
              )),
          ]),
        )}
      </ContentContainer>
    </Layout>
  );
}

const Root = createNativeStackNavigator<ParamListBase>();
const Stack = createNativeStackNavigator<ParamListBase>();

// As in the app, the flows open above the home, in the navigator of signed-in members.
const Member = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name={Navigators.START_NAVIGATOR} component={Start} />
    {Object.values(flows).map((flow) => (
      <Stack.Screen
        key={flow.navigator}
        name={flow.navigator}
        getId={({ params }) => (params as { booking?: string } | undefined)?.booking}
      >
        {({ route }) => <BookingNavigator flow={flow} params={route.params as object} known={{ existing }} />}
      </Stack.Screen>
    ))}
  </Stack.Navigator>
);

export default function BookingGallery() {
  return (
    <SignedIn>
      <NavigationContainer ref={navigationRef} onReady={openWanted}>
        <Root.Navigator screenOptions={{ headerShown: false }}>
          <Root.Screen name={Navigators.SIGNED_IN_NAVIGATOR} component={Member} />
        </Root.Navigator>
      </NavigationContainer>
    </SignedIn>
  );
}
