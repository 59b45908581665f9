import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { registerTexts, t, Trans, translate } from './index';

// Looked up while this module loads, as option tables do.
const atLoad = t('COMMON.CONFIRM');

test('texts are there while modules load, with values put in as they are', () => {
  expect(atLoad).toBe('Confirmar');
  expect(t('COMMON.CHARACTER_LIMIT', { max: 500 })).toBe('Limite máximo de 500 caracteres.');
  expect(t('COMMON.CHARACTER_LIMIT', { max: '<b> & "{{max}}" $&' })).toBe(
    'Limite máximo de <b> & "{{max}}" $& caracteres.',
  );
  expect(t('COMMON.NOTIFICATION_ON_DAY_TELECONSULTATION', { additionalText: '\n\nConfira o vídeo. ' })).toMatch(
    /consulta\.\n\nConfira o vídeo\.$/,
  );
});

test("the brand's texts win over a feature's", () => {
  registerTexts({ COMMON: { CONFIRM: 'Outro texto' }, START: { ADDED_LATER: 'Chegou depois', LINES: ['um', 'dois'] } });
  expect(t('COMMON.CONFIRM')).toBe('Confirmar');
  expect(translate('START.ADDED_LATER')).toBe('Chegou depois');
  expect(t('START.LINES' as 'COMMON.CONFIRM', { returnObjects: true })).toEqual(['um', 'dois']);
});

test('what is no key comes back as it is, and a key that is not loaded is a mistake', () => {
  expect(['10:30', 'Dr. Ana', 'Taxa {{x}}', 'COMMON', ''].map((text) => translate(text))).toEqual([
    '10:30',
    'Dr. Ana',
    'Taxa {{x}}',
    'COMMON',
    '',
  ]);
  expect(() => t('COMMON.NOT_THERE' as 'COMMON.CONFIRM')).toThrow('COMMON.NOT_THERE');
});

test('marked spans are drawn by their components, and values cannot open a span', () => {
  render(
    <Text testID="text">
      <Trans
        i18nKey="COMMON.EXAM_ORIENTATIONS"
        values={{ examTitle: '<1>TESTE</1> <5 ANOS &amp;' }}
        components={{ 1: <Text testID="bold" /> }}
        shouldUnescape
      />
    </Text>,
  );
  expect(screen.getByTestId('bold')).toHaveTextContent('<1>TESTE</1> <5 ANOS &');
  expect(screen.getByTestId('text')).toHaveTextContent(
    'Para realizar o exame de <1>TESTE</1> <5 ANOS &, siga o(s) procedimento(s) abaixo:',
  );
});
