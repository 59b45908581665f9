import { Platform, Share } from 'react-native';

import { saveFile } from './share';

jest.mock('./copies', () => ({ copyAs: async (uri: string) => uri }));

const shared = { action: Share.sharedAction };

test.each([
  ['puts it among the photos', { ...shared, activityType: 'com.apple.UIKit.activity.SaveToCameraRoll' }, 'saved'],
  ['puts it among the files', { ...shared, activityType: 'com.apple.DocumentManagerUICore.SaveToFiles' }, 'saved'],
  ['sends it to somebody', { ...shared, activityType: 'net.whatsapp.WhatsApp.ShareExtension' }, 'cancelled'],
  ['copies it', { ...shared, activityType: 'com.apple.UIKit.activity.CopyToPasteboard' }, 'cancelled'],
  ['closes the sheet', { action: Share.dismissedAction }, 'cancelled'],
])('on iPhones a file is told as saved only when it was: the member %s', async (_, answer, outcome) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  jest.spyOn(Share, 'share').mockResolvedValue(answer as never);
  const file = { uri: 'file:///cache/card.png', name: 'carteirinha.png', type: 'image/png' };
  expect(await saveFile(file, 'Salvar Imagem')).toBe(outcome);
});
