import type { stLuckyFishPlayer } from '#netData';
import type { Player } from '#sample';
import { lookOf, postOf, takeOne, zoneOf } from '#sample';
import { DRAW_AT, winnersFor } from './koiRules';

const DAY = 86_400;
/** Purchases of robots by the hour. */
const HOURLY = 16;

interface Round {
  readonly buyers: Player[];
  winners: readonly stLuckyFishPlayer[] | null;
}

/** The pond, one for all players: who fed the fish, and whom they came to. */
export class KoiPond {
  private readonly _rounds = new Map<number, Round>();

  static of(player: Player, begin: number): KoiPond {
    return player.shared(`koi of ${begin}`, () => new KoiPond(begin));
  }

  private constructor(private readonly _begin: number) {}

  /** Counted from 0. Each ends with its draw: whoever comes later feeds the fish for the next day. */
  roundAt(now: number): number {
    return Math.floor((now - this._startOf(0)) / DAY);
  }

  feed(player: Player): void {
    this._round(this.roundAt(player.now)).buyers.push(player);
  }

  /** Purchases of all, and those of this player. */
  countsFor(player: Player): { readonly allNum: number; readonly getNum: number } {
    const round = this.roundAt(player.now);
    const { buyers } = this._round(round);
    return {
      allNum: this._robotsIn(round, player.now) + buyers.length,
      getNum: buyers.filter((buyer) => buyer === player).length,
    };
  }

  /** Winners of each day that was drawn. Draws what is due. */
  logFor(player: Player, prizes: readonly string[]): { readonly info: readonly stLuckyFishPlayer[] }[] {
    return prizes.slice(0, this.roundAt(player.now)).map((prize, i) => {
      const round = this._round(i);
      round.winners ??= this._draw(player, i, prize);
      return { info: round.winners };
    });
  }

  private _draw(player: Player, round: number, prize: string): readonly stLuckyFishPlayer[] {
    const { buyers } = this._round(round);
    const { robots } = player;
    const bought = robots.length && this._robotsIn(round, this._startOf(round + 1) - 1);
    const winners = new Map<string, stLuckyFishPlayer>();
    const purchases = Array.from({ length: bought + buyers.length }, (_, i) => i);
    const most = winnersFor(purchases.length);
    while (winners.size < most && purchases.length) {
      const pick = takeOne(purchases);
      const human = buyers[pick];
      const person = human ?? robots[pick % robots.length];
      const { name } = person;
      if (human && !winners.has(name))
        postOf(human).send(human, {
          title: '锦鲤跃门',
          text: `第${round + 1}天夜里，锦鲤跃到了你的门前，衔来这份彩头。`,
          items: prize,
        });
      winners.set(name, {
        headid: lookOf(player, person),
        headframeid: human?.frame ?? 1,
        zoneid: zoneOf(person),
        name,
      });
    }
    return [...winners.values()];
  }

  /** The draw of the day before. */
  private _startOf(round: number): number {
    return this._begin + DAY * (round - 1) + DRAW_AT;
  }

  private _robotsIn(round: number, now: number): number {
    return HOURLY * (Math.floor((now - this._startOf(round)) / 3600) + 1);
  }

  private _round(round: number): Round {
    const known = this._rounds.get(round) ?? { buyers: [], winners: null };
    this._rounds.set(round, known);
    return known;
  }
}
