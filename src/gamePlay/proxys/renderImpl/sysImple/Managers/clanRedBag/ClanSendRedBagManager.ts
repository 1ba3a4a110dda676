import {
  CoinIcon,
  CoinType,
  EconomySrv,
  ManagerBase,
  MessageBox,
  NetUtils,
  ReChargeTpl,
  SendMsgTools,
  StrTools,
  SysRef,
  TplTable,
} from '#game';
import { PfApi } from '#src/pf/PfApi';
import { guildhongbaoUI } from '#views';
import { ClanRedBagType } from './ClanRedBagType';
import { canBuy } from './canBuy';

const RB_MAX = 200;
/** What is sold as a red packet. */
const PACKET = 5;
const NONE_LEFT = 1726; // 今日发放次数已用完
const FULL = 1727; // 宗门红包已满，先去抢几个吧
const TO_GRAB = 1728; // 去抢红包
const FOR_MONEY = 1730; // &0&元发红包
const GRAB = 2;

/** Sends red packets for money; others come by themselves with what the player pays. */
export class ClanSendRedBagManager extends ManagerBase<guildhongbaoUI> {
  private _selected = 0;

  constructor() {
    super(guildhongbaoUI);
  }

  protected override initManager(): void {
    this.followOpen({ redBagsCounted: this.renderPanel });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    _ui.listItem.on('select', this, (index: number) => {
      if (index < 0) return;
      this._selected = index;
      this.renderPanel();
    });
    _ui.btnRedBag.on('click', this, this._send);
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    const { _ui } = this;
    const tiers = SysRef.clanNewRedBagManager.tiersOf(false);
    _ui.listItem.array = tiers;
    _ui.listItem.selectedIndex = this._selected;
    const { tpl } = tiers[this._selected];
    const isSold = tpl.redBagType === ClanRedBagType.YB;
    const thingOf = (id: number): number => (CoinType.isCoin(id) ? CoinType.getCoinItem(id) : id);
    _ui.listRwd.array = tpl.rwd.map((item) => ({ item: { ...item, dwBaseId: thingOf(item.dwBaseId) } }));
    _ui.imgScore.getComponent(CoinIcon).coinType = tpl.resType;
    _ui.labnum.text = StrTools.getCurrencyStr(tpl.res);
    _ui.labCnt.text = `分${tpl.num}份`;
    _ui.btnRedBag.visible = isSold && canBuy();
    _ui.btnRedBag.label = StrTools.getLocalText(FOR_MONEY, [goodsAt(tpl.gear)?.needMoney ?? '']);
    _ui.labDescSend.visible = !isSold;
    _ui.labDescSend.text = PfApi.getMe().changePriceUnit(tpl.desc, false);
  }

  private _send(): void {
    const { clanGetRedBagMananger, clanNewRedBagManager } = SysRef;
    if (clanGetRedBagMananger.clanredpackcursize >= RB_MAX) {
      const { getLocalText } = StrTools;
      const grab = (): void => clanNewRedBagManager.ui.tabBag.selectByTag(GRAB);
      MessageBox.ask(getLocalText(FULL), { sure: grab, sureLabel: getLocalText(TO_GRAB) });
      return;
    }
    const { canNum, tpl } = clanNewRedBagManager.tiersOf(false)[this._selected];
    const goods = goodsAt(tpl.gear);
    if (canNum <= 0) SendMsgTools.messageLocalText(NONE_LEFT);
    else if (goods) EconomySrv.gotoPrepay(goods);
    else {
      const lines = ['ClanNewRedBagManager.mouse_click 错误日志:', '充值表缺少红包档位', `[档位]${tpl.gear}`];
      NetUtils.submitErrorInfo(lines.join('\n'));
    }
  }
}

/** By its place among the packets, from 1. */
const goodsAt = (place: number): ReChargeTpl | undefined =>
  TplTable.getTbl(ReChargeTpl)
    .getFlattenList()
    .filter(({ chargeType }) => chargeType === PACKET)[place - 1];
