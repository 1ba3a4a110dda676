import type { Answer } from '#game';
import type { Player } from '../sample';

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

/** A player's deed that all hear of: a row of "mydb_gonggao_tbl", and the number or the things that it tells. */
type Celebrate = (who: Player, deed: number, count?: number, items?: Answer<'2.28'>['BoardItems']) => void;

interface Herald {
  celebrate: Celebrate;
  /** Something has begun that concerns all: a row of "mydb_gonggao_tbl". All hear of it once a day. */
  announce(news: number): void;
}

/** How features let all know of deeds and events; the chat puts itself in here. */
export const heraldOf = (player: Player): Herald =>
  player.shared('herald', () => ({ celebrate: () => {}, announce: () => {} }));

/** Those of all servers. */
export const heraldsOf = ({ everywhere }: Player): ReadonlySet<Herald> => new Set(everywhere.players.map(heraldOf));

/** Channels of all servers: one to talk, and the barrages of two tournaments. */
const BETWEEN_SERVERS: readonly number[] = [19, 20, 24];

/** Those who hear a channel that is open to all. */
export const companyOf = (player: Player, channel: number): Player['everywhere'] =>
  BETWEEN_SERVERS.includes(channel) ? player.everywhere : player;

/** The latest lines of each channel that is open to as many as this one; the chat keeps them. */
export const linesOf = (player: Player, channel: number): Map<number, readonly Answer<'2.9'>[]> =>
  companyOf(player, channel).shared('lines', () => new Map<number, readonly Answer<'2.9'>[]>());
