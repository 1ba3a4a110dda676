/*
 * Shows the farm's two cards on two tabs and starts the purchase of the one in view. Opening
 * selects a tab, and the tab's select event renders it: the card's table row goes into _tpl, from
 * which the button's label and the purchase both work out the goods. What the player owns is read
 * anew each time from the farm manager's shared cards.
 */
import { EconomySrv, ManagerBase, NetUtils, ReChargeTpl, StrTools, SysRef, Texts, TplTable, UIStage } from '#game';
import { farm3UI } from '#views';
import { FarmCardTpl } from './FarmCardTpl';
import { FarmCard } from './farmRules';

/** Width of an item. */
const CELL = 100;
/** Room between two. */
const GAP = 16;
const PRIVILEGES = 226; // 特权
const CHEAPER = 217; // 激活月卡后购买永久卡，价格更优惠
/** Text with what the monthly card does. */
const MONTHLY_WORDS = 1107; // 每日领取专属奖励|药圃收成提升|可以预播种子，一键预播|可以播种会跑的参和月桃
/** The same of the one for ever. */
const FOR_EVER_WORDS = 1228; // 每日领取更多专属奖励|永久有效|药圃收成大幅提升|可以使用全部种子

/** The farm's two cards. */
export class FarmCardPanel extends ManagerBase<farm3UI> {
  private _tpl: FarmCardTpl | null = null;
  /** The tab to begin with; -1 is the one that fits. */
  private _index = -1;

  constructor() {
    super(farm3UI);
  }

  openByIndex(tab: number): void {
    this._index = tab;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabCard.on('select', this, this._render);
    this._ui.btnGet.on('click', this, this._buy);
  }

  protected override afterOpen(): void {
    const { tabCard } = this._ui;
    const { actForever } = SysRef.farmManager.farm.cards;
    // Going through -1 makes the selection below a change even if the same tab was left selected
    // last time; _render returns early for -1.
    tabCard.selectedIndex = -1;
    tabCard.items[0].disabled = actForever;
    tabCard.selectedIndex = this._index >= 0 ? this._index : Number(actForever);
    // Used up by this opening, so that a later plain openMe chooses the tab by the cards again.
    this._index = -1;
  }

  /** What sells the card that shows: the one for ever is cheaper for those who have the other. */
  private get _goods(): ReChargeTpl | null {
    const { rechargeId = 0, speRechargeId = 0 } = this._tpl ?? {};
    const { isAct } = SysRef.farmManager.farm.cards;
    // With rechargeId 5, speRechargeId 8 and a running monthly card this looks up 8; if
    // speRechargeId is 0 it stays with 5.
    return TplTable.getTbl(ReChargeTpl).getTplInfo(isAct && speRechargeId ? speRechargeId : rechargeId);
  }

  private _render(): void {
    const { _ui } = this;
    const tab = _ui.tabCard.selectedIndex;
    if (tab < 0) return;
    const { actForever, isAct } = SysRef.farmManager.farm.cards;
    const isOwned = tab ? actForever : isAct;
    // Must be set before the button's label, since _goods reads it.
    this._tpl = FarmCardTpl.ofType(tab ? FarmCard.FOR_EVER : FarmCard.MONTHLY);
    _ui.listRwd.array = this._tpl?.rwds ?? [];
    // Centres the row: three items take 3 * 116 - 16 = 332, so in a width of 640 it starts at (640
    // + 16 - 348) / 2 = 154.
    _ui.listRwd.x = (_ui.width + GAP - _ui.listRwd.array.length * (CELL + GAP)) / 2;
    _ui.listRwd.gray = _ui.got.visible = isOwned;
    _ui.listDesc.array = StrTools.toStr(tab ? FOR_EVER_WORDS : MONTHLY_WORDS)
      .split('|')
      .map((words) => ({ desc: StrTools.formatHTML(words) }));
    _ui.btnGet.disabled = isOwned;
    _ui.btnGet.label = isOwned ? StrTools.getLocalText(Texts.ACTIVE) : (this._goods?.name ?? '');
    _ui.labTtitle.text = `${_ui.tabCard.items[tab].label}${StrTools.getLocalText(PRIVILEGES)}`;
    _ui.labTip.text = tab && !isOwned ? StrTools.getLocalText(CHEAPER) : '';
  }

  private _buy(): void {
    const goods = this._goods;
    if (goods) {
      EconomySrv.gotoPrepay(goods);
      return;
    }
    const { rechargeId, speRechargeId } = this._tpl ?? {};
    const { isAct } = SysRef.farmManager.farm.cards;
    const facts = [`[isAct]${isAct}`, `[speRechargeId]${speRechargeId}`, `[rechargeId]${rechargeId}`];
    NetUtils.submitErrorInfo(['FarmCardPanel.mouse_click 错误日志:', '找不到充值档位', ...facts].join('\n'));
  }
}
