/*
 * Carries out what a player asks for beauties: claiming a task, giving presents, raising a skill
 * or bonus, filling a plan. Checks come first, then any payment, and the state changes last, so a
 * refusal leaves nothing half done. The state itself is held by BeautyCircle, where levels are not
 * stored but follow from the experience added here. None of these methods calls tell, so the new
 * state still has to be sent afterwards.
 */
import type { stBaseItemInfo } from '#netData';
import type { Guard, Player } from '#sample';
import { BeautyRet, Growth, PLAN_FAVOUR } from '../beautyRules';
import type { Beauty, BeautyCircle } from './BeautyCircle';

/** What a player does for beauties, and those who accompany line-ups. */
export class BeautyCare {
  constructor(
    private readonly _player: Player,
    private readonly _circle: BeautyCircle,
  ) {}

  /** What a player does gives the code of a refusal, or 0. */
  claim(beauty: Beauty, index: number): number {
    const task = beauty.tasks[index];
    if (!task || (beauty.claimed >> index) & 1 || this._player.done(task['目标类型|s']) < task['完成次数|d'])
      return BeautyRet.UNKNOWN;
    // One bit for each task: with 5 (tasks 0 and 2) claimed, index 1 makes it 7.
    beauty.claimed |= 1 << index;
    this._circle.give(task['奖励|s']);
    return 0;
  }

  present(beauty: Beauty, items: readonly stBaseItemInfo[]): number {
    const gifts = this._player.table('mydb_meirenliwu_tbl');
    const given = items.map(({ itemcount, itemid }) => ({
      count: Number(itemcount),
      gift: gifts.find((row) => row['道具id|d'] === itemid),
    }));
    if (!this._circle.isFriend(beauty) || !given.length || given.some(({ count, gift }) => !gift || count < 1))
      return BeautyRet.UNKNOWN;
    // A row that asks for no further experience is the top, and it is refused before any gift is
    // paid.
    if (!this._circle.stepOf(beauty, Growth.FAVOUR)?.['升级所需经验|d']) return BeautyRet.TOP;
    if (!this._player.pay(given.map(({ count, gift }) => `${gift!['道具id|d']}_${count}`).join('|')))
      return BeautyRet.LACKS;
    beauty.exp[Growth.FAVOUR] += given.reduce((sum, { count, gift }) => sum + count * gift!['增加好感经验|d'], 0);
    this._player.did('beautyGift');
    return 0;
  }

  grow(beauty: Beauty, type: number): number {
    const circle = this._circle;
    const step = type === Growth.SKILL || type === Growth.BONUS ? circle.stepOf(beauty, type) : undefined;
    if (!step || !circle.isFriend(beauty)) return BeautyRet.UNKNOWN;
    // The next row sets the favour needed, while price and experience come from the present one.
    const next = circle.growth[type].find(({ lev }) => lev === step['等级|d'] + 1)?.row;
    if (!next) return BeautyRet.TOP;
    if (circle.levOf(beauty, Growth.FAVOUR) < next['要求好感等级|d']) return BeautyRet.FAVOUR;
    if (!this._player.pay(step['单次升级消耗|s'])) return BeautyRet.LACKS;
    beauty.exp[type] += step['单次升级经验|d'];
    return 0;
  }

  setPlan(plan: number, place: number, id: number): number {
    const circle = this._circle;
    const beauty = circle.find(id);
    // An id of 0 passes and empties the place; any other id must belong to a beauty.
    if (!circle.plans[plan] || !(place in circle.plans[plan]) || (id && !beauty)) return BeautyRet.UNKNOWN;
    if (beauty && circle.levOf(beauty, Growth.FAVOUR) < this._player.setting(PLAN_FAVOUR)) return BeautyRet.FAVOUR;
    // Nobody stands in two places: the two change.
    const from = circle.plans[plan].indexOf(id);
    // With [5, 7, 0], putting 7 in place 0 moves 5 to place 1 and gives [7, 5, 0].
    if (id && from >= 0) circle.plans[plan][from] = circle.plans[plan][place];
    circle.plans[plan][place] = id;
    return 0;
  }

  /** Those of a plan, with what they do in battle. */
  accompanies(plan: number): (Guard | null)[] | undefined {
    const circle = this._circle;
    // A plan that does not exist gives undefined, an empty place null, so the others keep their
    // positions.
    return circle.plans[plan]?.map((id) => {
      const beauty = circle.find(id);
      if (!beauty) return null;
      const level = Math.max(1, circle.stepOf(beauty, Growth.SKILL)?.['技能等级|d'] ?? 1);
      return {
        id,
        skill: [beauty.row['携带技能|d'], level],
        more: circle.stepOf(beauty, Growth.BONUS)?.['技能伤害加成|d'] ?? 0,
      };
    });
  }
}
