/*
 * Draws one side of a finished fight, with its hero cards, result and power, whenever the data is
 * set. The name of the box decides whether it is the left side. The two player ids are compared as
 * text, so that different forms of the same number still match.
 */
import { Box } from '#engine';
import { codeSkin, foughtHeroes, MyLogicData, StrTools, Texts } from '#game';
import type { pbDisPlayFormationSingle, pbFightBriefingPlayer } from '#netData';

interface Side extends pbFightBriefingPlayer {
  readonly win: boolean;
  /** What is known of its heroes, by place. */
  readonly shown: readonly pbDisPlayFormationSingle[];
}

/** One side of a fight, hero by hero. */
export class KRFightRcdPlayerCell extends Box<Side> {
  override set dataSource(side: Side) {
    super.dataSource = side;
    if (!side) return;
    const { fightscore, onlyid, shown, win } = side;
    this.nodes.listCard.array = foughtHeroes({
      side,
      isLeft: this.name === 'boxLeft',
      // fightpos is the index into shown; a place without a cardid counts as unknown.
      displayOf: ({ fightpos }) => (shown[fightpos]?.cardid ? shown[fightpos] : undefined),
      canAsk: `${onlyid}` !== `${MyLogicData.roleOnlyId}`,
    });
    this.nodes.imgRst.skin = codeSkin(win ? 'img_sheng.png' : 'img_bai.png');
    this.nodes.labCP.text = StrTools.getLocalText(Texts.POWER, [StrTools.getCurrencyStr(Number(fightscore))]);
  }
}
