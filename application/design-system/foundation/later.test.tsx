import { act, render, screen } from '@testing-library/react-native';
import { createRef, type RefObject } from 'react';
import { Text } from 'react-native';

import { BottomDrawer } from '../overlay/BottomDrawer';
import type { BottomDrawerHandle } from '../overlay/BottomSheet';
import { OverlayProvider } from '../overlay/OverlayProvider';
import { later } from './later';

function Filters({ modalRef }: { modalRef: RefObject<BottomDrawerHandle | null> }) {
  return (
    <BottomDrawer modalRef={modalRef}>
      <Text>25km</Text>
    </BottomDrawer>
  );
}

test.each([
  ['opened', 1],
  ['opened and closed', 0],
])('a drawer that was %s before its code was there', async (name, shown) => {
  let arrive = (_: { Filters: typeof Filters }) => {};
  const Later = later(() => new Promise<{ Filters: typeof Filters }>((resolve) => (arrive = resolve)), 'Filters');
  const drawer = createRef<BottomDrawerHandle>();
  render(<Later modalRef={drawer} />, { wrapper: OverlayProvider });
  drawer.current?.open();
  if (name.includes('closed')) drawer.current?.close();
  await act(async () => arrive({ Filters }));
  await act(async () => {});
  expect(screen.queryAllByText('25km')).toHaveLength(shown);
});
