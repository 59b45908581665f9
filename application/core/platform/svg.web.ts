import { createElement } from 'react';
import { StyleSheet } from 'react-native';
import type { SvgProps } from 'react-native-svg';

/** Browsers can draw SVG pictures themselves. The library would be a thirtieth of all that is loaded at the start. */
export const Svg = ({ style, ...props }: SvgProps) =>
  createElement('svg', { ...props, style: StyleSheet.flatten(style) });

export const Circle = 'circle';
export const Path = 'path';
export const Rect = 'rect';
