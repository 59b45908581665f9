import { View } from 'react-native';

import { readHtml } from './readHtml';
import { Text } from './Text';

/** A text that the back end sends as HTML: its paragraphs and bold words. */
export function NoticeText({ html }: { html: string }) {
  return (
    <View style={{ gap: 12 }}>
      {readHtml(html).map((paragraph, index) => (
        <Text key={index} size={16} lineHeight={23} color="GRAY_DARK">
          {paragraph.map(({ text, bold }, place) =>
            bold ? (
              <Text key={place} bold>
                {text}
              </Text>
            ) : (
              text
            ),
          )}
        </Text>
      ))}
    </View>
  );
}
