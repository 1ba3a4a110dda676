import { localStore } from '#engine';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { ServerDate } from '#src/game/orv/render/sysTools/utils/ServerDate';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { tishi5UI } from '#views';
import { neighboursOf } from '../../neighboursOf';
import { CoinType } from '../economy/CoinType';
import { TipsBase } from '../tips/TipsBase';

const NOT_TODAY = 1643; // 今日不再提示
const NOT_AGAIN = 1917; // 重开游戏前不再提示

interface CostQuestion {
  /** Rich texts. */
  readonly desc: string;
  readonly desc1?: string;
  /** What is paid: a currency, or an item with the name of its icon. */
  readonly coin?: number;
  readonly icon?: string;
  readonly num?: number;
  /** False shows no cost. */
  readonly isCost?: boolean;
  /** Offers not to ask again: today, or with a `type`, under which it is remembered, until the game restarts. */
  readonly isTips?: boolean;
  readonly type?: string | number;
  /** Remembers it for the day. */
  readonly funDesc?: 'OptionFanPai';
  readonly fun?: () => void;
}

/** Asks before something is paid, and stays while it is lacking. Whoever offers not to ask again looks at `getSelect` first. */
export class CostMessageBox extends TipsBase<tishi5UI, CostQuestion> {
  private readonly _isSelect: Record<string, boolean> = {};

  constructor() {
    super(tishi5UI);
  }

  protected override initManager(): void {
    super.initManager();
    // A new day has its own price.
    this.follow({ '28.29': this.closeMe });
  }

  /** Whether the player wants no more such questions today. */
  static silencedToday(what: string): boolean {
    return localStore.get(todayKey(what)) === '1';
  }

  getSelect(type: string | number): boolean {
    return this._isSelect[type] ?? false;
  }

  setSelect(type: string | number, isTrue = false): void {
    if (type !== '') this._isSelect[type] = isTrue;
  }

  protected override initPanel(): void {
    super.initPanel();
    const { boxCost1, btnCancel, btnConfirm } = this._ui;
    boxCost1.visible = false;
    btnCancel.on('click', this, this.closeMe);
    btnConfirm.on('click', this, this._confirm);
  }

  protected override renderInfo(): void {
    const { _info, _ui } = this;
    const { coin = 0, icon } = _info;
    _ui.checkTips.selected = false;
    _ui.labTips.text = StrTools.getLocalText(_info.type === undefined ? NOT_TODAY : NOT_AGAIN);
    _ui.htmlDesc.innerHTML = _info.desc;
    _ui.htmlDesc1.innerHTML = _info.desc1 ?? '';
    _ui.htmlDesc1.visible = !!_info.desc1;
    _ui.imgItem.resID = icon ? `${icon}.png` : CoinType.getCoinResId(coin);
    _ui.labItem.text = `${_info.num ?? 0}`;
    _ui.boxTips.visible = _info.isTips ?? false;
    _ui.bigcostbox.visible = _info.isCost ?? true;
  }

  /** A change of the bag must not clear the tick. */
  protected override refresh(): void {}

  private _confirm(): void {
    const { coin = 0, fun, funDesc, isCost = true, isTips, num: count = 0, type } = this._info;
    if (isCost && coin && MyLogicData.isNotEnough([{ id: coin, count }], true)) return;
    const { selected } = this._ui.checkTips;
    this.closeMe();
    if (isTips) {
      if (type !== undefined) this.setSelect(type, selected);
      if (funDesc) rememberToday(`${funDesc}Tips`, selected);
      else if (type === undefined) silenceAppraisal(selected);
    }
    fun?.();
  }
}

function todayKey(what: string): string {
  const { sid, qid } = LoginInfo;
  const { date, month, year } = new ServerDate(MyLogicData.data.srvSysMS);
  // Without a mark, the first of December would be the eleventh of February.
  return `${sid}${qid}${MyLogicData.roleOnlyId}${year}${month}-${date}.${what}`;
}

function rememberToday(what: string, isTicked: boolean): void {
  if (isTicked) localStore.set(todayKey(what), '1');
  else localStore.remove(todayKey(what));
}

/** The appraisal's own question has no type. */
function silenceAppraisal(isTicked: boolean): void {
  const { appraisalNewManager } = neighboursOf<{
    readonly appraisalNewManager?: { readonly _jianbaoHang: { isTips: string | null } };
  }>();
  if (appraisalNewManager) appraisalNewManager._jianbaoHang.isTips = isTicked ? '1' : null;
  rememberToday('AppraisalTips', isTicked);
}
