/*
 * Fills one row of a list of racing guilds from the entry that SignedList builds out of race, rank
 * and guild info. The setter draws medal or rank, name and the mark of the player's own guild,
 * then asks the list tips which columns apply, so one cell serves both season and practice.
 */
import { Box } from '#engine';
import { UITools } from '#game';
import { neighbours } from '../neighbours';
import type { ListedSect } from '../seasons/paramStatus';
import { paramStatus } from '../seasons/paramStatus';
import { nameOfSect } from '../seasons/ThreeRealmsTools';
import { SaiChengType } from './SaiChengType';
import { ThreeRealmsCanSaiMingDanTip } from './ThreeRealmsCanSaiMingDanTip';
import { ThreeRealmsPracticeCanSaiMingDanTip } from './ThreeRealmsPracticeCanSaiMingDanTip';

const medals = ['1st', '2nd', '3rd'];

/** A guild among those who race. */
export class ThreeRealmsCanSaiMingDanCell extends Box<ListedSect> {
  override set dataSource(entry: ListedSect) {
    super.dataSource = entry;
    if (!entry) return;
    const { id, info, rank } = entry;
    // Rank 1 reads index 0; from rank 4 on there is no medal and the plain number shows instead.
    const medal = medals[rank - 1];
    const { boxRank, gradeBox, groupLab, rankLab } = this.nodes;
    this.nodes.own.visible = Number(info.sectID) === neighbours.myClanData.ClanId;
    boxRank.visible = !!medal;
    rankLab.visible = !medal;
    if (medal) UITools.showViewSwitcherByName(boxRank, medal);
    rankLab.text = `${rank}`;
    this.nodes.xianMengLab.text = nameOfSect(info.sectName, info.sectID);
    const normal = ThreeRealmsCanSaiMingDanTip.getMe();
    // A closed tip answers false, so the open one decides. Points depend on the season's tip alone
    // and stay hidden while only the practice list is open.
    groupLab.visible = normal.groupVis || ThreeRealmsPracticeCanSaiMingDanTip.getMe().groupVis;
    if (groupLab.visible) groupLab.text = paramStatus.getNameByValue(entry);
    gradeBox.visible = normal.gradeVis;
    if (gradeBox.visible) this._grade(id, info);
  }

  /** In the second race only those count who have gained points there. */
  private _grade(race: number, { param, score }: ListedSect['info']): void {
    const isSecond = race === SaiChengType.BAIYUZHENGBA;
    if (!isSecond && race !== SaiChengType.SHIYUZHENGBA) return;
    const { gradeAddLab: add, gradeLab } = this.nodes.gradeBox.nodes;
    add.visible = isSecond && param > 0;
    // In the second race, score 120 with param 30 shows 120 and (+30), while param 0 shows 0
    // without an addition.
    gradeLab.text = isSecond && !param ? '0' : `${Number(score)}`;
    if (add.visible) add.text = `(+${param})`;
  }
}
