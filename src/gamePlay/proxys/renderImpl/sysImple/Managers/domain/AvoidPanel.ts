/*
 * Asks the player to confirm the use of a bell that shelters all cells. The terms are written once
 * when the panel is built, while the count of bells is drawn on opening and on each bag update.
 * Confirming checks that count, sends the request and closes without waiting for an answer.
 */
import type { PointerInput } from '#engine';
import { GamePlayTpl, HTMLColor, ItemTpl, ManagerBase, QualityType, StrTools, Texts, tellShort, UIStage } from '#game';
import { tishi5UI } from '#views';
import { DomainOperType } from './DomainOperType';
import { params } from './domainRules';
import { held } from './held';

const HOURS = 469; // 小时
const MINUTES = 1835; // 分钟
const TERMS = 2570; // 使用&2&可保护全部领地&4&。主动进攻会使保护失效。

/** "8小时", "1小时30分钟" */
function sheltersFor(seconds: number): string {
  // 5400 seconds give 1 hour and 30 minutes, and 28800 give 8 hours with the minutes left out.
  // Below an hour only minutes show, so 0 reads as 0 minutes.
  const h = Math.floor(seconds / 3600);
  const m = Math.floor((seconds % 3600) / 60);
  const hours = h ? `${h}${StrTools.getLocalText(HOURS)}` : '';
  return hours && !m ? hours : `${hours}${m}${StrTools.getLocalText(MINUTES)}`;
}

/** Hangs out a bell that keeps others away from the player's cells. */
export class AvoidPanel extends ManagerBase<tishi5UI> {
  constructor() {
    super(tishi5UI);
  }

  protected override initManager(): void {
    this.followOpen({ itemCmdUpdateBagItem: this._count });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    const bell = ItemTpl.queryByID(this._bell);
    const ink = HTMLColor.NORMAL_COFFEE;
    const lasts = sheltersFor(GamePlayTpl.queryValueByID(params.shelter));
    UIStage.getMe().setFree(this);
    // The order must match the places in the text: colours go before the words they tint, the
    // bell's name is place 2 and the duration is place 4.
    _ui.htmlDesc.innerHTML = StrTools.getLocalText(TERMS, [
      ink,
      QualityType.getColor(bell?.quality ?? 0),
      bell?.name ?? '',
      ink,
      lasts,
      ink,
    ]);
    _ui.htmlDesc1.innerHTML = '';
    _ui.imgItem.resID = `${bell?.icon}.png`;
    _ui.boxTips.visible = _ui.boxCost1.visible = false;
  }

  protected override afterOpen(): void {
    this._count();
  }

  private _count(): void {
    this._ui.labItem.text = `${held(params.bell)}/1`;
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnCancel, btnConfirm } = this._ui;
    if (target === btnCancel) this.closeMe();
    if (target !== btnConfirm) return;
    // Without a bell the player is told so and the panel stays open.
    if (!held(params.bell)) {
      tellShort(this._bell, Texts.NOT_ENOUGH_ITEMS);
      return;
    }
    this.sendRpcNotice('31.59', { opttype: DomainOperType.REQ_ADD });
    this.closeMe();
  }

  private get _bell(): number {
    return GamePlayTpl.queryValueByID(params.bell);
  }
}
