import type { SourceProps } from './Source';

export const Source = ({ children }: SourceProps) => children;
