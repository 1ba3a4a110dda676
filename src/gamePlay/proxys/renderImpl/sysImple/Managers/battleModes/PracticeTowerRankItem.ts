import { Box, Label, Picture } from '#engine';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { SysRef } from '../../SysRef';
import { medalOf } from '../activity/RankTierCell';
import { FeatureTool } from '../role/FeatureTool';
import type { Climber } from './ClimberRanking';

/** A climber in a ranking. A tap shows who they are. */
export class PracticeTowerRankItem extends Box<Climber> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._look);
  }

  override set dataSource(climber: Climber) {
    super.dataSource = climber;
    if (!climber) return;
    const { headframe = 0, headId, name, rank, record, round } = climber;
    const medal = medalOf(rank);
    this.getChildByName('imgRank', Picture)!.skin = medal;
    this.getChildByName('labRank', Label)!.text = medal ? '' : `${rank}`;
    this.getChildByName('labName', Label)!.text = name ?? '';
    const floor = this.getChildByName('labFloor', Label)!;
    floor.text = `${record ?? 0}层`;
    floor.y = round ? 12 : 26;
    this.getChildByName('labTime', Label)!.text = round ? `${round}回合` : '';
    this.getChildByName('imgHead', Picture)!.skin = FeatureTool.getIcon(headId ?? 1);
    FeatureTool.setCosPortBorder(this.getChildByName('imgBorder', Picture)!, headframe);
  }

  private _look(): void {
    const id = this.dataSource?.onlyid;
    if (id && `${id}` !== `${MyLogicData.roleOnlyId}`) SysRef.othersManager.reqTargetInfo(id);
  }
}
