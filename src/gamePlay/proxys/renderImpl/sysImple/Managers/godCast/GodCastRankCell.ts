import { Box, Label } from '#engine';
import { codeSkin, FeatureTool, StrTools, Texts } from '#game';
import type { stSZZD_rank } from '#netData';

const MEDALS = ['1st.png', '2nd.png', '3rd.png'];

/** Somebody in the ranking of both pillars. */
export class GodCastRankCell extends Box<stSZZD_rank> {
  override set dataSource(row: stSZZD_rank) {
    super.dataSource = row;
    if (!row) return;
    const { frame_id: frame, head_id: head, level, name, rank, stars } = row;
    const medal = MEDALS[rank - 1];
    const picture = this.nodes.imgRank;
    picture.visible = !!medal;
    if (medal) picture.skin = codeSkin(medal);
    const words = {
      labRank: medal ? '' : `${rank || StrTools.getLocalText(Texts.UNRANKED)}`,
      name,
      dif: stars,
      val: level,
    };
    for (const [label, text] of Object.entries(words)) this.getChildByName(label, Label)!.text = `${text}`;
    FeatureTool.setCosPortBorder(this.nodes.imgFrame, frame);
    this.nodes.imgHead.skin = FeatureTool.getIcon(head);
  }
}
