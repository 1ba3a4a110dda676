/*
 * Shows the current wave and its blessing inside the bar over battles. EndlessManager hands in the
 * data when a blessing is confirmed, which may be before the bar or this view exists, so the data
 * is kept and drawn again on opening. EndlessField opens the panel when a fight starts and closes
 * it when the field closes.
 */
import { ManagerBase, RDBinder, RDType, StatusTpl, StrTools, SysRef, UIStage } from '#game';
import type { zhandou3UI } from '#views';
import { fubenshilian1UI } from '#views';

const WAVE = 1078; // 第&0&波

/** The wave being fought, and its blessing: it stands in the bar over battles. */
export class BuffRwdPanel extends ManagerBase<fubenshilian1UI> {
  private _info: {
    readonly index: number;
    readonly buff: { readonly itemid: number; readonly itemcount: number };
  } | null = null;

  constructor() {
    super(fubenshilian1UI);
  }

  set info(value: NonNullable<BuffRwdPanel['_info']>) {
    this._info = value;
    this._render();
  }

  private get _bar(): zhandou3UI | null {
    return SysRef.combatInfoManager.uiLoader?.view ?? null;
  }

  /** The bar over battles is there: with the first battle, later than the wave. */
  setUIStage(): void {
    const { combatChlgManager, endlessField } = SysRef;
    const isWatched = endlessField.isReplay || endlessField.isVideo;
    // Replays and videos also run on the endless field, but the stored wave isn't theirs, so the
    // panel stays away.
    if (combatChlgManager.curField === endlessField && !isWatched) this.openMe();
  }

  override beforeOpen(): boolean {
    // Without the bar there is nothing to hang the view in, so opening is refused until setUIStage
    // or a later fight tries again.
    return this._bar !== null;
  }

  protected override initPanel(): void {
    UIStage.getMe().setStagePosConfig(this._ui, { uiStage: this._bar?.boxEndless, fixUI: true });
    RDBinder.bindRD(this._ui.imgTipRwd, RDType.ENDLESS_RWD);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
  }

  private _render(): void {
    // Data may arrive before the view does; afterOpen then draws it.
    if (!this.uiLoader?.view) return;
    this._ui.visible = this._info !== null;
    if (!this._info) return;
    const { buff, index } = this._info;
    const row = StatusTpl.queryByIDNLevel(buff.itemid, buff.itemcount);
    const { imgBuff, labBuffDesc, labCurIndex } = this._ui;
    labCurIndex.text = StrTools.getLocalText(WAVE, [index]);
    // A blessing missing from the table leaves icon and text empty, while the wave number still
    // shows.
    imgBuff.resID = row ? `${row.icon}.png` : '';
    labBuffDesc.innerHTML = StrTools.formatHTML(row?.desc2 ?? '', '#EDEEF0', 20);
  }
}
