/*
 * Works out what becomes of a rune when it is made, fed, raised, broken through or rerolled, and
 * charges the player for it. Methods return either a new record or a Refusal number and leave the
 * given record untouched, so the caller has to store the result. In dattrs the first entry is the
 * roll in force and the second, if there is one, an offer that waits to be saved. Payment comes
 * after the checks that can refuse, so a refused request costs nothing.
 */
import type { pbAmuletInfo, pbAmuletRoll, pbQueryReburnAmulet } from '#netData';
import type { Player } from '#sample';
import { Events } from '#sample';
import { RuneOper } from './RuneOper';
import { discounted, RUNE_RANKING } from './rollDiscount';
import { asRoll, attrsAs, BREAK_FOOD, LEVELS_A_GRADE, rollAttrs, rollSkills, skillsAs } from './runeGrowth';
import type { RuneRow } from './runeRows';
import { attrsIn, kindOf, rollRefinement, skillsIn } from './runeRows';

/** Why something isn't done. */
export const Refusal = { NOT_FOUND: 1, CLOSED: 2, TOO_FEW: 3, HIGHEST: 4 } as const;
/** The item that guides a roll of attributes. */
const GUIDE = 573; // 符文定向洗属性用的道具
/** The item that guides a roll of skills. */
const SKILL_GUIDE = 675; // 符文定向洗技能用的道具
/**
 * Stands for an offer that isn't there. It is shared, so it is only spread into new objects, never
 * changed.
 */
const nothing: pbAmuletRoll = { attrs: [], attrsPlus: [], skills: [] };

/** What a rune becomes, or why it doesn't. */
type Result = pbAmuletInfo | number;

/** What the server makes of runes, for what that costs. Where they lie is no matter here. */
export class RuneSmith {
  /** Rerolls since the last super one, by tier. */
  readonly rolls = new Map<number, number>();

  constructor(private readonly _player: Player) {}

  /**
   * The base ID must exist in the table, as no caller checks for a missing row.
   */
  rowOf({ baseid }: Pick<pbAmuletInfo, 'baseid'>): RuneRow {
    return this._player.row('mydb_fuwenshuxing_tbl', baseid)!;
  }

  make(baseid: number, onlyid: string): pbAmuletInfo {
    const kind = kindOf(this.rowOf({ baseid }));
    return { onlyid, baseid, exp: 0, lev: 0, pos: 0, dattrs: [asRoll(rollAttrs(kind), rollSkills(kind))] };
  }

  // --- Growing
  feed(rune: pbAmuletInfo, food: readonly pbAmuletInfo[]): Result {
    const levels = this._player.table('mydb_fuwendengji_tbl');
    // The rows have to be in rising order of experience: the last one gives the cap, and findLast
    // below relies on it too.
    const top = levels[levels.length - 1]['需要经验|d'];
    if (!food.length) return Refusal.TOO_FEW;
    if (!this.rowOf(rune)['是否可强化|d'] || rune.exp >= top) return Refusal.HIGHEST;
    const gained = food.reduce((sum, each) => sum + each.exp + this.rowOf(each)['增加经验|d'], 0);
    // Experience beyond the top is lost. With rows at 0, 100 and 250, a rune at 80 that eats one
    // with 50 gained and 30 of its own reaches 160 and takes the level of the 100 row.
    const exp = Math.min(top, rune.exp + gained);
    return { ...rune, exp, lev: levels.findLast((row) => row['需要经验|d'] <= exp)?.['强化等级|d'] ?? 0 };
  }

  rise(rune: pbAmuletInfo): Result {
    const row = this.rowOf(rune);
    // A rune at star 2 needs level 3 * LEVELS_A_GRADE, the same rule by which RuneIntensPanel
    // enables its button.
    if (!row['进阶后ID|d'] || rune.lev < (row['神石星数|d'] + 1) * LEVELS_A_GRADE) return Refusal.HIGHEST;
    if (!this._player.pay(`${row['进阶消耗道具|s']}|${row['进阶消耗资源|s']}`)) return Refusal.TOO_FEW;
    return this._become(rune, row['进阶后ID|d']);
  }

  breakThrough(rune: pbAmuletInfo, food: readonly pbAmuletInfo[]): Result {
    const row = this.rowOf(rune);
    // Food must share the rune's quality, must not be broken through and must not be a rune made
    // only for feeding.
    const fits = food.every((each) => {
      const own = this.rowOf(each);
      return own['符文品质|d'] === row['符文品质|d'] && !own['是否已突破|d'] && !own['是否经验仙玉|d'];
    });
    if (!row['突破后ID|d']) return Refusal.HIGHEST;
    // pay stands last in the chain, so unfit food or a wrong number of it is refused before
    // anything is charged.
    if (!fits || food.length !== BREAK_FOOD || !this._player.pay(row['突破消耗资源|s'])) return Refusal.TOO_FEW;
    const { dattrs, ...now } = this._become(rune, row['突破后ID|d']);
    // Its player chooses new skills.
    return { ...now, dattrs: [{ ...dattrs[0], skills: [] }] };
  }

  /** The first skills since it was broken through. */
  choose(rune: pbAmuletInfo, indexes: readonly number[]): Result {
    const [now, ...later] = rune.dattrs;
    // Works only while the skills are empty, as breakThrough leaves them; later changes go through
    // reroll.
    if (!this.rowOf(rune)['是否已突破|d'] || now.skills.length) return Refusal.HIGHEST;
    const skills = this._skillsAt(rune, indexes);
    return skills ? { ...rune, dattrs: [{ ...now, skills }, ...later] } : Refusal.NOT_FOUND;
  }

  /** What rolling costs while runes are ranked. */
  private _cheaper(cost: string): string {
    if (!cost || !Events.of(this._player).get(RUNE_RANKING, 1).id) return cost;
    // A cost is written as item_count, so 12_10 becomes 12_ followed by what discounted makes of
    // 10.
    const [item, count] = cost.split('_').map(Number);
    return `${item}_${discounted(count)}`;
  }

  // --- Rolling again
  reroll(rune: pbAmuletInfo, { customAttrIndex: wishes, optype, usesuperitem }: pbQueryReburnAmulet): Result {
    const row = this.rowOf(rune);
    const kind = kindOf(row);
    const isPlain = optype === RuneOper.ROLL || optype === RuneOper.SAVE;
    // Refuses when both sides agree: ROLL and SAVE are for runes that aren't broken through, the
    // other operations for those that are. SAVE on a broken one gives true === true and is CLOSED.
    if (isPlain === (row['是否已突破|d'] === 1) || !kind.attrLines.length) return Refusal.CLOSED;
    const [now, later = nothing] = rune.dattrs;
    // Replaces only the named parts, so offered attributes survive a later roll of skills.
    const offer = (part: Partial<pbAmuletRoll>): Result => ({ ...rune, dattrs: [now, { ...later, ...part }] });
    const pay = (...costs: readonly string[]): boolean => this._player.pay(costs.filter(Boolean).join('|'));
    const guide = (id: number): string => `${this._player.setting(id)}_1`;
    const whole = [this._cheaper(row['洗练消耗道具|s']), row['洗练消耗资源|s']];
    const ofAttrs = [this._cheaper(row['属性洗练消耗道具|s']), row['属性洗练消耗资源|s']];
    // Refinement is charged from the same columns as whole, but without the discount.
    const ofRefinement = [row['洗练消耗道具|s'], row['洗练消耗资源|s']];
    switch (optype) {
      case RuneOper.SAVE:
        return save(rune, 'attrs', 'skills');
      case RuneOper.SAVE_SKILLS:
        return save(rune, 'skills');
      case RuneOper.SAVE_ATTRS:
        return save(rune, 'attrs');
      case RuneOper.SAVE_REFINEMENT:
        return save(rune, 'attrsPlus');
      case RuneOper.ROLL:
      case RuneOper.ROLL_SKILLS: {
        const superItem = usesuperitem ? row['超级重铸道具|s'] : '';
        if (!pay(...whole, superItem)) return Refusal.TOO_FEW;
        // A super roll bought with the item skips _countRoll, so it neither advances nor resets
        // the count.
        const isSuper = superItem !== '' || this._countRoll(row);
        const skills = rollSkills(kind, isSuper, ({ type, value }) => this._worthOf(type, value));
        const rolled = asRoll(rollAttrs(kind, isSuper), skills);
        return offer(isPlain ? rolled : { skills: rolled.skills });
      }
      case RuneOper.ROLL_ATTRS:
        return pay(...ofAttrs) ? offer({ attrs: asRoll(rollAttrs(kind), []).attrs }) : Refusal.TOO_FEW;
      case RuneOper.ATTRS_TO: {
        const wished = kind.attrLines.flatMap((line, i) => line.find(({ type }) => type === wishes[i]) ?? []);
        // Every line needs a wish that it can fulfil, and there may be no surplus ones: two wishes
        // for three lines leave wished at 2, which isn't 3.
        if (wished.length !== kind.attrLines.length || wishes.length !== wished.length) return Refusal.NOT_FOUND;
        return pay(...ofAttrs, guide(GUIDE))
          ? offer({ attrs: asRoll(attrsAs(kind, wished), []).attrs })
          : Refusal.TOO_FEW;
      }
      case RuneOper.SKILLS_TO: {
        const skills = this._skillsAt(rune, wishes);
        if (!skills) return Refusal.NOT_FOUND;
        return pay(...whole, guide(SKILL_GUIDE)) ? offer({ skills }) : Refusal.TOO_FEW;
      }
      case RuneOper.REFINE:
      case RuneOper.REFINE_TO: {
        const isWish = optype === RuneOper.REFINE_TO;
        // Rolled before paying, because only this shows whether the wishes are possible; null
        // means they aren't.
        const attrs = rollRefinement(row, isWish ? wishes : null);
        if (!attrs) return Refusal.NOT_FOUND;
        return pay(...ofRefinement, isWish ? guide(GUIDE) : '')
          ? offer({ attrsPlus: asRoll(attrs, []).attrs })
          : Refusal.TOO_FEW;
      }
      default:
        return Refusal.NOT_FOUND;
    }
  }

  /** True when it is the turn of a super one. */
  private _countRoll(row: RuneRow): boolean {
    const tier = row['符文等阶|d'];
    const needed = row['超级洗练次数|d'];
    // Counted per tier, not per rune. With 10 needed, nine rolls store 1 to 9, and the tenth is
    // super and stores 0; with 0 needed there is never a super one.
    const count = (this.rolls.get(tier) ?? 0) + 1;
    const isSuper = needed > 0 && count >= needed;
    this.rolls.set(tier, isSuper ? 0 : count);
    return isSuper;
  }

  private _worthOf(id: number, level: number): number {
    return this._player.rowWith('mydb_skillinfo_tbl', { 'id|d': id, 'level|d': level })?.['bonusCP|d'] ?? 0;
  }

  /** The same rolls, as strong as the new kind has them. */
  private _become(rune: pbAmuletInfo, baseid: number): pbAmuletInfo {
    const kind = kindOf(this.rowOf({ baseid }));
    // An offer still waiting is converted as well, while refinement is carried over as it is.
    // Level and experience stay.
    const dattrs = rune.dattrs.map((roll) => ({
      ...asRoll(attrsAs(kind, attrsIn(roll.attrs)), skillsAs(kind, skillsIn(roll.skills))),
      attrsPlus: roll.attrsPlus,
    }));
    return { ...rune, baseid, dattrs };
  }

  /** Skills by their rows; undefined when the rune can't have them together. */
  private _skillsAt(rune: pbAmuletInfo, indexes: readonly number[]): pbAmuletRoll['skills'] | undefined {
    const kind = kindOf(this.rowOf(rune));
    const chosen = indexes.flatMap((index, i) => {
      const row = this._player.row('mydb_fuwenjineng_tbl', index);
      // The skill must belong to the line at its own position, and its row must allow choosing;
      // the level comes from the line, not from the request.
      const own = kind.skillLines[i]?.find(({ type }) => type === row?.['技能ID|d']);
      return own && row?.['自选技能|d'] ? [{ dwBaseId: own.type, dwLevel: own.value }] : [];
    });
    const isWhole = chosen.length === indexes.length && chosen.length === kind.skillLines.length;
    const isTwice = new Set(chosen.map(({ dwBaseId }) => dwBaseId)).size < chosen.length;
    return isWhole && !isTwice ? asRoll([], skillsAs(kind, chosen)).skills : undefined;
  }
}

/** What was offered is there from now on. */
function save(rune: pbAmuletInfo, ...parts: readonly (keyof pbAmuletRoll)[]): Result {
  const [now, later = nothing] = rune.dattrs;
  // Only parts that were really offered are taken over, so an empty one can't wipe out what the
  // rune has.
  const kept = parts.filter((part) => later[part].length);
  if (!kept.length) return Refusal.NOT_FOUND;
  const news = { ...now };
  const rest = { ...later };
  for (const part of kept as 'attrs'[]) [news[part], rest[part]] = [later[part], []];
  // The second entry goes once nothing is left in it. If attrs and attrsPlus were offered, saving
  // attrs keeps two entries, and saving attrsPlus afterwards leaves one.
  const isOver = Object.values(rest).every(({ length }) => !length);
  return { ...rune, dattrs: isOver ? [news] : [news, rest] };
}
