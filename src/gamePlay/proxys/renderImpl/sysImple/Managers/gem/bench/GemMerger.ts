import type { pbGemCompose } from '#netData';
import type { Player } from '#sample';
import { Coin, numbers } from '#sample';
import { cascade } from '../gemPlan';
import { Refusal } from './GemBench';
import type { Gem, GemSockets } from './GemSockets';
import { pointsOf } from './GemSockets';

/** Merges all gems of some groups at once. */
export class GemMerger {
  constructor(
    private readonly _player: Player,
    private readonly _sockets: GemSockets,
  ) {}

  /** Combines all gems of the groups, and gives what the player has chosen of each level. */
  compose({ infos }: pbGemCompose): string | number {
    // The last wish for a group counts.
    const plans = [...new Map(infos.map((info) => [info.gsType, info])).values()].map((info) => this._planOf(info));
    if (!plans.length) return Refusal.NOT_FOUND;
    if (!plans.every(({ fits }) => fits)) return Refusal.TOO_FEW;
    if (!this._player.pay(`${Coin.GOLD}_${plans.reduce((sum, { gold }) => sum + gold, 0)}`)) return Refusal.TOO_DEAR;
    for (const { of, steps } of plans) for (const { lev, used } of steps) this._useUp(of(lev), used);
    const mergers = plans.flatMap(({ steps }) => steps).reduce((sum, { made }) => sum + made, 0);
    this._player.did('craft', mergers);
    // Those on the way up count as they do one by one.
    const points = plans
      .flatMap(({ of, steps }) => steps.map(({ lev, made }) => (made ? made * pointsOf(of(lev)[0]) : 0)))
      .reduce((sum, each) => sum + each, 0);
    this._player.did('gemScore', points);
    const made = plans.flatMap(({ chosen }) => chosen);
    return made.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`).join('|');
  }

  /** So many of these gems, the first ones first. */
  private _useUp(kinds: readonly Gem[], count: number): void {
    let rest = count;
    for (const gem of kinds) {
      const used = Math.min(rest, this._player.count(gem['宝石ID|d']));
      if (used) this._player.pay(`${gem['宝石ID|d']}_${used}`, true);
      rest -= used;
    }
  }

  /** What becomes of all gems of a group, and whether the player has chosen as many as come out. */
  private _planOf({ gsType, tarInfo }: pbGemCompose['infos'][number]) {
    const own = this._sockets.gems.filter((gem) => gsType && gem['一键合成前端|d'] === gsType);
    const of = (lev: number) => own.filter((gem) => gem['宝石等级|d'] === lev);
    const steps = cascade((lev) => of(lev).reduce((sum, gem) => sum + this._player.count(gem['宝石ID|d']), 0));
    const priceAt = (lev: number): number => numbers(of(lev)[0]?.['升级消耗资源|s'])[0]?.[1] ?? 0;
    const chosen = tarInfo.filter(({ itemcount }) => Number(itemcount) > 0);
    const countAt = (lev: number): number =>
      of(lev).reduce((sum, gem) => {
        const picks = chosen.filter(({ itemid }) => itemid === gem['宝石ID|d']);
        return sum + picks.reduce((count, { itemcount }) => count + Number(itemcount), 0);
      }, 0);
    const fits =
      steps.some(({ made }) => made > 0) &&
      steps.every(({ lev, obtained }) => countAt(lev) === obtained) &&
      chosen.every(({ itemid }) => own.some((gem) => gem['宝石ID|d'] === itemid));
    const gold = steps.reduce((sum, { lev, made }) => sum + made * priceAt(lev - 1), 0);
    return { chosen, fits, gold, of, steps };
  }
}
