import { memo, useDeferredValue, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { appWidth, Button, Carousel, useLargeLetters } from '@/design-system';

import type { UserCardRecord } from '../types';
import { useCardBackground } from '../useCardBackground';
import { CardFace } from './CardFace';
import { ContainerShot } from './ContainerShot';
import { useContractAlert } from './useContractAlert';

export interface CardsHolderProps {
  infoData?: UserCardRecord[];
  outIndex: number;
  setIndex: (index: number) => void;
  planType?: string;
  isOffline?: boolean;
  handleSaveCardPicture?: () => void;
  handleShareCardPicture?: () => void;
  handleChangeBeneficiary?: () => void;
  /** What is captured as a picture. */
  viewShotRef?: Ref<View>;
}

/** The cards of one person, what can be done with them, and beside the screen the one in view as a picture. */
export const CardsHolder = memo(function CardsHolder({
  infoData,
  outIndex,
  setIndex,
  planType,
  isOffline = false,
  ...props
}: CardsHolderProps) {
  const backgroundColor = useCardBackground();
  const alert = useContractAlert();
  const hasLargeLetters = useLargeLetters();
  const current = infoData?.[outIndex];
  // Drawn after what the member sees, and never of the card before. It stays when the back end's answer takes the place of
  // the card that the phone keeps: the member may be saving it.
  const code = current?.cdUsuarioC ?? null;
  const isPictureDue = useDeferredValue(code, null) === code;
  if (!infoData) return null;
  return (
    <>
      <View style={[styles.area, { backgroundColor }]}>
        <Carousel
          data={infoData}
          onSnapToItem={setIndex}
          initialAnimateHeight={205}
          bulletTheme="dark"
          renderComponent={(card) => (
            <View style={styles.page}>
              <CardFace card={card} planType={planType} customInfo={alert} />
            </View>
          )}
        />
        <View style={[styles.buttons, hasLargeLetters && styles.below]}>
          {isOffline ? (
            <>
              <WhiteButton label={t('COMMON.SAVE_IMAGE')} onPress={props.handleSaveCardPicture} />
              <WhiteButton label={t('COMMON.SHARE')} onPress={props.handleShareCardPicture} />
            </>
          ) : (
            <WhiteButton label={t('COMMON.CHANGE_BENEFICIARY')} onPress={props.handleChangeBeneficiary} />
          )}
        </View>
      </View>
      {current && isPictureDue && (
        <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.beside}>
          <ContainerShot
            key={`${current.nmUsuarioC}${current.cdUsuarioC}`}
            ref={props.viewShotRef}
            data={current}
            planType={planType}
          />
        </View>
      )}
    </>
  );
});

function WhiteButton({ label, onPress }: { label: string; onPress?: () => void }) {
  const isBelow = useLargeLetters();
  return (
    <Button mode="outlined" variation="white" onPress={onPress} style={!isBelow && styles.button}>
      {label}
    </Button>
  );
}

const styles = StyleSheet.create({
  area: { justifyContent: 'center', paddingTop: 12, paddingBottom: 16, gap: 8 },
  // room for the card's shadow
  page: { paddingTop: 2, paddingBottom: 10 },
  buttons: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  below: { flexDirection: 'column' },
  button: { flex: 1 },
  beside: { position: 'absolute', top: 0, left: appWidth, width: appWidth, pointerEvents: 'none' },
});
