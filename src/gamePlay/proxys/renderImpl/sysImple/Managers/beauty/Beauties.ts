/*
 * Keeps the latest server record of each beauty by id and works out friendship, experience and
 * levels from it at each call, so no derived value can fall behind.
 */
import type { pbBeautyInfo } from '#netData';
import { Growth, levelOf } from './beautyRules';
import { BeautyTpl } from './tpl/BeautyTpl';
import { BeautyYcTpl } from './tpl/BeautyYcTpl';

/** What the server has told of the beauties. */
export class Beauties {
  private readonly _infos = new Map<number, Readonly<pbBeautyInfo>>();

  sync(infos: readonly pbBeautyInfo[]): void {
    // A new record replaces the old one whole; beauties that the message leaves out keep theirs.
    for (const info of infos) this._infos.set(info.id, info);
  }

  of(id: number): Readonly<pbBeautyInfo> | undefined {
    return this._infos.get(id);
  }

  /** All her tasks are claimed. */
  isFriend(id: number): boolean {
    const info = this.of(id);
    // Each task owns one bit: three tasks need 2 ** 3 - 1 = 7, while 5 still lacks the second.
    return !!info && info.task === 2 ** info.vals.length - 1;
  }

  get friends(): readonly BeautyTpl[] {
    return BeautyTpl.all().filter(({ id }) => this.isFriend(id));
  }

  expOf(id: number, type: number): number {
    return Number(this.of(id)?.datas[type]?.itemcount ?? 0);
  }

  /** Where she stands on one of her tracks. */
  stepOf(id: number, type: number): BeautyYcTpl {
    const steps = BeautyYcTpl.ofType(type);
    const lev = levelOf(steps, this.expOf(id, type));
    // Relies on levelOf giving a level that is present in these steps.
    return steps.find((step) => step.lev === lev)!;
  }

  favourOf(id: number): number {
    return this.stepOf(id, Growth.FAVOUR).lev;
  }
}
