import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';

import { transport } from '@/core/http';
import { askPermission } from '@/core/platform/permissions';
import { writeDate } from '@/core/utils';
import type { BottomDrawerHandle } from '@/design-system';
import { goTo } from '@/navigation/moves';

import { filterTodayTeleconsultations } from './filterTodayTeleconsultations';
import { TelemedicineUrgencyDrawer } from './TelemedicineUrgencyDrawer';

jest.mock('@/navigation/moves', () => ({ ...jest.requireActual('@/navigation/moves'), goTo: jest.fn() }));
jest.mock('@/core/platform/permissions', () => ({ askPermission: jest.fn() }));

const today = writeDate(new Date());
const tomorrow = writeDate(new Date(Date.now() + 86_400_000));
const item = { telemedicina: 'S', tipoConsulta: 'teleconsulta', dtConsulta: `${today}T10:00-03:00` };

test('only teleconsultations of today count', () => {
  const others = [
    { ...item, dtConsulta: `${tomorrow}T10:00-03:00` },
    { ...item, telemedicina: 'N' },
    { ...item, dtConsulta: `${today} 10:00:00` },
    { telemedicina: 'S' },
  ];
  expect(filterTodayTeleconsultations([...others, item])).toEqual([item]);
});

test.each([
  ['granted', 'https://urgencia.example'],
  ['blocked', ''],
])('the drawer leads to the urgent care, with the camera %s', async (permission, url) => {
  jest.mocked(askPermission).mockResolvedValue(permission as never);
  jest.spyOn(transport, 'request').mockResolvedValue({ status: 200, data: 'https://urgencia.example' });
  const drawer = createRef<BottomDrawerHandle>();
  render(<TelemedicineUrgencyDrawer modalizeRef={drawer} data={[item]} />);
  await act(async () => drawer.current?.open());
  expect(await screen.findByText('Há uma teleconsulta hoje')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Ir ao pronto atendimento' }));
  await waitFor(() =>
    expect(goTo).toHaveBeenLastCalledWith('Embed', undefined, {
      title: 'Pronto atendimento digital',
      url,
      noMargin: true,
    }),
  );
  await waitFor(() => expect(screen.queryByText('Há uma teleconsulta hoje')).not.toBeOnTheScreen());

  await act(async () => drawer.current?.open());
  fireEvent.press(await screen.findByRole('button', { name: 'Ver detalhes' }));
  expect(goTo).toHaveBeenLastCalledWith('My_Schedules_Navigator', 'Schedule_Details', undefined, item);
});
