import type { Player } from '#sample';
import { Cup, contestField, giveLooks, postOf, weekdayOf } from '#sample';
import { robotOfCamp } from '../campTeams';
import { ACT, BEGIN_HOUR, CAMPS, Stage, TEAM, WEEKDAYS } from '../supremeRules';

/** Rounds of the trial, and of the knockout of the last eight. */
export const STAGES = [5, 3];
/** Seconds of a round: nobody prepares, all guess, and then they fight. */
export const PERIODS = [0, 180, 180] as const;
/** Seconds in which a fight plays; then its result shows. */
export const PLAYS = 90;
export const HOUR = 3600;
/** Seconds of a whole contest. */
const LENGTH = (STAGES[0] + STAGES[1]) * (PERIODS[1] + PERIODS[2]);
const MOST = 32;
/** The title of the first camp's supreme. */
const FIRST_TITLE = 9;
/** Kinds of "32.25". */
const Prize = { GUESS: 0, RANK: 1 } as const;

/** The last contest that has begun by a second: its day, and when it began. */
export function begunBy({ beginOf, today }: Player, second: number) {
  for (let back = 0; ; back++) {
    const begin = beginOf(today - back) + BEGIN_HOUR * HOUR;
    if (WEEKDAYS.includes(weekdayOf(today - back)) && begin <= second) return { number: today - back, begin };
  }
}

/** The contests of the five camps, and who has signed up for them. */
export class CampCups {
  private readonly _courses = this._player.table('mydb_zhenyingsaicheng_tbl');
  private readonly _prizes = this._player.table('mydb_zhenyingjiangli_tbl');
  /** Who has signed up for which camp, by the day of the contest. */
  readonly signups = this._player.everywhere.shared('camp signups', () => new Map<number, Map<Player, number>>());
  readonly all = CAMPS.map((camp, at) => {
    const cup: Cup = Cup.of(this._player, `camp ${camp}`, {
      isBetweenServers: true,
      stages: STAGES,
      periods: PERIODS,
      plays: PLAYS,
      latest: () => this._nextOf(() => cup.number),
      entrants: () => {
        const own = [...(this.signups.get(cup.number) ?? [])]
          .filter(([, theirs]) => theirs === camp)
          .map(([who]) => who);
        const robots = this._player.everywhere.robots
          .filter((_, i) => i % CAMPS.length === at)
          .map((robot) => robotOfCamp(this._player, robot, camp));
        // Whoever has signed up fights, in each round: robots only fill the places that are left, or make an odd number even.
        return [...own, ...robots.slice(0, Math.max(own.length % 2, MOST - own.length))].sort(
          (a, b) => b.power - a.power,
        );
      },
      fight: (by, against) =>
        this._player.battle({ insid: contestField(ACT), by, against, team: TEAM, theirTeam: TEAM, isPublic: true }),
      guessed: (who, { round }) => {
        const stage = this.stageOf(cup, round);
        const items = this._courses.find((row) => row['比赛阶段|d'] === stage)?.['竞猜奖励|s'] ?? '';
        who.gain(items);
        who.send('32.25', { type: Prize.GUESS, player: [{ onlyid: who.id }], stage, camp });
      },
      ended: (who, place) => {
        const prize = this._prizeOf(place);
        const text = `本届阵营至尊散场，你在同族里排第${place}名。${prize ? `${prize['奖励描述|s']}。` : ''}`;
        postOf(this._player).send(who, { title: '阵营至尊奖励', text, items: prize?.['奖励内容|s'] });
        giveLooks(who, place, { [`title${FIRST_TITLE + camp}`]: 1 });
        who.send('32.25', { type: Prize.RANK, player: [{ onlyid: who.id, rank: place }], stage: Stage.FINAL, camp });
      },
    });
    return cup;
  });

  constructor(private readonly _player: Player) {}

  get latest() {
    return begunBy(this._player, this._player.now);
  }

  get runs(): boolean {
    return this._player.now < this.latest.begin + LENGTH;
  }

  stageOf(cup: Cup, round: number): number {
    const [stage, at] = cup.stageOf(round);
    return stage ? Stage.TOP_8 + at : Stage.TRIAL;
  }

  roundOf(cup: Cup, round: number): number {
    return cup.stageOf(round)[0] ? 1 : round + 1;
  }

  /** Contests that began while nobody was here still take place, one after the other. */
  private _nextOf(number: () => number) {
    const last = this.latest;
    const missed = [...this.signups.keys()].filter((day) => day > number() && day < last.number);
    return missed.length ? begunBy(this._player, this._player.beginOf(Math.min(...missed) + 1) - 1) : last;
  }

  private _prizeOf(place: number) {
    return this._prizes.find((row) => row['排名|d'] === (place > 8 ? 5 : place > 4 ? 4 : place > 2 ? 3 : place));
  }
}
