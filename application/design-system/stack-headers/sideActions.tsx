import type { ComponentType } from 'react';

let Connected: ComponentType | undefined;

/** Hands down what stands on the right of the signed-in headers: it opens features, which this room does not know. */
export function connectSideActions(component: ComponentType): void {
  Connected = component;
}

export const SideActions = () => (Connected ? <Connected /> : null);
