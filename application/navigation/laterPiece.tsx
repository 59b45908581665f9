import { Component, type ComponentType, type ReactNode } from 'react';

import { SendError } from '@/core/reporting';
import { later } from '@/design-system';

/** A feature's piece in the frame around the screens. When its code does not come, or it breaks, the rest stands without it. */
export function laterPiece<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
): ComponentType<Props> {
  const Piece = later(load, name);
  return function LaterPiece(props) {
    return (
      <Aside>
        <Piece {...props} />
      </Aside>
    );
  };
}

class Aside extends Component<{ children: ReactNode }, { isBroken: boolean }> {
  state = { isBroken: false };
  static getDerivedStateFromError = () => ({ isBroken: true });
  componentDidCatch = SendError;
  render = () => (this.state.isBroken ? null : this.props.children);
}
