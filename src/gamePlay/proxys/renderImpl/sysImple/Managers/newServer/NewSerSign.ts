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
  }

  /** What can be had is taken, all else explains itself. */
  onItemClick({ canGet, got, tpl }: SignDay): void {
    if (canGet && !got) this.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID });
    else this._showDetail(tpl);
  }

  protected override renderPanel(): void {
    this._ui.listRwd.array = this._days;
    const next = this.getNextUnclaimedSpecialReward();
    if (next) this._showDetail(next);
  }

  protected override checkTip(): void {
    const waits = this._days.some(({ canGet, got }) => canGet && !got);
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, waits);
  }

  private get _days(): SignDay[] {
    return this._subTpls.map((tpl) => ({
      tpl,
      canGet: this.nDay + 1 >= tpl.param1 && this.isCanGet(tpl.subID),
      got: this.isGot(tpl.subID),
    }));
  }

  private _showDetail({ param1, param4Desc, rwd0, subID }: ActivitySubTpl): void {
    const { _ui } = this;
    _ui.labShowRewardDesc.text = StrTools.getLocalText(DAY, [param1]) + (param4Desc ? `：${param4Desc}` : '');
    _ui.listShowReward.array = ItemTool.splitAsItems(rwd0);
    const got = this.isGot(subID);
    const canGet = this.isCanGet(subID);
    _ui.imgShowRewardGot.visible = got;
    _ui.imgShowRewardCanGet.visible = !got && canGet;
    _ui.imgShowRewardCanotGet.visible = !got && !canGet;
  }
}
