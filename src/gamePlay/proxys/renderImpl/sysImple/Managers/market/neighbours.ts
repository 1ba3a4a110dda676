import type { ManagerBase } from '#game';
import { neighboursOf } from '#game';

export const neighbours = neighboursOf<{
  /** The market of all servers, as soon as there is one. */
  readonly markCrossManager?: ManagerBase;
  readonly guideManager?: { readonly running: boolean };
}>();
