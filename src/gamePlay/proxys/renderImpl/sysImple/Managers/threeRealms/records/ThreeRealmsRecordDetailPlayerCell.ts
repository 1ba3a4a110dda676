import { Box } from '#engine';
import { CardFormatType, CardTool, CombatFieldBase, FightResultType, StrTools, Texts } from '#game';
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
    const { fightobjs, fightscore, formationDetail, onlyid, winside } = side;
    const places = this.name === 'boxLeft' ? CardFormatType.FMTS : CardFormatType.FMTS2;
    const slots: object[] = places.map(() => ({ isBlank: true }));
    for (const { cardid, cardlev, fightpos, iscrystalslothero } of fightobjs) {
      if (CombatFieldBase.fightposIsDaoFa(fightpos) || !places.includes(fightpos)) continue;
      const card = CardTool.genCard(cardid, cardlev);
      const known = formationDetail.find((hero) => hero.cardid === cardid);
      const display = known ? { ...known, onlyid } : null;
      card.Data.disInfo = display ?? undefined;
      const own = { display, onlyId: display?.cardonlyid, lev: cardlev, iscrystalslothero };
      slots[places.indexOf(fightpos)] = { card, click: !!display, noClick: !display, ...own };
    }
    this.nodes.listCard.array = slots;
    this.nodes.imgRst.skin = FightResultType.getFullResultSkin(winside);
    const power = StrTools.getCurrencyStr(Number(fightscore));
    this.nodes.labCP.text = StrTools.getLocalText(Texts.POWER, [power]);
  }
}
