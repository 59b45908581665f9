import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  appBrand,
  BRAND_NUMBER,
  BrandsTypeEnum,
  CAPITAL_AND_METROPOLITAN_REGION_PHONE_NUMBER,
  OTHER_LOCALITIES_PHONE_NUMBER,
} from '@/core/brand';
import { t } from '@/core/translations';
import { Mask } from '@/core/utils';
import { BottomDrawer, CopyPaste, Text, WarningAlert, type BottomDrawerHandle } from '@/design-system';

interface DrawerProps {
  /** Opens and closes the drawer. */
  modalizeRef: RefObject<BottomDrawerHandle | null>;
}

export interface PhonesDrawerProps extends DrawerProps {
  phones?: readonly string[];
  /** What stands above each number, by its place. */
  titles?: readonly (string | undefined)[];
  /** Shows the numbers as they are stored. */
  removeMask?: boolean;
  /** In place of "Escolha um telefone". */
  header?: string;
  /** A notice above the numbers. */
  children?: ReactNode;
}

/** Numbers to copy or to call. */
export function PhonesDrawer({ modalizeRef, phones = [], titles, removeMask, header, children }: PhonesDrawerProps) {
  return (
    <BottomDrawer modalRef={modalizeRef}>
      <BottomDrawer.Header marginTop={8} onClose={() => modalizeRef.current?.close()}>
        {header ?? t('SCHEDULE.CHOOSE_PHONE')}
      </BottomDrawer.Header>
      <View style={styles.body}>
        {children}
        {phones.map((phone, place) => (
          <View key={place}>
            {titles?.[place] ? (
              <Text size={12} color="GRAY_DARK">
                {titles[place]}
              </Text>
            ) : null}
            <CopyPaste
              content={removeMask ? phone : Mask.phone(phone)}
              message={t('COMMON.PHONE_COPIED')}
              showPhoneButton
            />
          </View>
        ))}
      </View>
    </BottomDrawer>
  );
}

/** The brand's own numbers, for whom the app finds nothing to book. */
export function PhonesBottomDrawer({ modalizeRef }: DrawerProps) {
  const rows = callCentre(appBrand);
  return (
    <PhonesDrawer
      modalizeRef={modalizeRef}
      removeMask
      phones={rows.map(({ phone }) => phone)}
      titles={rows.map(({ title }) => title)}
    >
      <WarningAlert noMarginTop description={t('SCHEDULE.ATTENDENCE_WARNING_DESCRIPTION')} />
    </PhonesDrawer>
  );
}

/** Which numbers a brand has; the second one of a region stands under the same title. */
export function callCentre(brand: BrandsTypeEnum): { phone: string; title?: string }[] {
  const hasOwnNumber = brand === BrandsTypeEnum.CORVANE || brand === BrandsTypeEnum.VEVIZAZIVO;
  return [
    { phone: CAPITAL_AND_METROPOLITAN_REGION_PHONE_NUMBER, title: t('SCHEDULE.CAPITAL_AND_METROPOLITAN_REGION') },
    ...(hasOwnNumber ? [{ phone: BRAND_NUMBER }] : []),
    ...(brand === BrandsTypeEnum.RLK
      ? []
      : [{ phone: OTHER_LOCALITIES_PHONE_NUMBER, title: t('SCHEDULE.OTHER_LOCALITIES') }]),
  ];
}

const styles = StyleSheet.create({ body: { gap: 10, paddingHorizontal: 16, paddingBottom: 16 } });
