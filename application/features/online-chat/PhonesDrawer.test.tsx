import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import {
  BRAND_NUMBER,
  BrandsTypeEnum,
  CAPITAL_AND_METROPOLITAN_REGION_PHONE_NUMBER as CAPITALS,
  OTHER_LOCALITIES_PHONE_NUMBER as OTHERS,
} from '@/core/brand';
import { OverlayProvider, ToastProvider, type BottomDrawerHandle } from '@/design-system';

import { callCentre, PhonesDrawer } from './PhonesDrawer';

test.each([
  [BrandsTypeEnum.RIRUDIVIR, [CAPITALS, OTHERS]],
  [BrandsTypeEnum.CORVANE, [CAPITALS, BRAND_NUMBER, OTHERS]],
  [BrandsTypeEnum.RLK, [CAPITALS]],
])('the call centre of %s', (brand, phones) => {
  expect(callCentre(brand).map(({ phone }) => phone)).toEqual(phones);
});

test.each([
  [false, '(85) 98765-4321'],
  [true, '085 987654321'],
])('numbers as they are stored (%s)', async (removeMask, shown) => {
  const drawer = createRef<BottomDrawerHandle>();
  render(
    <OverlayProvider>
      <ToastProvider>
        <PhonesDrawer modalizeRef={drawer} phones={['085 987654321']} removeMask={removeMask} />
      </ToastProvider>
    </OverlayProvider>,
  );
  act(() => drawer.current?.open());
  expect(await screen.findByText(shown)).toBeTruthy();
});
