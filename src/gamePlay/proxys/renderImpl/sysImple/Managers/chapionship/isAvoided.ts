import type { Int64 } from '#netData';
import { neighboursOf } from '../../neighboursOf';

const neighbours = neighboursOf<{ readonly chatManager?: { isBlocked(playerId: Int64): boolean } }>();

/** Whether the player doesn't want to read anything of somebody, wherever it would roll by. */
export const isAvoided = (playerId: Int64): boolean => neighbours.chatManager?.isBlocked(playerId) ?? false;
