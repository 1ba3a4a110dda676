import { Box } from '#engine';
import { CardTool, CombatFieldBase, codeSkin, MyLogicData, StrTools, Texts } from '#game';
import type { pbDisPlayFormationSingle, pbFightBriefingPlayer } from '#netData';

interface Side extends pbFightBriefingPlayer {
  readonly win: boolean;
  /** What is known of its heroes, by place. */
  readonly shown: readonly pbDisPlayFormationSingle[];
}

/** Where the hero of each fight position stands in the strip. */
const _myPos2Index = [4, 1, 3, 0, 5, 2];
const _foePos2Index = [1, 4, 0, 3, 2, 5];

/** One side of a fight, hero by hero. */
export class KRFightRcdPlayerCell extends Box<Side> {
  override set dataSource(side: Side) {
    super.dataSource = side;
    if (!side) return;
    const { fightobjs, fightscore, onlyid, shown, win } = side;
    const places = this.name === 'boxLeft' ? _myPos2Index : _foePos2Index;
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
