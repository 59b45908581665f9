import { Text } from 'react-native';

const style = { whiteSpace: 'nowrap' } as object;

/** The word keeps its own hyphen: it can be copied and searched for. */
export const Unbroken = ({ children }: { children: string }) => <Text style={style}>{children}</Text>;
