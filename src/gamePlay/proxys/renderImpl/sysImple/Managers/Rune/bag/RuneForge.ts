/*
 * Answers requests to forge, grow and reroll runes, with `RuneBag` holding the runes and its
 * `smith` doing the rolls. `forge` turns several runes into one or into a consolation, and returns
 * its result to the caller. `grow` and `reroll` find the rune, let a step compute the new one,
 * store it with `change` and send the reply themselves. In both a number instead of a rune means a
 * refusal, and then nothing in the bag is touched here.
 */
import type { Int64, pbAmuletInfo, pbQueryReburnAmulet } from '#netData';
import type { Player } from '#sample';
import { Peak } from '#sample';
import { eGongFaEffect } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eGongFaEffect';
import { RuneOper } from '../RuneOper';
import { Refusal } from '../RuneSmith';
import type { Named, RuneBag } from './RuneBag';
import { WISHES } from './RuneBag';

/**
 * What `grow` answers on success, where `forge` and `reroll` use 0.
 */
const DONE = 5;
/** Forging used the runes up for nothing. */
const FAILED = 6;
/**
 * Chances are in ten-thousandths, so 7500 is 75%.
 */
const WHOLE = 10_000;
const PERCENT = 100;

/** Makes new runes of others, and lets them grow. */
export class RuneForge {
  /** Of all runes together: one that eats another takes its levels over. */
  private readonly _levels = new Peak(() =>
    [
      ...this._bag.lying.values(),
      ...[...this._player.heroes.values()].flatMap((hero) => this._bag.wornBy(hero)),
    ].reduce((sum, { lev }) => sum + lev, 0),
  );

  constructor(
    private readonly _player: Player,
    private readonly _bag: RuneBag,
  ) {}

  forge(ids: readonly Int64[]): [code: number, items?: string] {
    const player = this._player;
    const bag = this._bag;
    const runes = bag.chosen(ids);
    if (!runes.length) return [Refusal.NOT_FOUND];
    // The first rune sets the quality that all the others must share. Quality and number together
    // pick the recipe, so a number without a recipe is refused.
    const quality = bag.smith.rowOf(runes[0])['符文品质|d'];
    const recipe = player.rowWith('mydb_fuwenhecheng_tbl', { '材料品质|d': quality, '材料数量|d': runes.length });
    const fits = runes
      .map(bag.smith.rowOf, bag.smith)
      .every((row) => row['符文品质|d'] === quality && !row['是否经验仙玉|d']);
    if (!recipe || !fits || player.level < recipe['需要等级|d']) return [Refusal.CLOSED];
    // Paying comes after the other checks, so that a request refused by them costs nothing.
    if (!player.pay(recipe['消耗资源|s'])) return [Refusal.TOO_FEW];
    bag.take(runes);
    player.did('craft');
    // Techniques count in whole percent.
    const more = Math.floor(player.technique(eGongFaEffect.GFE_XIANYU_COMBINEUP) / PERCENT) * PERCENT;
    // A technique of 250 counts as 200, which lifts a chance of 5000 to 5200, or 52%.
    const isMade = Math.random() * WHOLE < recipe['成功率|d'] + more;
    const items = isMade ? `${recipe['成功获得符文|d']}_1` : recipe['失败获得道具|s'];
    // Wishes come with success and failure alike: three runes of quality 4 give 12.
    player.gain(`${items}|${WISHES}_${runes.length * quality}`);
    return [isMade ? 0 : FAILED, items];
  }

  /** Answers with the rune as it is now, or with why not. */
  grow(
    reply: '3.145' | '3.147' | '3.149' | '3.151',
    asked: Named & { readonly resAmuletonlyid?: readonly Int64[] },
    step: (rune: pbAmuletInfo, food: readonly pbAmuletInfo[]) => pbAmuletInfo | number,
  ): void {
    const bag = this._bag;
    const rune = bag.find(asked);
    const food = bag.chosen(asked.resAmuletonlyid ?? []);
    // A rune can't be its own food, or `take` would remove it and `change` put it back.
    const grown = !rune || food.includes(rune) ? Refusal.NOT_FOUND : step(rune, food);
    if (typeof grown === 'number') {
      this._player.send(reply, { nRetVal: grown });
      return;
    }
    // Called before anything changes, with its result unused, so that the second call below
    // measures from the levels as they stood before this step. The food must be gone by then, as
    // its levels would otherwise count too.
    this._levels.rise();
    bag.take(food);
    bag.change(grown, asked);
    this._player.send(reply, { nRetVal: DONE, newInfo: grown });
    // These two replies are worth one point each time. The others are worth the levels gained, and
    // nothing is counted when there are none.
    const isNext = reply === '3.145' || reply === '3.149';
    const points = isNext ? 1 : this._levels.rise();
    if (points) this._player.did('runeUp', points);
  }

  reroll(asked: pbQueryReburnAmulet): void {
    const bag = this._bag;
    const { optype } = asked;
    const rune = bag.find(asked);
    const rolled = rune ? bag.smith.reroll(rune, asked) : Refusal.NOT_FOUND;
    if (typeof rolled === 'number') {
      this._player.send('3.88', { thecode: rolled, optype });
      return;
    }
    bag.change(rolled, asked);
    const tier = bag.smith.rowOf(rolled)['符文等阶|d'];
    // Only these two kinds of roll report the reroll count of the rune's tier. For others `counts`
    // is false, and spreading it adds no fields.
    const counts = optype === RuneOper.ROLL || optype === RuneOper.ROLL_SKILLS;
    this._player.send('3.88', {
      thecode: 0,
      target: rolled,
      optype,
      ...(counts && { refreshtype: tier, refreshtime: bag.smith.rolls.get(tier) ?? 0 }),
    });
  }
}
