/*
 * Renders one row of a tournament's ranking and, on a tap on the portrait, asks for information
 * about whoever stands there. Setting dataSource fills the row, either from the entry itself or,
 * with noRank, partly from the player's own data. The tap reads the dataSource of that moment, so
 * one listener serves whatever row the box shows later.
 */
import { Box, host } from '#engine';
import type { Int64 } from '#netData';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { Framework } from '#src/kelto/framework/Framework';
import { codeSkin } from '../../codeSkin';
import { SysRef } from '../../SysRef';
import { faceOf, lookOf } from '../contest/Duelist';
import { ArenaRobotTpl } from '../Others/tpl/ArenaRobotTpl';
import { FeatureTool } from '../role/FeatureTool';
import { SexType } from '../role/SexType';

/** Somebody in the ranking of a tournament. */
export interface ChapionRank {
  /** From 1. */
  readonly index: number;
  readonly name: string;
  readonly headId: number;
  readonly headframeid: number;
  readonly championpoint: number;
  /** Of its points, where they aren't plain ones. */
  readonly unit?: string;
  readonly fightscore: Int64;
  readonly onlyid: Int64;
  readonly robot?: boolean;
  /** Negative for a robot of the arena. */
  readonly botid?: number;
  /** The tournament that it belongs to; the server's own has none. */
  readonly actType?: string;
  /** The player, who has no place. */
  readonly noRank?: boolean;
}

/**
 * The places that get a picture instead of a number. A higher value needs as many more names in
 * the list that imgRank picks from.
 */
const MEDALS = 3;
/** Asks for somebody's last line-up across servers. */
const LINE_UP = 11;

export class ChapionRankBox extends Box<ChapionRank> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.imgHead.on('click', this, () => this.dataSource && this._showWho(this.dataSource));
  }

  override set dataSource(row: ChapionRank | null) {
    super.dataSource = row;
    if (!row) return;
    const { botid = 0, championpoint, fightscore, headframeid, headId, index, name, noRank, unit = '' } = row;
    // A botid of -5 looks up robot 5; 0 or a missing one means that it isn't a robot of the arena.
    const bot = botid < 0 ? ArenaRobotTpl.queryByID(-botid) : null;
    const hasMedal = !noRank && index <= MEDALS;
    // Places count from 1 and the list from 0, so place 2 takes 2nd.png. Without a medal the skin
    // is emptied, as the box may have shown one before.
    this.nodes.imgRank.skin = hasMedal ? codeSkin(`${['1st', '2nd', '3rd'][index - 1]}.png`) : '';
    const own = StrTools.nameWithZone(MyLogicData.name, MyLogicData.roleOnlyId);
    this.nodes.labRank.text = noRank ? StrTools.getLocalText(Texts.UNRANKED) : hasMedal ? '' : `${index}`;
    this.nodes.labName.text = noRank ? own : StrTools.asWritten(name);
    this.nodes.labScore.text = noRank ? '--' : `${championpoint}${unit}`;
    this.nodes.labCP.text = StrTools.getLocalText(Texts.POWER, [StrTools.getCpStr(Number(fightscore))]);
    // The player's own icon goes first, then the face of an arena robot, and only then the headId
    // of the entry.
    this.nodes.imgHead.skin = noRank
      ? SexType.getMyIcon()
      : bot
        ? faceOf({ look: lookOf(bot) })
        : FeatureTool.getIcon(headId);
    FeatureTool.setCosPortBorder(this.nodes.imgBorder, headframeid, noRank);
  }

  /**
   * Robots and entries without an id have nobody to ask about, and a tap on the player's own row
   * does nothing. A row of 'chapion' asks for the line-up across servers, one without actType asks
   * on this server, and one of another tournament asks nothing.
   */
  private _showWho({ actType, onlyid, robot }: ChapionRank): void {
    if (robot || !Number(onlyid)) {
      if (Framework.getMe().isDebug) host.alert('机器人');
      return;
    }
    // Compared as text, so that the two ids needn't have the same type.
    if (`${onlyid}` === `${MyLogicData.roleOnlyId}`) return;
    if (actType === 'chapion') SysRef.sendRpcNotice('31.95', { nType: LINE_UP, nParm4: onlyid });
    else if (!actType) SysRef.othersManager.reqTargetInfo(onlyid);
  }
}
