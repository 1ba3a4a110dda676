/*
 * Carries the shared course of a confirmation tip about one team. The question arrives as `_info`;
 * opening renders it through getters that subclasses override for label, text and cost. A click on
 * either button runs its hook and then closes the tip. What happens to the team's pending order on
 * closing depends on `isClickSureBtn`.
 */
import type { PointerInput } from '#engine';
import { QueryTools, StrTools, SysRef, TipsBase } from '#game';
import { xianmengliansai7UI } from '#views';
import { neighbours } from '../neighbours';
import type { ThreeRealmsBaseTpl } from '../races/ThreeRealmsBaseTpl';
import { ThreeRealmsOtherData } from '../races/ThreeRealmsOtherData';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';

/** What a tip asks about one of the player's teams. */
interface TeamQuestion {
  readonly title: string;
  readonly teamId: number;
  /** The description that it shows. */
  readonly stringId: number;
  readonly stamValue: number;
  /** Remembered until the server has answered. */
  readonly value: { readonly index: number };
}

const FUNCTIONS = { season: 195, practice: 209 };

/** Asks before something is used up for a team. */
export abstract class ThreeRealmsTipBase extends TipsBase<xianmengliansai7UI, TeamQuestion> {
  /**
   * Tells `afterClose` whether the tip closed by consent; closing it in any other way counts as a
   * refusal.
   */
  isClickSureBtn = false;

  constructor() {
    super(xianmengliansai7UI);
  }

  protected get tpl(): ThreeRealmsBaseTpl | null {
    return ThreeRealmsOtherData.race;
  }
  protected get title(): string {
    return this._info?.title ?? '';
  }
  protected get teamID(): number {
    return this._info.teamId;
  }
  protected get stringID(): number {
    return this._info.stringId;
  }

  // --- What tips say
  protected get sureBtnLabel(): string {
    return '';
  }
  /**
   * Off unless a subclass says otherwise, so a tip without its own rule can't be confirmed.
   */
  protected get sureBtnDisabled(): boolean {
    return true;
  }
  protected get innerHtml(): string {
    return '';
  }
  /** What it takes, and how much of that there is. */
  protected abstract get cost(): { readonly item: number; readonly need: number } | null;
  protected abstract sureBtnCall(): void;
  protected cancelBtnCall(): void {}

  /**
   * Refuses without a race, which lets subclasses rely on `tpl` while rendering. Practice and
   * season are opened by different function ids.
   */
  override beforeOpen(): boolean {
    const { isPractice } = ThreeRealmsInfo;
    const id = isPractice ? FUNCTIONS.practice : FUNCTIONS.season;
    return !!this.tpl && SysRef.funcopenManager.panelCanOpen(id, false);
  }

  protected override afterOpen(): void {
    this.renderInfo();
  }

  protected override renderInfo(): void {
    const { html, sureBtn, title } = this._ui;
    // Reset on each rendering, so that consent to an earlier question doesn't count for this one.
    this.isClickSureBtn = false;
    title.text = this.title;
    sureBtn.label = this.sureBtnLabel;
    const isOff = this.sureBtnDisabled;
    Object.assign(sureBtn, { disabled: isOff, gray: isOff, mouseEnabled: !isOff });
    this.setBoxCost();
    html.innerHTML = this.innerHtml;
  }

  /** The bag's count of what it takes. */
  protected get held(): number {
    return this.cost ? QueryTools.getItemCountByID(this.cost.item) : 0;
  }

  setBoxCost(): void {
    const { boxCost, imgCost, labCost } = this._ui;
    const { cost } = this;
    boxCost.visible = !!cost;
    if (!cost) return;
    // The icon shows a single item; the amounts are in the label as held/needed, so 12 in the bag
    // for a price of 5 reads 12/5.
    imgCost.dataSource = { dwBaseId: cost.item, dwCount: 1 };
    labCost.text = `${StrTools.getCurrencyStr(this.held)}/${cost.need}`;
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { cancelBtn, sureBtn } = this._ui;
    // Clicks elsewhere on the tip neither answer nor close it.
    if (target !== sureBtn && target !== cancelBtn) return;
    // Must be set before `closeMe`, because `afterClose` reads it.
    this.isClickSureBtn = target === sureBtn;
    if (this.isClickSureBtn) this.sureBtnCall();
    else this.cancelBtnCall();
    this.closeMe();
  }

  /** Who doesn't want it sends nobody either. */
  protected override afterClose(): void {
    super.afterClose();
    // After consent the order stays with the map, to go on later; otherwise it is dropped here.
    if (!this.isClickSureBtn) neighbours.threeRealmsMap?.clearOperateTeamCall();
  }
}
