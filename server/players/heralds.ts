import type { Answer } from '#game';
import type { Player } from '../Player';

/** What all hear of, by its row of "mydb_gonggao_tbl". */
export const News = {
  HERO_CAME: 1,
  HERO_ROSE: 2,
  TREASURE_FOUND: 3,
  FIRST_IN_ARENA: 4,
  FIRST_ON_FLOOR: 5,
  GUEST_HONOURED: 6,
  GEM_INLAID: 7,
  CHAMPION: 8,
  /** Of all servers. */
  CROSS_CHAMPION: 9,
  CHAMPIONSHIP_BEGINS: 10,
  GUILD_BATTLE_BEGINS: 11,
  MARKET_OPENS: 12,
  CROSS_BOSS_RISES: 13,
} as const;

interface Herald {
  /** A player's deed, and the number or the things that its text tells. */
  celebrate(who: Player, news: number, count?: number, items?: Answer<'2.28'>['BoardItems']): void;
  /** Something has begun that concerns all, who hear of it once a day. */
  announce(news: number): void;
}

/** How features let all know of deeds and events; the chat puts itself in here. */
export const heraldOf = (player: Player): Herald =>
  player.shared('herald', () => ({ celebrate: () => {}, announce: () => {} }));

/** Those of all servers. */
export const heraldsOf = ({ everywhere }: Player): ReadonlySet<Herald> => new Set(everywhere.players.map(heraldOf));
