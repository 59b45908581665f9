import { Component, type ReactNode } from 'react';

import { SendError } from '@/core/reporting';

/** Around what a screen can do without: when it breaks, the rest stands without it. */
export class Aside extends Component<{ children: ReactNode }, { isBroken: boolean }> {
  state = { isBroken: false };
  static getDerivedStateFromError = () => ({ isBroken: true });
  componentDidCatch = SendError;
  render = () => (this.state.isBroken ? null : this.props.children);
}
