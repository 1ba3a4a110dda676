import type { Player } from './sample';

/** Says a line that leads somewhere, in a channel of the chat. False when the player may not speak there. */
type Say = (channel: number, text: string, about: { chatspecialtype: number; i64parm1: number }) => boolean;

/** How features let a player say something; the chat puts itself in here. */
export const speechOf = (player: Player): Map<Player, Say> => player.shared('speech', () => new Map<Player, Say>());
