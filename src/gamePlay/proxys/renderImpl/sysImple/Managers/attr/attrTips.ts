/*
 * Tells base attributes from others and sums combat power for the tips. Only the sum is rounded,
 * and an empty list gives "0".
 */
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';

export const isBase = ({ type }: AttrPair): boolean => AttrType.BASE_ATTRS.includes(type);

/** The combat power of all of them. */
export const powerOf = (attrs: readonly AttrPair[]): string =>
  `${Math.round(attrs.reduce((sum, { type, value }) => sum + AttrType.toCP(type, value), 0))}`;
