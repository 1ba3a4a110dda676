import type { Drawing } from './drawings';

/** The file beside a picture that tells how its parts move. */
export const skeletonOf = (picture: string): string => picture.replace(/\.png$/, '.sk');

/** All that a drawing makes. */
export const filesOf = (file: string, [kind]: Drawing): string[] =>
  kind === 'figure' || kind === 'effect' ? [file, skeletonOf(file)] : [file];
