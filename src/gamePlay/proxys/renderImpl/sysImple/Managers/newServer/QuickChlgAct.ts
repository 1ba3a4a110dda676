import type { Reply } from '#game';
import {
  ActivityImpl,
  ChoicenessTpl,
  EconomySrv,
  ItemTool,
  NetUtils,
  ReChargeTpl,
  ResGetTools,
  StrTools,
  SysRef,
  Texts,
} from '#game';
import { PfApi } from '#src/pf/PfApi';
import { huodongzi5UI } from '#views';

const WINDOW = 4;
const PICK = 32;
const GLOW = 1041;

/** A privilege of the day, and what comes on top for those who have it. */
export class QuickChlgAct extends ActivityImpl<huodongzi5UI> {
  /** Owned privileges with the server second at which they end. */
  private _owned = new Map<number, { readonly time: number }>();

  constructor() {
    super(WINDOW, PICK, SysRef.newSerManager, huodongzi5UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '13.35': this.updateSPInfo });
  }

  updateSPInfo({ infos }: Reply<'13.35'>): void {
    this._owned = new Map(infos.map(({ endtime, itemid }) => [itemid, { time: Number(endtime) }]));
    if (this.isOpen) this.renderPanel();
    this.checkTip();
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnDone.on('click', this, this._buyOrClaim);
    ResGetTools.playSkEffect(this._ui.boxEff, GLOW, 'texiao', true);
  }

  protected override renderPanel(): void {
    const { _ui } = this;
    const [tpl] = this._subTpls;
    if (!tpl) return;
    const pack = ChoicenessTpl.queryByID(tpl.param1);
    _ui.listItems.array = pack?.rwd ?? [];
    [_ui.boxBouns.dataSource] = ItemTool.splitAsItems(tpl.rwd0);
    const isOwned = this._owned.has(tpl.param1);
    const isClaimed = isOwned && this.isGot(tpl.subID);
    const yuan = ReChargeTpl.queryByID(pack?.rechargeid ?? 0)?.needMoney ?? 0;
    _ui.btnDone.disabled = isClaimed;
    _ui.btnDone.label = isOwned
      ? StrTools.getLocalText(isClaimed ? Texts.CLAIMED : Texts.CLAIM)
      : StrTools.getLocalText(Texts.BUY_FOR, [PfApi.getMe().rmb2PFMoneyDesc(yuan)]);
  }

  protected override checkTip(): void {
    const [tpl] = this._subTpls;
    if (!tpl) return;
    const waits = this._owned.has(tpl.param1) && !this._info?.awardedBit;
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, waits);
  }

  private _buyOrClaim(): void {
    const [tpl] = this._subTpls;
    if (!tpl) return;
    if (this._owned.has(tpl.param1)) {
      this.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID });
      return;
    }
    const id = ChoicenessTpl.queryByID(tpl.param1)?.rechargeid ?? 0;
    const goods = ReChargeTpl.queryByID(id);
    if (goods) EconomySrv.gotoPrepay(goods);
    else NetUtils.submitErrorInfo(`QuickChlgAct btnDone 错误日志:\n充值档位不存在\nrechargeid:${id}`);
  }
}
