import { neighboursOf } from '#game';

export const neighbours = neighboursOf<{
  readonly guideManager?: { readonly running: boolean };
}>();
