import { FlatList, KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Text } from '@/design-system';

import { LogCard } from './LogCard';
import { PasswordPanel } from './PasswordPanel';
import { Button, DragButton, Drawer } from './pieces';
import { MAX_LOGS } from './types';
import { useQAModeController } from './useQAModeController';

/** The testers' view of the app's requests, above all screens: five taps near the top, and the password. */
export function QAMode() {
  const controller = useQAModeController();
  const { logs, showLogs, showQAMode, showPasswordForm } = controller;
  if (!controller.isEnabledFeatureFlag) return null;
  return (
    <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : 'height'} style={styles.layer}>
      {!showLogs && (
        <View
          aria-hidden
          testID="tester-square"
          onStartShouldSetResponder={() => true}
          onResponderRelease={({ nativeEvent }) => controller.handleTouch(nativeEvent.locationX)}
          style={styles.square}
        />
      )}
      {showPasswordForm && <PasswordPanel unlock={controller.unlock} onClose={controller.toggleShowPasswordForm} />}
      {showQAMode && (
        <Drawer
          maxHeight={500}
          onClose={controller.toggleShowQAMode}
          headerContent={
            <>
              <Text size={14} bold color="BLACK">
                {t('QA_MODE.REQUEST_LOG')}
                {logs.length > 0 && ` ${t('QA_MODE.LAST_LOGS', { length: logs.length, total: MAX_LOGS })}`}
              </Text>
              {logs.length > 0 && (
                <Button text={t('QA_MODE.BUTTON.CLEAR')} iconLeft="mop-outline" onPress={controller.clearLogs} />
              )}
            </>
          }
        >
          <FlatList
            data={logs}
            keyExtractor={({ id }) => String(id)}
            initialNumToRender={10}
            maxToRenderPerBatch={10}
            windowSize={5}
            renderItem={({ item }) => (
              <LogCard
                entry={item}
                onCopy={controller.copyValueToClipboard}
                onCopyCurl={controller.copyCurlToClipboard}
                onShare={controller.sharedData}
              />
            )}
            ListEmptyComponent={<Text size={13} bold color="BLACK">{`${t('QA_MODE.NO_LOGS')} \u{1F5D1}\uFE0F`}</Text>}
          />
        </Drawer>
      )}
      <DragButton show={showLogs && !showQAMode} onPress={controller.toggleShowQAMode} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  square: { position: 'absolute', top: Platform.OS === 'ios' ? 20 : 8, left: 100, width: 75, height: 75 },
});
