import { fromBytes } from '#src/game/orv/render/sysTools/utils/bytes';
/** Names travel as bytes. */
export const nameOf = (bytes: Uint8Array | string): string => (typeof bytes === 'string' ? bytes : fromBytes(bytes));
