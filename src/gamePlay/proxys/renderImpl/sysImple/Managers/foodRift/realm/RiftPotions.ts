import type { Asked } from '#game';
import type { Player } from '#sample';
import { asList, JADE } from '#sample';
import { EXPEL_POTION, expelRules, HEAL_POTION, healRules } from '../crawlRules';
import type { Potions, RiftRun } from './RiftRun';
import { Ret } from './RiftRun';

/** Potions of the realm, and those that players bring along. */
export class RiftPotions {
  constructor(
    private readonly _player: Player,
    private readonly _run: RiftRun,
  ) {}

  /** Wakes a hero who was hurt. */
  heal(cardOnlyId: Asked<'9.27'>['cardOnlyId']) {
    const run = this._run;
    const potions = run.round.heal;
    if (!run.line.heroes.includes(cardOnlyId) || run.line.lifeOf(cardOnlyId) <= 0) return run.answer(Ret.FALLEN);
    if (run.round.isFighting) return run.answer(Ret.BUSY);
    if (run.line.lifeOf(cardOnlyId) >= 1) return run.answer(Ret.UNHURT);
    if (potions.used >= this._player.setting(healRules.most)) return run.answer(Ret.ENOUGH);
    if (!this._use(HEAL_POTION)) return run.answer(Ret.NO_POTION);
    potions.used++;
    run.line.lives = new Map([...run.line.lives, [cardOnlyId, 1]]);
    run.line.tell();
    run.tell();
  }

  /** Drives a foe away without a fight; not the one who guards the floor. */
  expel(monsterId: number) {
    const run = this._run;
    const potions = run.round.expel;
    const foe = run.round.foes.slice(0, -1).find(({ id }) => id === monsterId);
    if (!foe || foe.life <= 0) return run.answer(Ret.AWAKE);
    if (run.round.isFighting) return run.answer(Ret.BUSY);
    if (potions.used >= this._player.setting(expelRules.most)) return run.answer(Ret.ENOUGH);
    if (!this._use(EXPEL_POTION)) return run.answer(Ret.NO_POTION);
    potions.used++;
    run.fall(foe);
    run.tell();
  }

  buyExpel() {
    const run = this._run;
    const potions = run.round.expel;
    // More than can still be used would be thrown away at the end.
    const uses = this._player.setting(expelRules.most) - potions.used;
    if (uses <= 0) return run.answer(Ret.ENOUGH);
    if (this._stockOf(EXPEL_POTION) >= uses) return run.answer(Ret.PLENTY);
    if (!this._player.pay(`${JADE}_${this._player.setting(expelRules.price)}`)) return run.answer(Ret.TOO_DEAR);
    potions.bonus++;
    run.tell();
  }

  /** Potions stay in the realm, all else goes into the bag. */
  give(items: string): void {
    const all = asList(items);
    for (const { itemcount, itemid } of all) {
      const potions = this._potionsOf(itemid);
      if (potions) potions.bonus += Number(itemcount);
    }
    const rest = all.filter(({ itemid }) => !this._potionsOf(itemid));
    if (rest.length) this._player.gain(rest.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`).join('|'));
  }

  pay(cost: string): boolean {
    const [price] = asList(cost);
    const potions = price && this._potionsOf(price.itemid);
    if (!potions) return !cost || this._player.pay(cost);
    if (!this._use(price.itemid, Number(price.itemcount))) return false;
    potions.bonus -= Number(price.itemcount);
    return true;
  }

  /** Uses those of the realm first. */
  private _use(item: number, count = 1): boolean {
    const potions = this._potionsOf(item)!;
    const here = Math.max(0, this._stockOf(item) - this._player.count(item));
    const fromBag = Math.max(0, count - here);
    if (fromBag && !this._player.pay(`${item}_${fromBag}`)) return false;
    potions.bonus += fromBag;
    return true;
  }

  /** Those of the realm, and those that lie in the bag. */
  private _stockOf(item: number): number {
    return (
      this._restOf(this._potionsOf(item)!, item === HEAL_POTION ? healRules : expelRules) + this._player.count(item)
    );
  }

  private _restOf({ bonus, used }: Potions, rules: { readonly given: number }): number {
    return this._player.setting(rules.given) + bonus - used;
  }

  private _potionsOf(item: number): Potions | undefined {
    return item === HEAL_POTION ? this._run.round.heal : item === EXPEL_POTION ? this._run.round.expel : undefined;
  }
}
