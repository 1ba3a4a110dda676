import type { ActivitySubTpl } from '#game';
import { ActivityImpl, ItemTool, StrTools, SysRef } from '#game';
import { kaifuhuodongzi4UI } from '#views';

const WINDOW = 61;
const SIGN = 142;
const DAY = 615; // 第&0&天奖励

/** A day's gifts, as the list shows them. */
export interface SignDay {
  readonly tpl: ActivitySubTpl;
  readonly canGet: boolean;
  readonly got: boolean;
}

/** A new player's first eight days, each with its gifts. */
export class NewSerSign extends ActivityImpl<kaifuhuodongzi4UI> {
  private _shown: SignDay | null = null;

  constructor() {
    super(WINDOW, SIGN, SysRef.eightLoginManager, kaifuhuodongzi4UI);
  }

  /** The next great gift that waits; the last one when all are taken. */
  getNextUnclaimedSpecialReward(): ActivitySubTpl | null {
    const special = this._subTpls.filter(({ param4Desc }) => param4Desc);
    return special.find(({ subID }) => !this.isGot(subID)) ?? special.at(-1) ?? null;
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.listRwd.on('select', this, (index: number) => {
      const day = this._ui.listRwd.array[index];
      this._ui.listRwd.selectedIndex = -1;
      if (day) this.onItemClick(day);
    });
    this._ui.imgShowRewardCanGet.on('click', this, () => this._shown && this.onItemClick(this._shown));
  }

  /** What can be had is taken, all else explains itself. */
  onItemClick(day: SignDay): void {
    const { canGet, got, tpl } = day;
    if (canGet && !got) this.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID });
    else this._showDetail(day);
  }

  protected override renderPanel(): void {
    const days = this._days;
    this._ui.listRwd.array = days;
    const today = days.find(({ canGet, got }) => canGet && !got);
    const next = this.getNextUnclaimedSpecialReward();
    if (today) this._showDetail(today);
    else if (next) this._showDetail(this._dayOf(next));
  }

  protected override checkTip(): void {
    const waits = this._days.some(({ canGet, got }) => canGet && !got);
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, waits);
  }

  private get _days(): SignDay[] {
    return this._subTpls.map((tpl) => this._dayOf(tpl));
  }

  private _dayOf(tpl: ActivitySubTpl): SignDay {
    const { param1, subID } = tpl;
    return { tpl, canGet: this.nDay + 1 >= param1 && this.isCanGet(subID), got: this.isGot(subID) };
  }

  private _showDetail(day: SignDay): void {
    this._shown = day;
    const { _ui } = this;
    const { canGet, got, tpl } = day;
    const { param1, param4Desc, rwd0 } = tpl;
    _ui.labShowRewardDesc.text = StrTools.getLocalText(DAY, [param1]) + (param4Desc ? `：${param4Desc}` : '');
    _ui.listShowReward.array = ItemTool.splitAsItems(rwd0);
    _ui.imgShowRewardGot.visible = got;
    _ui.imgShowRewardCanGet.visible = !got && canGet;
    _ui.imgShowRewardCanotGet.visible = !got && !canGet;
  }
}
