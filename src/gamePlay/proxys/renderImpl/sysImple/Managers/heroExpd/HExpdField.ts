import type { InsTpl, ManagerBase } from '#game';
import { ChlgFailPanel, ChlgRwdPanel, ItemTool, MapActType, ModeField, SysRef } from '#game';
import type { pbQueryFightResultRet } from '#netData';
import { HExpdStagePanel } from './HExpdStagePanel';
import { HeroExpdCmd } from './HeroExpdCmd';

/** Where the expedition fights its way through. */
export class HExpdField extends ModeField {
  override readonly advice = { cardFormatManager: () => SysRef.heroExpdManager.openFormat() };

  protected override get playsType(): number {
    return MapActType.HERO_EXPEDITION;
  }
  protected override get home(): ManagerBase {
    return SysRef.heroExpdManager;
  }

  protected override handleChlgStart(): void {
    HExpdStagePanel.getMe().closeMe();
    SysRef.advFmtManager.closeMe();
  }

  override handleChlgRet({ items, thecode, win }: pbQueryFightResultRet, { id }: InsTpl): void {
    const { heroExpdManager } = SysRef;
    heroExpdManager.registerNotice(HeroExpdCmd.UPDATE_BUFF);
    // Nothing has begun where only the result was wanted: it is open still.
    HExpdStagePanel.getMe().closeMe();
    if (thecode !== 0) return;
    // Who only wanted the result is on the way still, and is asked to choose a talisman there.
    const ask = this.isOpen ? null : (): void => heroExpdManager.sendRpcNotice(HeroExpdCmd.REQ_UPDATE_INFO);
    if (win) ChlgRwdPanel.getMe().showPanel({ rwds: ItemTool.srv2Client(items) }, this.playsType, false, id, ask);
    else ChlgFailPanel.getMe().showPanel(this.playsType, id);
  }
}
