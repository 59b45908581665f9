import { useRoute } from '@react-navigation/native';
import { Image, View } from 'react-native';

import { t } from '@/core/translations';
import { About, Button, createStyles, Images, Text } from '@/design-system';

import { useReferral } from './useReferral';

/** Invites the member to recommend the plan; `handleKnowMoreCallback` is called first when they want to know more. */
export function TrevanseBanner({ handleKnowMoreCallback }: { handleKnowMoreCallback?: () => void }) {
  const styles = useStyles();
  const { open, isOpening } = useReferral(useRoute().name);
  return (
    <View style={styles.frame}>
      <Image aria-hidden source={Images.benefits.trevanseCoverV2.source} resizeMode="cover" style={styles.picture} />
      <View style={styles.body}>
        <Text size={18} weight={600} color="GRAY_DARK" wrap>
          {t('COMPONENTS.TREVANSE_BANNER.RECOMMEND_OUR_PLAN')}
        </Text>
        <Text size={16} color="GRAY_TEXT" wrap>
          {t('COMPONENTS.TREVANSE_BANNER.ITS_QUICK')}
        </Text>
        <About value={t('COMMON.REFER_AND_EARN')}>
          <Button
            mode="contained"
            loading={isOpening}
            onPress={() => {
              handleKnowMoreCallback?.();
              open();
            }}
            style={styles.button}
          >
            {t('START.KNOW_MORE')}
          </Button>
        </About>
      </View>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  frame: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.GRAY_DIVIDER,
    borderRadius: 8,
    backgroundColor: colors.WHITE,
  },
  picture: { width: '100%', height: 190 },
  body: { gap: 8, padding: 16 },
  button: { marginTop: 8 },
}));
