import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import { Text, useTheme } from '@/design-system';

import { Button } from './pieces';
import { jsonOf, shownUrl } from './reportOf';
import { TAB_LABEL_ENUM, TYPE_LOG_ENUM, type QALogEntry, type TabLabel } from './types';

/** The views of a request: what each is called, and what it shows. */
const tabs: [view: TabLabel, label: TextKey, field: keyof QALogEntry][] = [
  [TAB_LABEL_ENUM.response, 'QA_MODE.BUTTON.RESPONSE', 'data'],
  [TAB_LABEL_ENUM.responseHeaders, 'QA_MODE.BUTTON.RESPONSE_HEADERS', 'responseHeaders'],
  [TAB_LABEL_ENUM.requestParams, 'QA_MODE.BUTTON.REQUEST', 'request'],
  [TAB_LABEL_ENUM.requestHeaders, 'QA_MODE.BUTTON.REQUEST_HEADERS', 'requestHeaders'],
];

/** A longer text, such as a file's, would stop the phone; copied it is whole. */
const MOST_SHOWN = 20_000;

interface LogCardProps {
  entry: QALogEntry;
  onCopy: (text: string) => void;
  onCopyCurl: (entry: QALogEntry) => void;
  onShare: (entry: QALogEntry) => void;
}

export const LogCard = memo(function LogCard({ entry, onCopy, onCopyCurl, onShare }: LogCardProps) {
  const { colors } = useTheme();
  const [view, setView] = useState<TabLabel>(TAB_LABEL_ENUM.response);
  const url = shownUrl(entry);
  const content = jsonOf(entry[tabs.find(([name]) => name === view)![2]]);
  const isError = entry.type === TYPE_LOG_ENUM.error;
  return (
    <View style={styles.card}>
      <Text size={13} bold color="GRAY_66" onPress={() => onCopy(url)}>
        {`\u{1F30E} ${t('QA_MODE.REQUEST_URL')} `}
        <Text weight={400} color="BLACK">
          {url}
        </Text>
      </Text>
      <Text size={13} bold color="GRAY_66">
        {`\u{1F6E0}\uFE0F ${t('QA_MODE.METHOD')}`}
        <Text color="BLACK">{entry.method}</Text>
      </Text>
      <Text size={13} bold color="GRAY_66">
        {`\u{1F4CA} ${t('QA_MODE.STATUS_CODE')}`}
        <Text color={isError ? 'RED_TEXT' : 'PRIMARY_DARK'}>{entry.status}</Text>
      </Text>
      <View>
        <View role="tablist" style={styles.row}>
          {tabs.map(([name, label]) => (
            <Button
              key={name}
              isTab
              role="tab"
              aria-selected={name === view}
              text={t(label)}
              themeStyle={name === view ? 'secondary' : 'primary'}
              onPress={() => setView(name)}
            />
          ))}
        </View>
        <Pressable
          role="button"
          disabled={!content}
          onPress={() => onCopy(content)}
          style={[styles.data, { backgroundColor: isError ? colors.RED_LOG : colors.BLUE_LOG }]}
        >
          <Text size={12} lineHeight={14} color="BLACK">
            {content.slice(0, MOST_SHOWN)}
          </Text>
        </Pressable>
      </View>
      <View style={styles.row}>
        <Button fullWidth text={t('QA_MODE.BUTTON.SHARE')} iconLeft="share-outline" onPress={() => onShare(entry)} />
        <Button
          fullWidth
          themeStyle="secondary"
          text={t('QA_MODE.BUTTON.COPY_CURL')}
          iconLeft="copy-default"
          onPress={() => onCopyCurl(entry)}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { gap: 8, padding: 12, marginBottom: 12, borderWidth: 1, borderColor: 'black', borderRadius: 8 },
  row: { flexDirection: 'row', gap: 4 },
  data: { minHeight: 44, padding: 8, borderWidth: 1, borderColor: 'black' },
});
