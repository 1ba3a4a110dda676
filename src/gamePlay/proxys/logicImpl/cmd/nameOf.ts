import type { Int64 } from '#netData';
import { readText } from '#src/game/orv/netconnection/codec/readText';
import { nameWithZone } from '#src/game/orv/render/sysTools/utils/names';

/** Battles carry names as bytes; players see them with the mark of their server. */
export const nameOf = (bytes: Uint8Array | null, playerId: Int64): string =>
  bytes ? nameWithZone(readText(bytes, 0, bytes.length), playerId) : '';
