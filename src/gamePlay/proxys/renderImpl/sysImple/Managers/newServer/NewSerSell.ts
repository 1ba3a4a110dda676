import { ActivityImpl, packsLeft, RmbTpl, SysRef } from '#game';
import { kaifuhuodongzi1UI } from '#views';

const WINDOW = 4;
const SALE = 141;

/** Each day of a new server has packs of its own. */
export class NewSerSell extends ActivityImpl<kaifuhuodongzi1UI> {
  constructor() {
    super(WINDOW, SALE, SysRef.newSerManager, kaifuhuodongzi1UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({
      rechargechanged: () => {
        this.renderPanel();
        this.checkTip();
      },
    });
  }

  /** The first pack of each day is free. */
  protected override checkTip(): void {
    const [first] = this._ids;
    const isFree = !!first && SysRef.activityMan.getRechargeTip(Number(first));
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, false, isFree);
  }

  private get _ids(): readonly string[] {
    return this._subTpls[this.nDay]?.desc.split('|').filter(Boolean) ?? [];
  }

  protected override renderPanel(): void {
    const { _ids: ids } = this;
    if (!ids.length) {
      this.closeMe();
      return;
    }
    const packs = ids.flatMap((id, i) => {
      const tpl = RmbTpl.queryByID(Number(id));
      if (!tpl) return [];
      const buyCnt = packsLeft(tpl);
      return [{ tpl, buyCnt, sellOut: buyCnt === 0, dot: i === 0 && buyCnt > 0 }];
    });
    this._ui.listRwd.array = packs.toSorted((a, b) => Number(a.sellOut) - Number(b.sellOut));
  }
}
