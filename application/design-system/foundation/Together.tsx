import { createContext, useContext } from 'react';
import { View, type ViewProps } from 'react-native';

/** Around what is pressed as a whole, and so read as a whole: Android would take such groups out of its name. */
export const PressedWhole = createContext(false);

/** Texts that phones read out in one go, such as a label and its value. Nothing among them can be pressed. */
export const Together = (view: ViewProps) => <View accessible={!useContext(PressedWhole)} {...view} />;
