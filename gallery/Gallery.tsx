// Shows each shared component by itself. A component adds a page by a file `Name.gallery.tsx` beside it,
// whose default export is a component. Open /?page=design-system/text/Text in the browser.
import { Component, lazy, Suspense, type ComponentType, type ReactNode } from 'react';
import { Linking, ScrollView, Text, View } from 'react-native';

import { hideSplash } from '@/core/platform/splash';

import { GalleryFrame } from './GalleryFrame';

hideSplash();

/** The bundler finds the pages; each is fetched when opened. */
interface WithContext {
  context(
    folder: string,
    deep: boolean,
    files: RegExp,
    mode: 'lazy',
  ): ((key: string) => Promise<unknown>) & { keys(): string[] };
}

const pages = (require as unknown as WithContext).context('../application', true, /\.gallery\.tsx$/, 'lazy');
const names = pages.keys().map((key) => key.replace(/^\.\//, '').replace(/\.gallery\.tsx$/, ''));
const wanted = new URLSearchParams(globalThis.location?.search).get('page');

class Fence extends Component<{ children: ReactNode }, { error?: Error }> {
  state: { error?: Error } = {};
  static getDerivedStateFromError(error: Error) {
    return { error };
  }
  render() {
    return this.state.error ? (
      <Text testID="gallery-error">{String(this.state.error.stack)}</Text>
    ) : (
      this.props.children
    );
  }
}

const Page =
  wanted && names.includes(wanted)
    ? lazy(async () => (await pages(`./${wanted}.gallery.tsx`)) as { default: ComponentType })
    : null;

export function App() {
  return (
    <Fence>
      <GalleryFrame>
        {Page ? (
          <Suspense fallback={<Text>…</Text>}>
            <Page />
          </Suspense>
        ) : (
          <ScrollView>
            <View accessibilityRole="list" style={{ padding: 16 }}>
              {names.map((name) => (
                <Text
                  key={name}
                  accessibilityRole="link"
                  style={{ paddingVertical: 12 }}
                  onPress={() => void Linking.openURL(`/?page=${name}`)}
                >
                  {name}
                </Text>
              ))}
            </View>
          </ScrollView>
        )}
      </GalleryFrame>
    </Fence>
  );
}
