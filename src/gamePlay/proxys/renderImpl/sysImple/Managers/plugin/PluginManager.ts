/*
 * Runs the assistant's panel and keeps the battle speed. The speed lives in the slider, in the
 * static `_speed` and in the device's store. Moving the slider changes `_speed` and the label;
 * closing the panel stores the value and passes it to the combat manager. The rows of the list
 * send their chores through `sendRequest`.
 */
import { localStore } from '#engine';
import { eTeQuanType, ManagerBase, openPanel, SendMsgTools, StrTools, SysRef, TplTable, UIStage } from '#game';
import { cheatUI } from '#views';
import { PluginCmd } from './PluginCmd';
import { PluginTpl } from './PluginTpl';

const TAB = 5;
const FASTEST = 6;

/** The assistant: does chores for the player, and speeds battles up. */
export class PluginManager extends ManagerBase<cheatUI> {
  static override readonly FUN_ID = 128;
  static readonly neiguaID = 'neigua._speed';
  private static _speed = 1;

  constructor() {
    super(cheatUI);
  }

  static get speed(): number {
    return PluginManager._speed;
  }

  /** Without its privilege, where none can be bought. */
  override get isShut(): boolean {
    const { spMallManager } = SysRef;
    return spMallManager.isShut && !spMallManager.isPrivilegeActivated(eTeQuanType.ETQT_PLUG);
  }

  /** `isFree` asks for the action for all. */
  sendRequest(funid: number, isFree: boolean): void {
    this.sendRpcNotice(PluginCmd.REQ_PLUGIN_USE, { nFuncId: funid, bAll: isFree, nVal: PluginManager.speed });
  }

  override beforeOpen(): boolean {
    const { spMallManager } = SysRef;
    // With no time left the player is told why and led to the mall; `tips` is set before that
    // opens.
    if (spMallManager.getTimeByType(eTeQuanType.ETQT_PLUG) !== 0) return super.beforeOpen();
    SendMsgTools.messageLocalText(1933 /* 激活助手特权后可以使用助手 */);
    spMallManager.tips = TAB;
    openPanel(spMallManager);
    return false;
  }

  protected override initManager(): void {
    this.follow({
      [PluginCmd.RET_PLUGIN_USE]: ({ nRet }) => SendMsgTools.msgByOper(PluginCmd.RET_PLUGIN_USE, nRet),
      // Battles go on at the speed that the device has kept.
      '2.47': this._restoreSpeed,
      // An open panel is left alone, since the stored speed would replace the one being set;
      // `afterClose` catches up.
      privilegeBuyOk: () => this.isOpen || this._restoreSpeed(),
    });
  }

  protected override initPanel(): void {
    const { btnAdd, btnclose, btnReduce, sliderNum } = this._ui;
    UIStage.getMe().setFree(this);
    sliderNum.min = 1;
    sliderNum.max = FASTEST;
    sliderNum.on('change', this, this._changeSpeed);
    btnReduce.on('click', this, () => sliderNum.value--);
    btnAdd.on('click', this, () => sliderNum.value++);
    btnclose.on('click', this, this.closeMe);
    this._initTpls();
  }

  protected override afterOpen(): void {
    this._ui.sliderNum.value = keptSpeed();
    // Brings `_speed` and the label in line with the stored value without waiting for a change
    // event.
    this._changeSpeed();
  }

  protected override afterClose(): void {
    // Stored first, because `_restoreSpeed` reads the store back and would otherwise bring the
    // former speed.
    localStore.set(PluginManager.neiguaID, `${PluginManager.speed}`);
    this._restoreSpeed();
  }

  private _restoreSpeed(): void {
    // Without the privilege battles run at 1, but the stored speed isn't touched.
    PluginManager._speed = SysRef.spMallManager.isPrivilegeActivated(eTeQuanType.ETQT_PLUG) ? keptSpeed() : 1;
    SysRef.combatInfoManager.speedRate = PluginManager.speed;
  }

  private _changeSpeed(): void {
    const { sliderNum, speed } = this._ui;
    PluginManager._speed = sliderNum.value;
    speed.text = `x${StrTools.getCurrencyStr(sliderNum.value)}`;
  }

  private _initTpls(): void {
    const { listAttr } = this._ui;
    const rows = TplTable.getTbl(PluginTpl).getAll();
    const types = [...new Set(rows.map(({ typ }) => typ))].sort((a, b) => a - b);
    listAttr.ownRowHeights = true;
    // `type` is the place among the sorted types, not `typ` itself: types 2, 5 and 9 become groups
    // 0, 1 and 2.
    listAttr.array = types.map((typ, type) => ({ tpl: rows.filter((row) => row.typ === typ), type }));
  }
}

/**
 * "broken" becomes NaN and then 1, "9" is cut to 6, and "2.6" rounds to 3.
 */
const keptSpeed = (): number =>
  Math.min(FASTEST, Math.max(1, Math.round(Number(localStore.get(PluginManager.neiguaID))) || 1));
