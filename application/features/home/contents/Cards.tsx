/*
 * Draws the two kinds of content card on the home: an article with its texts beside a picture, and
 * a video as a cover with a play sign over it. Both take plain texts and addresses as props, share
 * the styles made from the theme's colours, and are memoised, so unchanged props don't draw them
 * anew. An article opens its link through a button of its own, while a video is one single
 * pressable area. Absent or empty picture addresses leave out the image and keep the card.
 */
import { memo } from 'react';
import { Image, Pressable, View } from 'react-native';

import { canOpenAddress } from '@/core/platform/links';
import { t } from '@/core/translations';
import { Button, createStyles, Icon, openLink, Text, useLargeLetters, useTheme } from '@/design-system';

import { parseImageUrlHttpToHttps } from '../banners/rules';

interface BlogProps {
  title: string;
  description: string;
  link?: string;
  thumbnailUrl?: string;
}

export const Blog = memo(function Blog({ title, description, link, thumbnailUrl }: BlogProps) {
  const styles = useStyles();
  // With large letters two lines would cut off too much, so the limit is lifted; undefined means
  // no limit for numberOfLines.
  const lines = useLargeLetters() ? undefined : 2;
  return (
    <View style={[styles.card, styles.article]}>
      {thumbnailUrl ? (
        <Image
          aria-hidden
          source={{ uri: parseImageUrlHttpToHttps(thumbnailUrl) }}
          resizeMode="cover"
          style={styles.thumbnail}
        />
      ) : null}
      <View style={styles.texts}>
        <Text size={16} weight={600} color="GRAY_DARK" numberOfLines={lines}>
          {title}
        </Text>
        <Text size={14} color="GRAY_TEXT" numberOfLines={lines}>
          {description}
        </Text>
        {link ? (
          <Button
            compact
            edge="right"
            aria-label={`${t('COMMON.SEE_MORE')}: ${title}`}
            onPress={() => openLink(link)}
            style={styles.more}
          >
            {t('COMMON.SEE_MORE')}
          </Button>
        ) : null}
      </View>
    </View>
  );
});

interface YoutubeProps {
  title: string;
  link?: string;
  thumbnailUrl?: string;
}

/**
 * The title isn't drawn on the card, so the label on the pressable is the one place where it
 * reaches screen readers. A missing link becomes an empty text, which keeps the type of the
 * address plain for the check before opening.
 */
export const Youtube = memo(function Youtube({ title, link = '', thumbnailUrl }: YoutubeProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const openYoutube = async () => {
    // The check has to be awaited first: a link that the platform can't open makes the press do
    // nothing.
    if (await canOpenAddress(link)) await openLink(link);
  };
  return (
    <Pressable
      role="link"
      aria-label={title}
      onPress={openYoutube}
      style={({ pressed }) => [styles.card, styles.video, pressed && styles.pressed]}
    >
      {thumbnailUrl ? (
        <Image aria-hidden source={{ uri: thumbnailUrl }} resizeMode="cover" style={styles.cover} />
      ) : null}
      <View style={styles.play}>
        <Icon name="play-circle-filled" size={48} color={colors.PRIMARY} />
      </View>
    </Pressable>
  );
});

const useStyles = createStyles((colors) => ({
  card: { borderRadius: 8, overflow: 'hidden', borderWidth: 1, borderColor: colors.GRAY_DIVIDER },
  article: { flexDirection: 'row', flexGrow: 1, minHeight: 155, backgroundColor: colors.WHITE },
  thumbnail: { width: 98 },
  texts: { flex: 1, gap: 4, paddingTop: 12, paddingHorizontal: 12 },
  more: { marginTop: 'auto', alignSelf: 'flex-end' },
  video: { minHeight: 168, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.GRAY_10 },
  cover: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  play: { borderRadius: 24, backgroundColor: colors.WHITE },
  pressed: { opacity: 0.75 },
}));
