import type { ManagerBase } from '#game';
import { neighboursOf } from '#game';

/** The market of all servers, as soon as there is one. */
export const neighbours = neighboursOf<{ readonly markCrossManager?: ManagerBase }>();
