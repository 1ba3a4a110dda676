/*
 * Shows the invitation goals under two tabs, gives a bonus to the heroes and sends claims to the
 * server side through vipServiceManager, which holds the counts and the rewards taken. Both
 * followed events end in _told, which compares the bonus row with the last one known, updates the
 * entrance and its dot, and redraws an open panel. _render builds the rows anew from the current
 * counts; _known is all that is kept here.
 */
import { AttrType, BtnID, CardTool, ManagerBase, RDBinder, SysRef, TplTable } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { yaoqingyouliUI } from '#views';
import { WechatShareAttrTpl } from './WechatShareAttrTpl';
import type { ShareGoal } from './WechatShareListCell';
import { WechatShareTpl } from './WechatShareTpl';

const TODAY = 1;
/**
 * Stands in the order of the tabs, since _render takes the type by the selected index and fills
 * both dots from this list.
 */
const TABS = [TODAY, 2];
/** Its goals stand above those of the other perks. */
const PERKS = 100;
const DOT = 48001;

/** Rewards for inviting others by the host's own window, today's and all. */
export class WechatShareManager extends ManagerBase<yaoqingyouliUI> {
  private _known: WechatShareAttrTpl | null = null;

  constructor() {
    super(yaoqingyouliUI);
  }

  protected override initManager(): void {
    CardTool.bindBounsAttrByID(() => this._gift?.JL ?? []);
    this.follow({ perksChanged: this._told, '2.47': this._told });
  }

  override beforeOpen(): boolean {
    return PfApi.getMe().canShare;
  }

  /** What company gives to all heroes. */
  private get _gift(): WechatShareAttrTpl | null {
    return WechatShareAttrTpl.reachedBy(SysRef.vipServiceManager.totalShareNum);
  }

  private _told(): void {
    // Compared by identity, so heroes are worked out again when another row is reached and not at
    // each invitation.
    if (this._known !== this._gift) {
      this._known = this._gift;
      for (const card of CardTool.getCards()) card.initAttr();
      SysRef.sendCall('heroChanged', null);
    }
    const { canShare } = PfApi.getMe();
    SysRef.actEntranceManager.setBtnState(BtnID.SHARE, canShare, this);
    RDBinder.sendTip(this, DOT, canShare && TABS.some((type) => this._waits(type)));
    if (this.isOpen) this._render();
  }

  protected override initPanel(): void {
    this._ui.tabType.on('select', this, this._render);
  }
  protected override afterOpen(): void {
    this._render();
  }

  /**
   * Type 1 is measured by today's count and the other by the total. With shareNum 5, a count of 4
   * leaves canGet false and 5 makes it true.
   */
  private _goals(type: number): ShareGoal[] {
    const { todayShareNum, totalShareNum } = SysRef.vipServiceManager;
    const count = type === TODAY ? todayShareNum : totalShareNum;
    return TplTable.getTbl(WechatShareTpl)
      .getAll()
      .filter((tpl) => tpl.type === type)
      .map((tpl) => ({
        tpl,
        count,
        canGet: count >= tpl.shareNum,
        canHas: SysRef.vipServiceManager.rwdGot(keyOf(tpl)),
      }));
  }
  private _waits(type: number): boolean {
    return this._goals(type).some(({ canGet, canHas }) => canGet && !canHas);
  }

  private _render(): void {
    const { imgTipAll, imgTipToday, labGift, listGoal, tabType } = this._ui;
    const attrs = (this._gift?.JL ?? []).map(({ type, value }) => `${AttrType.toName(type, false)}+${value}`);
    labGift.text = attrs.length ? `同舟的人多了，全体英雄${attrs.join('、')}` : '船还有空位，喊朋友一起来';
    listGoal.array = this._goals(TABS[tabType.selectedIndex] ?? TODAY);
    [imgTipToday.visible, imgTipAll.visible] = TABS.map((type) => this._waits(type));
  }

  share(): void {
    // Hosts don't say whom the invitation has reached: the way there and back counts.
    const card = { title: 'Tamsel', imageUrl: '', imageUrlId: '' };
    SysRef.earned.share(card, '28.95', { type: 0, order: 0, addtimes: 1 });
  }

  claim({ id: index, type }: WechatShareTpl): void {
    SysRef.vipServiceManager.sendOper({ fun: PERKS + type, index });
  }
}

/**
 * Joins the two numbers that claim sends apart: id 3 of type 2 is claimed as fun 102 and index 3,
 * and looked up as 102003. Ids have to stay below 1000, or they would run into the next type.
 */
const keyOf = ({ id, type }: WechatShareTpl): number => 1000 * (PERKS + type) + id;
