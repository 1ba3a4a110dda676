import { Box } from '#engine';
import { codeSkin, FeatureTool, StrTools, setTexts, Texts } from '#game';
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
    setTexts(this.nodes, words);
    FeatureTool.setCosPortBorder(this.nodes.imgFrame, frame);
    this.nodes.imgHead.skin = FeatureTool.getIcon(head);
  }
}
