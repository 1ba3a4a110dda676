/*
 * Raises one grimoire by a level at the cost of copies of it. The copies are those picked by hand
 * in PickPanel or else the first plain ones, and the same `_copies` feeds the counter, the refund
 * line and the request. `ask` only sends ids; the new level shows when the bag changes and
 * `_again` finds the book anew.
 */
import type { Raise } from '#game';
import { PickPanel, RaisePanel, SysRef, stillThere, Texts, tellShort } from '#game';
import { modianshengjiUI } from '#views';
import type { Grimoire } from './Grimoire';
import { GrimoiresCmd } from './GrimoiresCmd';
import { GrimoiresTpl } from './GrimoiresTpl';

const ENOUGH = '#147558';
const SHORT = '#C42424';

/** Free copies of a grimoire: new ones first, then as they came. */
const copiesOf = ({ itemid, onlyid }: Grimoire): Grimoire[] =>
  SysRef.grimoiresManager.bag
    .filter((each) => each.itemid === itemid && !each.cardonlyid && `${each.onlyid}` !== `${onlyid}`)
    .sort((a, b) => Number(a.lev > 1) - Number(b.lev > 1) || Number(a.onlyid) - Number(b.onlyid));
/** Those that have levels are used up only by hand. */
const plainOf = (book: Grimoire): Grimoire[] => copiesOf(book).filter(({ lev }) => lev <= 1);

/** A grimoire reads copies of itself, and knows more. */
export class GrimoiresUpLevelPanel extends RaisePanel<Grimoire, modianshengjiUI> {
  /** Chosen by hand; null takes the first ones. */
  private _picked: readonly Grimoire[] | null = null;

  constructor() {
    super(modianshengjiUI);
  }

  /**
   * An empty pick counts as an edit too, since only null means the automatic choice.
   */
  override get holdsEdits(): boolean {
    return this._picked !== null;
  }

  /**
   * With a cost of 2, one plain copy beside one of level 3 gives false, because spending the
   * second needs a choice by hand. A cost of 0 is false as well.
   */
  static checkTip(book: Grimoire): boolean {
    const { costCnt } = book.grimoiresTpl;
    return costCnt > 0 && plainOf(book).length >= costCnt;
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ updataGrimoiresBag: this._again });
  }
  protected override initPanel(): void {
    super.initPanel();
    this._ui.boxCopy.isFun = true;
    this._ui.boxCopy.clickFunc(() =>
      PickPanel.getMe().choose(
        {
          title: '选择魔典',
          none: '没有同名的魔典',
          all: copiesOf(this._info),
          chosen: this._copies,
          needed: this._needed,
        },
        (copies) => {
          // If the answer comes after closing, nothing is drawn and the next `afterOpen` drops the
          // pick.
          this._picked = copies;
          if (this.isOpen) this.refresh();
        },
      ),
    );
  }
  protected override afterOpen(): void {
    // Dropped before the base class goes on, so nothing it does on opening can read a pick made
    // for an earlier book.
    this._picked = null;
    super.afterOpen();
  }

  protected get raise(): Raise {
    // Without a next level the attributes are compared with themselves and no `next` is passed.
    const { _info: book, _next: next } = this;
    const { attr, level } = book.grimoiresTpl;
    return {
      thing: book,
      level: `${level}级`,
      attrs: attr,
      nextAttrs: next?.attr ?? attr,
      ...(next && { next: `${next.level}级` }),
      note: next?.skillDesc ?? '',
    };
  }
  protected override renderInfo(): void {
    super.renderInfo();
    const { _copies: copies, _needed: needed, _ui } = this;
    _ui.boxCopies.visible = needed > 0;
    _ui.boxCopy.dataSource = { dwBaseId: this._info.itemid, dwCount: 1 };
    _ui.labCopies.text = `${copies.length}/${needed}`;
    _ui.labCopies.color = copies.length >= needed ? ENOUGH : SHORT;
    // Sums what the chosen copies would return on a reset: counts of 2 and 1 give 3, and a sum of
    // 0 leaves the line empty.
    const back = copies.flatMap(({ grimoiresTpl }) => grimoiresTpl.resetItem);
    const count = back.reduce((sum, { dwCount }) => sum + dwCount, 0);
    _ui.labBack.text = count ? `所选魔典读过的${count}本会退还给你` : '';
  }

  protected ask(): void {
    const { _copies: copies } = this;
    if (copies.length < this._needed) {
      tellShort(this._info.itemid, Texts.TOO_FEW_MATERIALS);
      return;
    }
    const costonlyids = copies.map(({ onlyid }) => onlyid);
    SysRef.grimoiresManager.operate(GrimoiresCmd.GRIMOIRES_OPERATE_LVUP, this._info.onlyid, { costonlyids });
  }

  private get _next(): GrimoiresTpl | null {
    return GrimoiresTpl.of(this._info.itemid, this._info.lev + 1);
  }
  private get _needed(): number {
    return this._info.grimoiresTpl.costCnt;
  }
  private get _copies(): readonly Grimoire[] {
    const { _info: book, _picked: picked } = this;
    // A pick is matched by `onlyid` against the copies that are free now. Without one, five plain
    // copies and a need of 2 give the first two.
    return picked ? stillThere(picked, copiesOf(book), ({ onlyid }) => onlyid) : plainOf(book).slice(0, this._needed);
  }

  private _again(): void {
    const now = SysRef.grimoiresManager.find(this._info.onlyid);
    if (!now) {
      this.closeMe();
      return;
    }
    // Must be compared before `_info` is replaced, or both levels would be the same. A rise ends
    // the pick; other changes of the bag keep it.
    const hasRisen = now.lev > this._info.lev;
    this._info = now;
    if (hasRisen) this._picked = null;
    this.refresh();
    if (hasRisen) this.shine();
  }
}
