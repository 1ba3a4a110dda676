import { Box } from '#engine';
import { FeatureTool, faceOf, lookOf, MyLogicData, reach, StrTools, SysRef, setTexts, showPlace } from '#game';
import type { pbRaceRankInfo } from '#netData';
import { neighbours } from './neighbours';

/** A place of the arena's ranking. */
export type ArenaRank = pbRaceRankInfo & { readonly id: number };

/** Somebody in the ranking; a tap on their head tells more. */
export class ArenaRankInfoItem extends Box<ArenaRank> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.imgHead.on('click', this, this._showWho);
  }

  override set dataSource(row: ArenaRank) {
    super.dataSource = row;
    if (!row) return;
    const { botid, fightscore, headframe, headId, id, name, onlyid, racepoint, sex } = row;
    const { othersManager } = SysRef;
    const isRobot = !Number(onlyid);
    showPlace(this, id);
    const texts = {
      labName: isRobot ? othersManager.getPlatformName(name) : name,
      labCP: `战力 ${StrTools.getCurrencyStr(Number(fightscore))}`,
      labScore: `${racepoint}`,
    };
    setTexts(this.nodes, texts);
    const head = this.nodes.imgHead;
    const border = this.nodes.imgPortBorder;
    head.skin = isRobot
      ? faceOf({ look: lookOf({ head: othersManager.getBotIcon(botid) }) })
      : FeatureTool.getIcon(headId || sex + 1);
    if (isRobot) othersManager.setBotPortBorder(border, botid);
    else FeatureTool.setCosPortBorder(border, headframe, `${onlyid}` === `${MyLogicData.roleOnlyId}`);
  }

  private _showWho(): void {
    const { botid, onlyid } = this.dataSource;
    if (`${onlyid}` === `${MyLogicData.roleOnlyId}`) return;
    if (Number(onlyid)) SysRef.othersManager.reqTargetInfo(onlyid);
    else {
      const row = SysRef.arenaManager.getTpl(botid);
      if (row) reach(neighbours.partnerPanel)?.showRobot(row);
    }
  }
}
