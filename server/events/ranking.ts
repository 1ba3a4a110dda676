import { Score } from '../contests/Score';
import type { Person, Player } from '../Player';
import { lookOf } from '../players/look';
import { postOf } from '../players/Post';

type Worth = (robot: Person) => number;
/** What a player has, as it was when somebody last looked. */
interface Place {
  readonly value: () => number;
  readonly score: Score;
}
interface Ranking {
  readonly players: Map<Player, Place>;
  worthOf?: Worth;
}
/** What anybody is ranked by, by the type of the ranking. */
type Rankings = Map<number, Ranking>;
interface RankingRules {
  /** Players of all servers have their places in it. */
  readonly isBetweenServers?: boolean;
  /** What robots have, where they show that elsewhere, too. */
  readonly worthOf?: Worth;
}
/** How many times the least value the first robot has. */
const BEST = 12;
/** So many stand on a podium. */
const PODIUM = 3;

const rankingsOf = (company: Player['everywhere']): Rankings => company.shared('rankings', () => new Map());

/** Ranks the player by a value, which counts from now on. */
export function rankBy(
  player: Player,
  type: number,
  value: () => number,
  { isBetweenServers, worthOf }: RankingRules = {},
): void {
  const rankings = rankingsOf(isBetweenServers ? player.everywhere : player);
  const ranking: Ranking = rankings.get(type) ?? { players: new Map() };
  ranking.players.set(player, { value, score: new Score(player) });
  ranking.worthOf = worthOf;
  rankings.set(type, ranking);
}

/** Something has happened to the player: of equals whoever came first to what they have stands ahead. */
export function noteRanks(player: Player): void {
  for (const company of [player, player.everywhere])
    for (const { players } of rankingsOf(company).values()) look(players.get(player));
}

const look = (place: Place | undefined): void => {
  if (place) place.score.points = place.value();
};

/** Those whom a ranking compares. */
const companyOf = (player: Player, type: number): Player['everywhere'] =>
  rankingsOf(player.everywhere).has(type) ? player.everywhere : player;

interface Ranked {
  readonly guid: Player['id'];
  readonly szName: string;
  readonly dwValue: number;
  /** Their combat power. */
  readonly dwValue2: number;
  readonly headId: number;
  readonly dwLevel: number;
  readonly rank: number;
}

/** A ranking as it was when the first player began anew that day. */
interface Closed {
  readonly day: number;
  readonly places: ReturnType<typeof ranked>;
}

/** Each ranking has other winners, and those who stand on its podium look different. */
function inOrderOf(type: number, robots: readonly Person[], looks: ReadonlyMap<Person, number>): Person[] {
  const lot = ({ id }: Person): number => Math.imul(Math.imul(Number(id) + 1, 0x9e3779b1) ^ type, 0x85ebca6b) >>> 8;
  const rest = robots.toSorted((a, b) => lot(a) - lot(b));
  const podium: Person[] = [];
  while (podium.length < PODIUM && rest.length) {
    const isNew = (robot: Person): boolean => podium.every((other) => looks.get(other) !== looks.get(robot));
    podium.push(...rest.splice(Math.max(0, rest.findIndex(isNew)), 1));
  }
  return [...podium, ...rest];
}

/** The places of a ranking, or null for one that nobody has begun. */
export function ranked(player: Player, type: number): readonly Ranked[] | null {
  const company = companyOf(player, type);
  const ranking = rankingsOf(company).get(type);
  const rules = player.table('mydb_paihangbang_tbl').find((row) => row['排行榜类型|d'] === type);
  if (!ranking || !rules) return null;
  const { '上榜条件|d': least, '入榜人数|d': most } = rules;
  // All servers together send as many as one has: players keep their chances.
  const step = Math.max(1, Math.round(company.robots.length / player.robots.length));
  const rivals = company.robots.filter((_, i) => i % step === 0);
  const looks = new Map(rivals.map((robot) => [robot, lookOf(player, robot)]));
  const robots = inOrderOf(type, rivals, looks).map((robot, i, { length }) => ({
    guid: robot.id,
    szName: robot.name,
    dwLevel: robot.level,
    headId: looks.get(robot)!,
    dwValue: ranking.worthOf?.(robot) ?? Math.round(least * (1 + (BEST - 1) * (1 - i / length) ** 3)),
    dwValue2: robot.power,
  }));
  const present = [...ranking.players].filter(([who]) => company.players.includes(who));
  for (const [, place] of present) look(place);
  const players = present
    .sort(([, a], [, b]) => Score.compare(a.score, b.score))
    .map(
      ([{ frame: headFrameId, id: guid, level: dwLevel, look: headId, name: szName, power: dwValue2 }, { score }]) => ({
        guid,
        headFrameId,
        szName,
        dwLevel,
        headId,
        dwValue: score.points,
        dwValue2,
      }),
    );
  return [...players, ...robots]
    .filter(({ dwValue }) => dwValue >= least)
    .sort((a, b) => b.dwValue - a.dwValue)
    .slice(0, most)
    .map((row, i) => ({ ...row, rank: i + 1 }));
}

/** The player's place; -1 for none. */
export const placeOf = (player: Player, type: number): number =>
  ranked(player, type)?.find(({ guid }) => guid === player.id)?.rank ?? -1;

/** The place at the end of yesterday. Players begin anew one after another, and those behind them don't move up. */
function finalPlaceOf(player: Player, type: number): number {
  const closed = companyOf(player, type).shared('closedRankings', () => new Map<number, Closed>());
  const { today: day } = player;
  const known = closed.get(type);
  const last = known?.day === day ? known : { day, places: ranked(player, type) };
  closed.set(type, last);
  return last.places?.find(({ guid }) => guid === player.id)?.rank ?? -1;
}

/** An event is over: the player's place gets its prize, by mail. */
export function sendPrize(player: Player, type: number, event: string): void {
  const place = finalPlaceOf(player, type);
  const rows = player.table('mydb_paihangbangjiangli_tbl').filter((row) => row['榜类型|d'] === type);
  const items = place > 0 && rows.find((row) => row['排行榜排名|d'] >= place)?.['排行奖励|s'];
  if (items) postOf(player).send(player, { title: '排名奖励', text: `《${event}》结束，你名列第${place}名。`, items });
}
