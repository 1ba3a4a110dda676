import type { Answer } from '#game';
import { ChatType } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/chat/ChatType';
import type { Player } from '../Player';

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

/** The same for what was paid for, or what the rules of a channel don't hold back. */
export const proclaimOf = (player: Player): Map<Player, Say> => player.shared('proclaim', () => new Map<Player, Say>());

/** Channels of all servers: one to talk, and the barrages of two tournaments. */
const BETWEEN_SERVERS: readonly number[] = [ChatType.CS, ChatType.CS_CHAPION_BULLET, ChatType.TRUGA_BULLET];

/** Those who hear a channel that is open to all. */
export const companyOf = (player: Player, channel: number): Player['everywhere'] =>
  BETWEEN_SERVERS.includes(channel) ? player.everywhere : player;

/** The latest lines of each channel that is open to as many as this one; the chat keeps them. */
export const linesOf = (player: Player, channel: number): Map<number, readonly Answer<'2.9'>[]> =>
  companyOf(player, channel).shared('lines', () => new Map<number, readonly Answer<'2.9'>[]>());
