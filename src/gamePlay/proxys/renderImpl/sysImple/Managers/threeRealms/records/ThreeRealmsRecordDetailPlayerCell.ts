import { Box } from '#engine';
import { FightResultType, foughtHeroes, StrTools, Texts } from '#game';
import type { pbDisPlayFormationSingle, pbFightBriefingPlayer } from '#netData';

interface Side extends pbFightBriefingPlayer {
  readonly winside: number;
  readonly formationDetail: readonly pbDisPlayFormationSingle[];
}

/** One side of a fight, hero by hero. */
export class ThreeRealmsRecordDetailPlayerCell extends Box<Side> {
  override set dataSource(side: Side) {
    super.dataSource = side;
    if (!side) return;
    const { fightscore, formationDetail, winside } = side;
    this.nodes.listCard.array = foughtHeroes({
      side,
      isLeft: this.name === 'boxLeft',
      displayOf: ({ cardid }) => formationDetail.find((hero) => hero.cardid === cardid),
    });
    this.nodes.imgRst.skin = FightResultType.getFullResultSkin(winside);
    this.nodes.labCP.text = StrTools.getLocalText(Texts.POWER, [StrTools.getCurrencyStr(Number(fightscore))]);
  }
}
