/*
 * Draws one stage of the way and turns a tap on it into the request or panel that suits the stage.
 * The data setter repaints the cell from its entry and asks the expedition manager whether the
 * player can move there. The tap handler reads the same entry again and branches on type and
 * state, using level and position as the stage's address.
 */
import { Box } from '#engine';
import { SexType, SysRef } from '#game';
import { HExpdRestorePanel } from './HExpdRestorePanel';
import { HExpdStageType } from './HExpdStageType';
import { HeroExpdCmd } from './HeroExpdCmd';
import { isles } from './isles';
import type { Stage } from './marchRules';
import { isFight, StageState } from './marchRules';

export interface MarchStage {
  readonly stage: Stage;
  readonly lev: number;
  readonly pos: number;
  readonly isHere: boolean;
}

/**
 * Indexed by stage type, so the order must follow HExpdStageType: 0 is START, 9 is PORTAL.
 * ABANDONED is -1, but the setter returns before it looks up a name.
 */
const names = ['渡口', '拦路的', '强敌', '小铺', '灵泉', '祭坛', '酒馆', '首领', '宝箱', '去下一程'];

/** An island of the way: a tap leads to what waits there. */
export class HExpdStageCell extends Box<MarchStage> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._go);
  }

  override set dataSource(entry: MarchStage) {
    super.dataSource = entry;
    if (!entry) return;
    const { isHere, lev, pos, stage } = entry;
    const { nState, nType } = stage;
    const isLost = nType === HExpdStageType.ABANDONED;
    const canGo = SysRef.heroExpdManager.checkCanMove2(lev, pos);
    const isPassed = nState === StageState.DONE && nType !== HExpdStageType.PORTAL;
    // An island that nobody went to has sunk.
    this.visible = !isLost;
    if (isLost) return;
    this.nodes.imgIsle.skin = isles[nType];
    this.nodes.labName.text = names[nType] ?? '';
    this.nodes.imgDone.visible = isPassed;
    this.alpha = isHere || canGo || isPassed ? 1 : 0.7;
    const me = this.nodes.boxMe;
    me.visible = isHere;
    if (isHere) me.nodes.imgHead.skin = SexType.getMyIcon();
  }

  private _go(): void {
    const { lev: subID, pos, stage } = this.dataSource;
    const { heroExpdManager: march } = SysRef;
    const { nState, nType } = stage;
    // Portal and shop come before the DONE check, so both still answer a tap once done; the
    // branches below it serve unfinished stages only.
    if (nType === HExpdStageType.PORTAL) march.sendRpcNotice(HeroExpdCmd.REQ_GOTO_NEXT_LEV);
    else if (nType === HExpdStageType.SHOP) march.sendRpcNotice(HeroExpdCmd.REQ_SHOP_ITEMS, { subID, pos });
    else if (nState === StageState.DONE) return;
    else if (isFight(nType)) march.sendRpcNotice(HeroExpdCmd.REQ_STAGE_INFO, { subID, pos });
    else if (nType === HExpdStageType.TAVERN) march.sendRpcNotice(HeroExpdCmd.REQ_TAVERN_INFO, { subId: subID });
    else if (nType === HExpdStageType.TREASURE) march.sendMove2(subID, pos);
    else HExpdRestorePanel.getMe().showRestore(subID, pos, nType === HExpdStageType.REVIVE);
  }
}
