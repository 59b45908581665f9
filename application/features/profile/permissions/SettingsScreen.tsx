import { StyleSheet, View } from 'react-native';

import { openAppSettings } from '@/core/platform/location';
import { askPermission, readPermission, type PermissionKind } from '@/core/platform/permissions';
import { t } from '@/core/translations';
import { CustomHeader, Layout, ListOptions, Text, type IconName } from '@/design-system';
import { goBack } from '@/navigation/moves';

import { usePermissionsStatus } from './usePermissionsStatus';

const rows = [
  ['location', 'LOCATION', 'location-on-filled'],
  ['notifications', 'NOTIFICATIONS', 'notifications-filled'],
  ['calendar', 'CALENDAR', 'calendar-range'],
  ['camera', 'PHOTOS_AND_VIDEOS', 'camera-alt-filled'],
] as const satisfies readonly (readonly [PermissionKind, string, IconName])[];

/** The phone asks once or twice; after that, and to take a permission back, its settings are the only way. */
async function change(kind: PermissionKind) {
  const isGranted = (await readPermission(kind)) === 'granted';
  const answer = isGranted ? 'blocked' : await askPermission(kind);
  if (answer === 'blocked' || answer === 'denied') await openAppSettings();
}

/** What the app may use of the phone. */
export function SettingsScreen() {
  const { granted, refresh } = usePermissionsStatus(rows.map(([kind]) => kind));
  return (
    <Layout backgroundColor="GRAY_20" header={<CustomHeader title={t('SETTINGS.TITLE')} leftButtonAction={goBack} />}>
      <View style={styles.content}>
        <Text size={16} color="GRAY_DARK">
          {t('SETTINGS.SUBTITLE')}
        </Text>
        <ListOptions
          options={rows.map(([kind, name, icon]) => ({
            icon,
            title: t(`SETTINGS.PERMISSIONS.${name}.TITLE`),
            description: t('SETTINGS.PERMISSIONS_DESCRIPTION'),
            notificationType: granted.includes(kind) ? 'success' : 'warning',
            notificationErrorMessage: t(`SETTINGS.PERMISSIONS.${name}.ERROR`),
            onPress: () => void change(kind).then(refresh, refresh),
          }))}
        />
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
