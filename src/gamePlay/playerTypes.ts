import type { Data, PlayerNotices } from '#game';

/** What the player's data adds to the types of the layer below. */
declare module '#game' {
  interface LocalNotices extends PlayerNotices {}
  interface PlayerData extends Data {}
}
