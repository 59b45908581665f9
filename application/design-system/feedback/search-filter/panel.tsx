import { StyleSheet, View, type ViewProps } from 'react-native';

import { t } from '@/core/translations';

import { Button, type ButtonProps } from '../../foundation/Button';
import { Row, type RowProps } from '../../overlay/Row';
import { createStyles } from '../../theme';

export function SearchFilterContainer({ style, ...others }: ViewProps) {
  const styles = useStyles();
  return <View style={[styles.panel, shadow, style]} {...others} />;
}

export function SearchFilterContent(props: RowProps) {
  return <Row contentPosition="space-between" gap={8} {...props} style={[wrapping, props.style]} />;
}

export function SearchFilterActions(props: RowProps) {
  return <Row contentPosition="space-between" {...props} style={[wrapping, props.style]} />;
}

export function ChangeDateButton(props: ButtonProps) {
  return (
    <Button icon="edit" {...props}>
      {t('COMMON.CHANGE_DATES')}
    </Button>
  );
}

export const { shadow, wrapping } = StyleSheet.create({
  // Large letters put the buttons under the search.
  wrapping: { flexWrap: 'wrap', rowGap: 8 },
  shadow: { boxShadow: '0 0 5px rgba(0, 0, 0, 0.1)' },
});

const useStyles = createStyles((colors) => ({
  panel: { gap: 8, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: colors.GRAY_10 },
}));
