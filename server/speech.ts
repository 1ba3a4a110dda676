import type { Player } from './sample';

/** What a line leads to. */
interface About {
  readonly chatspecialtype: number;
  readonly i64parm1: number;
  readonly i32parm1?: number;
}

/** Says a line that leads somewhere, in a channel of the chat. False when the player may not speak there, and has heard why. */
type Say = (channel: number, text: string, about: About) => boolean;

/** How features let a player say something; the chat puts itself in here. */
export const speechOf = (player: Player): Map<Player, Say> => player.shared('speech', () => new Map<Player, Say>());
