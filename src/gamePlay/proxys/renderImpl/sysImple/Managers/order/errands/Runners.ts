/*
 * Takes an errand from waiting to under way to paid out. `send` checks the heroes, charges energy
 * and sets the end; `hurry` brings that end forward for jade; `finish` removes what has ended and
 * grants its rewards. The state lives in the errand objects shared with the board, which are
 * changed in place.
 */
import type { stBaseItemInfo } from '#netData';
import type { Player } from '#sample';
import { JADE, Surplus } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import type { Errand, Errands } from './Errands';

const ENERGY = 17;
const COST_BASE = 342; // 跑商订单剩余多少分钟内只收一份加急价
const COST_SPACE = 343; // 跑商订单每多剩多少分钟，加急多收一份
const COST_YB = 344; // 跑商订单加急一份的鸣玉
export const Sending = { DONE: 0, GONE: 1, UNFIT: 2, NO_ENERGY: 3 } as const;

/** Heroes run errands, and are paid for them. */
export class Runners {
  private readonly _surplus = new Surplus();

  constructor(
    private readonly _player: Player,
    private readonly _errands: Errands,
  ) {}

  send(id: number, heroes: readonly number[]): number {
    const player = this._player;
    const errand = this._errands.waiting(id);
    if (!errand) return Sending.GONE;
    if (!this._isFit(errand, heroes)) return Sending.UNFIT;
    // Payment is the last check, so an unfit team costs no energy.
    if (!player.pay(`${ENERGY}_${errand.row['所需精力值|d']}`)) return Sending.NO_ENERGY;
    // The privilege counts in ten-thousandths: at 2500, an errand of 3600 seconds takes 2700.
    const time = errand.row['所需时间|d'] * (1 - player.privilege(eTeQuanType.ETQT_TW_Q_R) / 10_000);
    // Filling in the heroes is what makes the errand count as under way, and them as busy.
    Object.assign(errand, { end: player.now + Math.ceil(time), heroes });
    return Sending.DONE;
  }

  /** What those errands bring that are done; null when none is. */
  finish(ids: readonly number[]): stBaseItemInfo[] | null {
    const player = this._player;
    // Ids that are unknown or still running are passed over, so a mixed list pays out just what
    // has ended.
    const done = this._errands.underWay.filter(({ end, row }) => ids.includes(row['订单id|d']) && end <= player.now);
    if (!done.length) return null;
    this._errands.remove(done);
    const more = player.privilege(eTeQuanType.ETQT_TW_D_F);
    const items = player.gain(done.map(({ row }) => this._surplus.raise(row['奖励|s'], more)).join('|'));
    player.did('order', done.length);
    return items;
  }

  /** For jade an errand is done at once. */
  hurry(id: number): number {
    const player = this._player;
    const errand = this._errands.underWay.find(({ end, row }) => row['订单id|d'] === id && end > player.now);
    if (!errand) return Sending.GONE;
    const [base, space, price] = [COST_BASE, COST_SPACE, COST_YB].map((setting) => player.setting(setting));
    // With a base and a space of 50 minutes, 50 left make one part, and 51 make 1 + ceil(1 / 50) =
    // 2.
    const parts = 1 + Math.ceil(Math.max(0, (errand.end - player.now) / 60 - base) / space);
    if (!player.pay(`${JADE}_${price * parts}`)) return Sending.NO_ENERGY;
    // An end equal to now passes the test in `finish` and fails the one above, so it can't be paid
    // for twice.
    errand.end = player.now;
    return Sending.DONE;
  }

  private _isFit({ row }: Errand, ids: readonly number[]): boolean {
    const player = this._player;
    // With the stars that links lend them.
    const heroes = ids.map((id) => {
      // An id that the player doesn't own gives undefined here, and that fails the check of the
      // stars below.
      const hero = player.heroes.get(id);
      return hero && player.row('mydb_cardobj_tbl', player.lifted(hero).cardid);
    });
    const jobs = row['伙伴类型要求|s'].split('|').filter(Boolean).map(Number);
    const busy = new Set(this._errands.underWay.flatMap((errand) => errand.heroes));
    return (
      ids.length > 0 &&
      ids.length <= row['最大派遣数量|d'] &&
      !ids.some((id) => busy.has(id)) &&
      heroes.every((hero) => hero && hero['星级|d'] >= row['英雄星级要求|d']) &&
      jobs.every((job) => heroes.some((hero) => hero?.['职业|d'] === job))
    );
  }
}
