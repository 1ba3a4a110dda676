import { Box } from '#engine';
import { codeSkin, FeatureTool, faceOf, fromBytes, lookOf, SexType, StrTools, SysRef, Texts } from '#game';
import type { pbSimpleRecPlayerInfo } from '#netData';
import { LadderRotTpl } from './LadderRotTpl';

/** One side of a record. */
type LadderSide = pbSimpleRecPlayerInfo & { readonly win: boolean };

export class RoleInfoBox extends Box<LadderSide> {
  override set dataSource(side: LadderSide) {
    super.dataSource = side;
    if (!side) return;
    const { botid, headframeid, headid, level, name, rank, win } = side;
    const row = botid ? LadderRotTpl.queryByID(botid) : null;
    const border = this.nodes.border;
    if (botid) SysRef.othersManager.setBotPortBorder(border, botid, row as never);
    else FeatureTool.setCosPortBorder(border, headframeid);
    if (row || !botid) {
      const head = row?.head
        ? faceOf({ look: lookOf(row) })
        : row
          ? SexType.toPortrait(row.sex)
          : FeatureTool.getIcon(headid);
      this.nodes.imgHead.skin = head;
      this.nodes.labName.text = row?.name ?? fromBytes(name);
      this.nodes.lev.text = `${row?.lev ?? level}`;
    }
    const { getLocalText } = StrTools;
    this.nodes.labRank.text = rank < 0 ? getLocalText(Texts.UNRANKED) : getLocalText(Texts.PLACE, [rank + 1]);
    this.nodes.imgState.skin = codeSkin(win ? 'img_sheng.png' : 'img_bai.png');
  }
}
