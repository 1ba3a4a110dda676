import type { Button } from '#engine';
import { Box, List } from '#engine';
import { ItemTool, SysRef, UITools } from '#game';

const REACHED = '#147558';
const SHORT = '#AD4800';

/** A value to reach in a ranking event. */
export interface RankGoal {
  readonly mainID: number;
  readonly gemRankType: number;
  readonly rwd0: string;
  readonly count: number;
  readonly curCount: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
  readonly intro: string;
}

/** A value to reach, with what it gives. */
export class RankRwdBox extends Box<RankGoal> {
  protected override onAwake(): void {
    super.onAwake();
    this._button.on('click', this, () => {
      const { count: index, gemRankType: type, mainID: mainId } = this.dataSource;
      SysRef.sendRpcNotice('28.225', { mainId, type, index });
    });
  }

  override set dataSource(goal: RankGoal) {
    super.dataSource = goal;
    if (!goal) return;
    const { canGet, count, curCount, hasGet, intro, rwd0 } = goal;
    UITools.getFirstChildByName(this, 'listItem', List)!.array = ItemTool.splitAsItems(rwd0);
    this._button.visible = !hasGet;
    this._button.disabled = !canGet;
    UITools.getFirstChildByName(this, 'imgTip')!.visible = canGet && !hasGet;
    this.nodes.receive.visible = hasGet;
    this.nodes.prog.text = intro;
    const current = this.nodes.labCurrent;
    current.text = `${Math.min(curCount, count)}`;
    current.color = curCount >= count ? REACHED : SHORT;
    this.nodes.labGoal.text = `/${count}`;
  }

  private get _button(): Button {
    return this.nodes.btnGet;
  }
}
