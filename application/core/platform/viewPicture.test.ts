import type { View } from 'react-native';

import { saveFile, shareFile } from './share';
import { saveViewPicture, shareViewPicture } from './viewPicture';

const mockFiles = new Set<string>();
jest.mock('expo-file-system', () => ({
  File: function (uri: string) {
    mockFiles.add(uri);
    return { uri, exists: true, delete: () => mockFiles.delete(uri) };
  },
}));
jest.mock('./share', () => ({ saveFile: jest.fn(), shareFile: jest.fn() }));

const card = {} as View;

test('the picture of a card is there while it is shared or saved, and no longer', async () => {
  const wasThere: boolean[] = [];
  const look = async ({ uri }: { uri: string }) => void wasThere.push(mockFiles.has(uri));
  jest.mocked(shareFile).mockImplementation(look as never);
  await shareViewPicture(card, 'carteirinha', 'Compartilhar');
  expect([wasThere, mockFiles.size]).toEqual([[true], 0]);

  jest.mocked(saveFile).mockRejectedValue(new Error('no room'));
  await expect(saveViewPicture(card, 'carteirinha', 'Salvar')).rejects.toThrow('no room');
  expect(mockFiles.size).toBe(0);
});
