/*
 * Lays out the home's articles and videos as two titled carousels, or as placeholders while they
 * are being fetched. The view model delivers both lists along with the loading state, and each
 * list that isn't empty gets its own section. The measured height goes back through onLayout, so
 * that the placeholders can take up the room the contents need.
 */
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Section, useHeldHeight } from '@/design-system';

import { SkeletonStyled } from '../components/SkeletonStyled';
import { Blog, Youtube } from './Cards';
import { returnImageFallbackYoutube } from './returnImageFallbackYoutube';
import { SimpleCarousel } from './SimpleCarousel';
import { useContentsAreaViewModel } from './useContentsAreaViewModel';

/**
 * Taken off each placeholder and put back as the space below it, so that two of them fill the held
 * height: with 512, each is 512 / 2 - 24 = 232 high, and 2 * (232 + 24) = 512.
 */
const GAP = 24;
/** The height of articles and videos together. */
const USUAL_HEIGHT = 512;

/** The operator's articles and videos. */
export function ContentsArea() {
  const { contentsBlog, contentsYoutube, isFetchingContentsData } = useContentsAreaViewModel();
  // Empty lists count as nothing to show only once fetching is over; before that they merely mean
  // that no answer has come.
  const hasNone = !isFetchingContentsData && contentsBlog.length + contentsYoutube.length === 0;
  const { height, onLayout } = useHeldHeight('contents', USUAL_HEIGHT, hasNone);
  // Must stay below the hooks, which have to run in the same order on every render. A held height
  // of 0 leaves no room for placeholders, whose height would come out as -24.
  if (hasNone || (isFetchingContentsData && height === 0)) return null;
  return (
    <View onLayout={onLayout} style={styles.area}>
      {isFetchingContentsData && (
        <>
          <SkeletonStyled height={height / 2 - GAP} bottom={GAP} />
          <SkeletonStyled height={height / 2 - GAP} bottom={GAP} />
        </>
      )}
      {contentsBlog.length > 0 && (
        <Section title={t('START.CONTENT')}>
          <SimpleCarousel
            title={t('START.CONTENT')}
            data={contentsBlog}
            keyExtractor={({ articleId }, index) => `${articleId}-${index}`}
            renderItem={({ URL, campos: { titulo = '', descricao = '', imagem } }) => (
              <Blog title={titulo} description={descricao} link={URL} thumbnailUrl={imagem?.replace('crv-', '')} />
            )}
          />
        </Section>
      )}
      {contentsYoutube.length > 0 && (
        <Section title={t('START.LAST_VIDEOS')}>
          <SimpleCarousel
            title={t('START.LAST_VIDEOS')}
            data={contentsYoutube}
            keyExtractor={({ articleId }, index) => `${articleId}-${index}`}
            renderItem={({ campos: { titulo, imagemCapaMobile, linkVideoYoutube } }) => {
              const link = linkVideoYoutube?._content;
              // May come back empty or undefined, in which case the card is drawn without a cover.
              const thumbnailUrl = returnImageFallbackYoutube({ linkImage: imagemCapaMobile, linkVideo: link });
              return <Youtube title={titulo || t('START.VIDEO')} link={link} thumbnailUrl={thumbnailUrl} />;
            }}
          />
        </Section>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ area: { marginTop: 4 } });
