import { memo, useCallback, type ReactNode } from 'react';

interface Info {
  item: unknown;
  index: number;
  section?: unknown;
}

interface Props {
  info: Info;
  draw: (info: never) => ReactNode;
  extraData: unknown;
}

const KeptRow = memo(
  function KeptRow({ info, draw }: Props) {
    return draw(info as never);
  },
  (one, other) =>
    one.draw === other.draw &&
    one.extraData === other.extraData &&
    one.info.item === other.info.item &&
    one.info.index === other.info.index &&
    one.info.section === other.info.section,
);

/**
 * The `renderItem` of a long list, whose rows are drawn anew only when their record, this function or `extraData` changes.
 * By itself the list draws all of them again at each few rows that the member scrolls.
 */
export function useKeptRows<Of extends Info>(
  draw: ((info: Of) => ReactNode) | null | undefined,
  extraData: unknown,
): (info: Of) => React.JSX.Element {
  return useCallback(
    (info) => <KeptRow info={info} draw={draw ?? (() => null)} extraData={extraData} />,
    [draw, extraData],
  );
}
