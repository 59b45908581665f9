import { memo } from 'react';

import { ConvertTitleCase } from '@/core/utils';

import { CardListItem } from '../display/CardListItem';
import { useSightFirst } from './useSightFirst';
import { useSteady } from './useSteady';

interface Props {
  names: string[];
  onChoose: (name: string) => void;
}

/** Cards with a name each, to choose one, for pages that scroll. */
export function NameRows({ names, onChoose }: Props) {
  const choose = useSteady(onChoose);
  const shown = useSightFirst(names);
  return [...new Set(shown)].map((name) => <Row key={name} name={name} onChoose={choose} />);
}

const Row = memo(function Row({ name, onChoose }: { name: string; onChoose: (name: string) => void }) {
  return <CardListItem text={ConvertTitleCase(name)} onPress={() => onChoose(name)} />;
});
