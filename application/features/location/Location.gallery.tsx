/*
 * Shows the location flow on its own, outside the app's real screens. Start lists one button for
 * each kind of request and turns the chosen one into route params with `requestLocation`.
 * LocationNavigator then runs the flow under the route 'LocationSelect', and Answer shows the
 * `locationData` that comes back, along with the states of the location card. The route names tie
 * these parts together: `routeBack` must name a screen of this stack.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { SchedulingType } from '@/core/vocabulary';
import { Button, ContentContainer, CustomHeader, Layout, SpacerVertical, Text } from '@/design-system';
import { TypeLocationFlow } from '@/features/plans';
import { navigationRef } from '@/navigation/place';

import { SignedIn } from '../../../gallery/SignedIn';
import {
  CardLocation,
  InfoLocationModal,
  LocationNavigator,
  reopenCities,
  requestLocation,
  saveRecentLocation,
  type LocationAnswer,
  type LocationRequest,
} from '.';

const { Schedule, GuideMedical, GuideOdonto, Global } = TypeLocationFlow;
const { health, teleconsultation, odonto, exam } = SchedulingType;
/**
 * Common to both guide requests, which spread it last, so its values would win over the same
 * fields written before it.
 */
const guide = { guideFlow: true, noUnitsNearYou: false };
/**
 * Stands in for the actions a booking would offer when nothing is found; here they only write to
 * the console.
 */
const help = {
  primaryButton: { name: 'Falar com atendimento online', onPress: () => console.log('chat') },
  secondButton: { name: 'Consultar guia médico', onPress: () => console.log('guide') },
};

/** Every way in which a feature asks for a place. */
const requests: Record<string, LocationRequest> = {
  'Guia odonto': { typeLocationFlow: GuideOdonto, source: 'dental', ...guide },
  'Guia médico': { typeLocationFlow: GuideMedical, source: 'medicalGuide', ...guide },
  Consulta: { typeLocationFlow: Schedule, source: 'healthV2', scheduleType: health, drawerInfoNotFound: help },
  'Consulta, nada por perto': {
    typeLocationFlow: Schedule,
    source: 'healthV2',
    scheduleType: health,
    drawerInfoNotFound: help,
    noUnitsNearYou: true,
  },
  'Consulta, primeira geração': { typeLocationFlow: Schedule, source: 'health', scheduleType: health },
  'Consulta, regiões': { typeLocationFlow: Schedule, source: 'healthRegions', scheduleType: health },
  Teleconsulta: { typeLocationFlow: Schedule, source: 'teleconsultationV2', scheduleType: teleconsultation },
  Dentista: { typeLocationFlow: Schedule, source: 'dental', scheduleType: odonto },
  Exame: { typeLocationFlow: Schedule, source: 'exam', scheduleType: exam },
  'Exame, regiões': { typeLocationFlow: Schedule, source: 'examRegions', scheduleType: exam },
};

/**
 * ParamListBase leaves the params of the routes untyped, which is why Answer and the
 * 'LocationSelect' screen cast theirs.
 */
const Stack = createNativeStackNavigator<ParamListBase>();

/**
 * Besides the listed requests, three buttons cover special entries. 'Região do beneficiário' asks
 * without a `routeBack`. 'Primeiro acesso' passes no params, so LocationNavigator makes an Initial
 * request itself. 'Pedido perdido' passes an id that `requestLocation` did not give, to show what
 * happens when the request cannot be opened: the navigator renders nothing and goes back.
 */
function Start({ navigation }: NativeStackScreenProps<ParamListBase>) {
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  // `remember` comes before the spread, so a request with its own `onUpdateLocation` would replace
  // it; none of the requests here has one. It is declared below, which works because `ask` runs
  // only on a press, after the render has finished.
  const ask = (request: LocationRequest) =>
    navigation.navigate('LocationSelect', requestLocation({ onUpdateLocation: remember, ...request }));
  // Saves the place as a recent one. `void` drops the promise, so the flow does not wait for the
  // save.
  const remember: LocationRequest['onUpdateLocation'] = (city, state) => void saveRecentLocation({ city, state });
  return (
    <Layout header={<CustomHeader title="Pedido de local" />}>
      <ContentContainer>
        {Object.entries(requests).map(([name, request]) => (
          <Button key={name} onPress={() => ask({ ...request, routeBack: 'Answer' })}>
            {name}
          </Button>
        ))}
        <Button onPress={() => ask({ typeLocationFlow: Global })}>Região do beneficiário</Button>
        <Button onPress={() => navigation.navigate('LocationSelect')}>Primeiro acesso</Button>
        <Button onPress={() => navigation.navigate('LocationSelect', { placeRequest: 'gone' })}>Pedido perdido</Button>
        <Button onPress={() => setIsInfoOpen(true)}>Sem permissão</Button>
        <InfoLocationModal visible={isInfoOpen} onDismiss={() => setIsInfoOpen(false)} />
      </ContentContainer>
    </Layout>
  );
}

/**
 * Three cards show three states: a known place, no place yet, and a blocked permission. The
 * blocked one does not use `back`: a press on it opens the card's own help dialog.
 */
function Answer({ navigation, route }: NativeStackScreenProps<ParamListBase>) {
  // The cast is unchecked. This screen must be reached with an answer in its params, since
  // `locationData` is read at once.
  const answer = route.params as LocationAnswer;
  const { city, state, uf } = answer.locationData;
  const back = () => navigation.goBack();
  return (
    <Layout header={<CustomHeader title="Resposta" leftButtonAction={back} />} backgroundColor="GRAY_20">
      <ContentContainer>
        <Text testID="answer">{JSON.stringify(answer.locationData)}</Text>
        <SpacerVertical size={16} />
        <CardLocation locationData={{ cityParam: city, stateParam: state }} handleLocationAction={back} selected />
        <SpacerVertical size={16} />
        <CardLocation handleLocationAction={back} />
        <SpacerVertical size={16} />
        <CardLocation handleLocationAction={back} permissions="blocked" />
        <Button
          onPress={() => {
            // Hands the same answer back with its state as name and value, for instance { name:
            // state, value: uf }, so that another city can be chosen; only then does this screen
            // leave.
            reopenCities(answer, { name: state, value: uf });
            back();
          }}
        >
          Outra cidade
        </Button>
      </ContentContainer>
    </Layout>
  );
}

/**
 * SignedIn stands outside the navigation, so all screens are within it. The container takes the
 * shared `navigationRef`, and 'LocationSelect' uses a render function to hand its `route` to
 * LocationNavigator.
 */
export default function LocationGallery() {
  return (
    <SignedIn>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Start" component={Start} />
          <Stack.Screen name="LocationSelect">
            {({ route }) => <LocationNavigator route={route as never} />}
          </Stack.Screen>
          <Stack.Screen name="Answer" component={Answer} />
        </Stack.Navigator>
      </NavigationContainer>
    </SignedIn>
  );
}
