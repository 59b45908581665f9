import { memo, useDeferredValue } from 'react';

import { ConvertTitleCase } from '@/core/utils';

import { CardListItem } from '../display/CardListItem';
import { useSteady } from './useSteady';

/** More rows than any phone shows. */
const IN_SIGHT = 15;

interface Props {
  names: string[];
  onChoose: (name: string) => void;
}

/**
 * Cards with a name each, to choose one, for pages that scroll. Those in sight stand at once and the others follow, and a
 * search field above doesn't wait for them.
 */
export function NameRows({ names, onChoose }: Props) {
  const choose = useSteady(onChoose);
  const shown = useDeferredValue(names, names.slice(0, IN_SIGHT));
  return [...new Set(shown)].map((name) => <Row key={name} name={name} onChoose={choose} />);
}

const Row = memo(function Row({ name, onChoose }: { name: string; onChoose: (name: string) => void }) {
  return <CardListItem text={ConvertTitleCase(name)} onPress={() => onChoose(name)} />;
});
