import type { Ref } from 'react';
import { View } from 'react-native';

import { createStyles } from '@/design-system';

import type { UserCardRecord } from '../types';
import { CardFace } from './CardFace';
import { Info } from './Info';

interface Props {
  data: UserCardRecord;
  planType?: string;
  ref?: Ref<View>;
}

/** The picture that members save and share: the card and all that it says. */
export function ContainerShot({ data, planType, ref }: Props) {
  const styles = useStyles();
  return (
    <View ref={ref} collapsable={false}>
      <View style={styles.band}>
        <CardFace fullWidth card={data} planType={planType} />
      </View>
      <Info data={data} />
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  band: { backgroundColor: colors.PRIMARY, padding: 16 },
}));
