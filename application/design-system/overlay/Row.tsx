import { View, type FlexStyle, type ViewProps } from 'react-native';

export type RowProps = ViewProps & {
  contentPosition?: FlexStyle['justifyContent'];
  alignPosition?: FlexStyle['alignItems'];
  gap?: number;
  paddingVertical?: number;
  paddingHorizontal?: number;
  topSpacing?: number;
  bottomSpacing?: number;
  /** takes only the width of its items, or what its own row gives it */
  fillSpace?: boolean;
};

export function Row({
  contentPosition = 'flex-start',
  alignPosition = 'center',
  gap = 0,
  paddingVertical = 0,
  paddingHorizontal = 0,
  topSpacing = 0,
  bottomSpacing = 0,
  fillSpace = false,
  style,
  ...rest
}: RowProps) {
  return (
    <View
      {...rest}
      style={[
        {
          flexDirection: 'row',
          justifyContent: contentPosition,
          alignItems: alignPosition,
          gap,
          // a 0 would win over a plain `padding` or `margin` in the caller's style
          paddingVertical: paddingVertical || undefined,
          paddingHorizontal: paddingHorizontal || undefined,
          marginTop: topSpacing || undefined,
          marginBottom: bottomSpacing || undefined,
          width: fillSpace ? undefined : '100%',
        },
        style,
      ]}
    />
  );
}
