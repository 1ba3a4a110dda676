import { neighboursOf } from '#game';

/** The cross-server map war, as soon as there is one: nothing opens above its battlefield. */
export const neighbours = neighboursOf<{ readonly threeRealmsMap?: { readonly isOpen: boolean } }>();
