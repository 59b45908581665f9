import { View } from 'react-native';

import type { PictureFile } from '@/assets/picture';
import { createStyles, Picture, Text } from '@/design-system';

interface EmptyStateCardProps {
  title?: string;
  description: string;
  img: PictureFile;
}

export function EmptyStateCard({ title, description, img }: EmptyStateCardProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        {title && (
          <Text size={16} bold color="GRAY_DARK">
            {title}
          </Text>
        )}
        <Text lineHeight={20} color="GRAY_SECONDARY">
          {description}
        </Text>
      </View>
      <Picture image={img} alt="" style={styles.picture} />
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  card: {
    justifyContent: 'center',
    minHeight: 125,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.GRAY_BORDER,
    backgroundColor: colors.WHITE,
    overflow: 'hidden',
  },
  texts: { width: '60%', gap: 4 },
  picture: { position: 'absolute', right: 8, bottom: 0, width: 105, height: 105 },
}));
