import { Box } from '#engine';
import { CardFormatType, CardTool, CombatFieldBase, codeSkin, MyLogicData, StrTools, Texts } from '#game';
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
    const { fightobjs, fightscore, onlyid, shown, win } = side;
    const places = this.name === 'boxLeft' ? CardFormatType.FMTS : CardFormatType.FMTS2;
    const slots: object[] = places.map(() => ({ isBlank: true }));
    for (const { cardid, cardlev, fightpos, iscrystalslothero } of fightobjs) {
      if (CombatFieldBase.fightposIsDaoFa(fightpos) || !places.includes(fightpos)) continue;
      const card = CardTool.genCard(cardid, cardlev);
      const hero = shown[fightpos];
      const display = hero?.cardid ? { ...hero, onlyid } : null;
      card.Data.disInfo = display ?? undefined;
      const isOthers = `${onlyid}` !== `${MyLogicData.roleOnlyId}`;
      const click = !!display && isOthers;
      slots[places.indexOf(fightpos)] = {
        card,
        click,
        noClick: !click,
        display,
        onlyId: display?.cardonlyid,
        lev: cardlev,
        iscrystalslothero,
      };
    }
    this.nodes.listCard.array = slots;
    this.nodes.imgRst.skin = codeSkin(win ? 'img_sheng.png' : 'img_bai.png');
    this.nodes.labCP.text = StrTools.getLocalText(Texts.POWER, [StrTools.getCurrencyStr(Number(fightscore))]);
  }
}
