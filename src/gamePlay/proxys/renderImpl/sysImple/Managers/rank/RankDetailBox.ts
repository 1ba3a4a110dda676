/*
 * Fills a row with one achiever: place, face, name, level and the time of reaching it. A tap on
 * the head asks for more about that player, but not when it is the player's own.
 */
import { Box } from '#engine';
import { FeatureTool, MyLogicData, StrTools, SysRef, showPlace, TimerServer } from '#game';
import type { pbChartAchPlayerInfo } from '#netData';

type Achiever = Omit<pbChartAchPlayerInfo, 'playername'> & { readonly playername: string; readonly rank: number };

/** Somebody who has reached it, and when. */
export class RankDetailBox extends Box<Achiever> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.head.on('click', this, () => {
      // Read at the tap and not before, as the listener is set once while the row may be filled
      // again.
      const { playeronlyid } = this.dataSource!;
      if (`${playeronlyid}` !== `${MyLogicData.roleOnlyId}`) SysRef.othersManager.reqTargetInfo(playeronlyid);
    });
  }

  /**
   * An accessor that overrides only the setter would read as undefined, and the tap needs the
   * data.
   */
  override get dataSource(): Achiever | null {
    return super.dataSource;
  }
  override set dataSource(player: Achiever | null) {
    super.dataSource = player;
    if (!player) return;
    const { headid, playerlevel, playername, rank, timetick } = player;
    showPlace(this, rank);
    this.nodes.head.nodes.imgHead.skin = FeatureTool.getIcon(headid);
    this.nodes.name.text = StrTools.asWritten(playername);
    this.nodes.lev.text = `${playerlevel}级`;
    // `timetick` counts seconds and the formatter takes milliseconds: 60 becomes 60000.
    this.nodes.time.text = TimerServer.formatByMiniSec('[yy]-[mo]-[dd] [hh]:[mm]:[ss]', timetick * 1000);
  }
}
