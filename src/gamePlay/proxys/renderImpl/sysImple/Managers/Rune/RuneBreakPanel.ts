/*
 * Raises a rune to the kind named by its `breakId`, using up other runes that the player chooses.
 * The panel is itself the picker for `RuneBagDerive`, whose rows read and change `_chosen`, and it
 * is drawn again when that list closes. `ask` sends the choice with 3.144, and a successful 3.145
 * leads on to `RuneSkill` with the new rune.
 */
import type { Raise } from '#game';
import { askBeforeUse, RaisePanel, StrTools, SysRef } from '#game';
import { fuwentupoUI } from '#views';
import type { Rune } from './Rune';
import { plainRune, readRune } from './Rune';
import { RuneAttrTpl } from './RuneAttrTpl';
import { RuneBagDerive } from './RuneBagDerive';
import { RuneSkill } from './RuneSkill';
import { isSame } from './RuneStore';
import { attrsAs, BREAK_FOOD } from './runeGrowth';

const DONE = 5;
const TOO_FEW = 63604001; // 还要选出&0&枚同品质的符文
const NOTE = 63604002; // 突破后可以自己选两条技能，原来的技能不再保留。

/** Breaks a rune through, which uses up others as rare. */
export class RuneBreakPanel extends RaisePanel<Rune, fuwentupoUI> {
  private _chosen: readonly Rune[] = [];

  constructor() {
    super(fuwentupoUI);
  }

  override get holdsEdits(): boolean {
    return this._chosen.length > 0;
  }

  /**
   * The choice is emptied first, since runes chosen for one rune may not have the quality that
   * another needs.
   */
  showPanel(rune: Rune): void {
    this._chosen = [];
    this.open(rune);
  }

  get isEnough(): boolean {
    return this._chosen.length >= BREAK_FOOD;
  }
  isInUpArr({ onlyid }: Rune): boolean {
    return this._chosen.some((rune) => isSame(rune, onlyid));
  }
  /**
   * Ticks or unticks by `onlyid`. It sets no limit itself: `RuneBagBox` asks `isEnough` before it
   * adds one.
   */
  setInUpArr(rune: Rune): void {
    this._chosen = this.isInUpArr(rune)
      ? this._chosen.filter((each) => !isSame(each, rune.onlyid))
      : [...this._chosen, rune];
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({
      '3.145': ({ nRetVal, newInfo }) => {
        // Stays null for another result, a missing `newInfo` or a kind that the tables lack, and
        // then the panel stays open.
        const rune = nRetVal === DONE && newInfo ? readRune(newInfo) : null;
        if (!rune) return;
        this.closeMe();
        RuneSkill.getMe().chooseFor(rune);
      },
      runesChanged: this._forgetGone,
    });
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnFood, icnFood0, icnFood1 } = this._ui;
    // `_foods` is read at each tap, so the list shows the bag as it is then. The callback tests
    // `isOpen` because this panel may have closed before the list did.
    const choose = (): void => RuneBagDerive.getMe().showMe(this._foods, this, () => this.isOpen && this.renderInfo());
    btnFood.on('click', this, choose);
    for (const icon of [icnFood0, icnFood1]) {
      icon.isFun = true;
      icon.clickFunc(choose);
    }
  }

  protected get raise(): Raise | null {
    const { _info: rune } = this;
    const next = RuneAttrTpl.queryByID(rune.tpl.breakId);
    if (!next) return null;
    const attrs = attrsAs(next, rune.attrs);
    // The `!` holds because `plainRune` looks in the same table that has just given `next`. The
    // result is only for show, with an `onlyid` of 0.
    const thing: Rune = { ...plainRune(next.id)!, attrs };
    return {
      thing,
      level: rune.tpl.name,
      next: next.name,
      attrs: rune.attrs,
      nextAttrs: attrs,
      note: StrTools.getLocalText(NOTE),
      costs: rune.tpl.upSrcCost,
      obstacle: !this.isEnough && StrTools.getLocalText(TOO_FEW, [BREAK_FOOD]),
    };
  }

  protected override renderInfo(): void {
    super.renderInfo();
    this._ui.icnThing.canOperate = true;
    // Null clears a slot whose rune was taken out again.
    for (const i of [0, 1] as const) this._ui[`icnFood${i}`].dataSource = this._chosen[i] ?? null;
  }

  protected ask(): void {
    // Both are read before the question is put, so the request names the same runes as the
    // question, even if the choice changes meanwhile. A rune that nobody wears is sent with a
    // `cardonlyid` of 0.
    const { _chosen: chosen, _info: rune } = this;
    askBeforeUse(
      chosen.map(({ baseInfo }) => baseInfo.name),
      () =>
        this.sendRpcNotice('3.144', {
          cardonlyid: SysRef.runeManager.wearerOf(rune.onlyid)?.OnlyID ?? 0,
          amuletonlyid: rune.onlyid,
          resAmuletonlyid: chosen.map(({ onlyid }) => onlyid),
        }),
    );
  }

  /** What was worn or eaten meanwhile makes room for others. */
  private _forgetGone(): void {
    const left = this._chosen.filter(({ onlyid }) => SysRef.runeManager.exitBag(onlyid));
    // The bag may change without touching the choice, and then nothing needs drawing.
    if (left.length === this._chosen.length) return;
    this._chosen = left;
    this.renderInfo();
  }

  /** As rare as it, and not broken through. */
  private get _foods(): readonly Rune[] {
    // The rune itself may lie in the bag, so it is left out by `onlyid`.
    const { onlyid, tpl } = this._info;
    return SysRef.runeManager.runeBag.filter(
      (each) => each.tpl.quality === tpl.quality && !each.tpl.broke && !isSame(each, onlyid),
    );
  }
}
