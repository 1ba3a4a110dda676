/*
 * Raises an antique by a level, fed with others of its name and with clay for those that are
 * missing. The food is worked out from the bag at each use, either from the player's choice or
 * from unraised antiques, and the same result serves display and request. After a request nothing
 * changes here until the bag is replaced; then the panel takes up the new record, or closes when
 * there is no further level.
 */
import type { Raise } from '#game';
import {
  askBeforeUse,
  PickPanel,
  QueryTools,
  RaisePanel,
  risePairs,
  StrTools,
  SysRef,
  stillThere,
  Texts,
  tellShort,
} from '#game';
import { gudong2UI } from '#views';
import type { Antique } from './Antique';
import { isSame, linesFor, nextLevelOf } from './Antique';
import { isReserved } from './giveUp';

const TOO_FEW = 63408000; // 同名古玩不足，也没有补缺胶泥
const ENOUGH = '#147558';
const SHORT = '#C42424';

/** Raises an antique by a level. The higher ones eat others of the same name. */
export class ChipIntenTip extends RaisePanel<Antique, gudong2UI> {
  /** Chosen by hand; null takes the plainest. */
  private _picked: readonly Antique[] | null = null;

  constructor() {
    super(gudong2UI);
  }

  override get holdsEdits(): boolean {
    return this._picked !== null;
  }

  protected override initManager(): void {
    super.initManager();
    // Called when the bag has been replaced, which may also be for reasons other than this raise.
    this.followOpen({ antiquesChanged: this._again });
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnFood.on('click', this, () =>
      PickPanel.getMe().choose(
        {
          title: '用掉哪些',
          none: '没有空闲的同名古玩',
          all: this._foods,
          chosen: this._food,
          needed: this._needed,
          isBusy: isReserved,
        },
        (food) => {
          this._picked = food;
          // The choice may come back after this panel was closed.
          if (this.isOpen) this.renderInfo();
        },
      ),
    );
  }

  protected override preOpen(): void {
    // A choice belongs to one antique, so it must be gone before the next one is shown.
    this._picked = null;
    super.preOpen();
  }

  /**
   * The attributes stay empty here because renderInfo fills the pairs itself.
   */
  protected get raise(): Raise {
    const { _info: antique } = this;
    const { chipInfo, chipTpl2 } = antique;
    const next = nextLevelOf(antique);
    return {
      thing: antique,
      level: StrTools.getLocalText(Texts.LEVEL, [chipInfo.level]),
      next: next ? StrTools.getLocalText(Texts.LEVEL, [next.lev]) : undefined,
      attrs: [],
      costs: [...chipTpl2.costItem, ...chipTpl2.costCoin],
    };
  }

  protected override renderInfo(): void {
    super.renderInfo();
    const { _food: food, _info: antique, _needed: needed, _ui } = this;
    const next = nextLevelOf(antique);
    _ui.listPairs.array = risePairs(linesFor(antique.chipTpl2), next ? linesFor(next) : null);
    _ui.boxFood.visible = needed > 0;
    // Without food the antique's own icon stands in, as food has the same name.
    _ui.icnFood.dataSource = food[0] ?? antique;
    _ui.icnClay.dataSource = { dwBaseId: antique.chipTpl2.commonChip, dwCount: 1 };
    // Clay fills what food leaves open, as far as it goes: needing 3 with 1 food and 5 clay gives
    // 2 clay and "3/3"; with 1 clay it is "2/3" in the colour for too few.
    const clay = Math.min(needed - food.length, this._clay);
    _ui.labFood.text = `${food.length + clay}/${needed}`;
    _ui.labFood.color = food.length + clay >= needed ? ENOUGH : SHORT;
    _ui.icnClay.visible = clay > 0;
    _ui.icnFood.visible = !clay;
  }

  protected ask(): void {
    const { _food: food, _info: antique, _needed: needed } = this;
    // The full gap, not cut to what is owned as in renderInfo, so that a shortage shows in the
    // next check.
    const clay = needed - food.length;
    if (clay > this._clay) {
      tellShort(antique.chipTpl2.commonChip, TOO_FEW);
      return;
    }
    // Names of food that has levels of its own, which would be lost with it.
    const raised = food.filter(({ chipInfo }) => chipInfo.level > 0).map(({ chipTpl }) => chipTpl.name);
    askBeforeUse(raised, () =>
      SysRef.chipManager.reqIntens(
        antique.chipInfo.onlyid,
        food.map(({ chipInfo }) => chipInfo.onlyid),
        clay,
      ),
    );
  }

  private get _needed(): number {
    return this._info.chipTpl2.chipCost.dwCount;
  }
  private get _clay(): number {
    return QueryTools.getItemCountByID(this._info.chipTpl2.commonChip);
  }
  /** Those that nobody has, the plainest first. */
  private get _foods(): readonly Antique[] {
    const { chipInfo, chipTpl } = this._info;
    // Matched by name and not by id, so other forms of the same antique serve as well. The filter
    // makes a new array, so sorting leaves the source as it was.
    return SysRef.chipManager
      .canConvertBag()
      .filter((each) => each.chipTpl.name === chipTpl.name && !isSame(each, chipInfo.onlyid))
      .sort((a, b) => a.chipInfo.level - b.chipInfo.level);
  }
  /** Raised ones are only eaten when they are chosen. */
  private get _food(): readonly Antique[] {
    // Reserved ones are listed for the picker, which marks them busy, but are never used as food.
    const free = this._foods.filter((each) => !isReserved(each));
    return this._picked
      ? stillThere(this._picked, free, ({ chipInfo }) => chipInfo.onlyid)
      : free.filter(({ chipInfo }) => !chipInfo.level).slice(0, this._needed);
  }

  /** At its new level. */
  private _again(): void {
    // Replacing the bag builds new objects, so the old _info is out of date and must be fetched
    // again by id. It is gone if it was used up elsewhere.
    const now = SysRef.chipManager.store.get(this._info.chipInfo.onlyid);
    if (!now) {
      this.closeMe();
      return;
    }
    // A higher level is the sign that the raise went through; only then are the choice dropped and
    // the effect played. Any other change keeps the choice.
    if (now.chipInfo.level > this._info.chipInfo.level) {
      this._picked = null;
      this.shine();
    }
    this._info = now;
    if (nextLevelOf(now)) this.refresh();
    else this.closeMe();
  }
}
