/*
 * Draws one quality's pile in the nest and passes a click on to the nest's manager, which then
 * redraws all piles with the new choice.
 */
import { Box, ColorFilter } from '#engine';
import { SendMsgTools, SysRef, Texts } from '#game';
import type { HomeLandPetEggTpl } from './HomeLandPetEggTpl';

interface EggPile {
  readonly tpl: HomeLandPetEggTpl;
  readonly have: number;
  readonly tip: boolean;
  readonly selectSelf: boolean;
}

const unSelEggBright = new ColorFilter().brightness(-40);

/** The eggs of one quality, to choose. */
export class HomeLandPetEggBox extends Box<EggPile> {
  override set dataSource(pile: EggPile) {
    super.dataSource = pile;
    if (!pile) return;
    const { have, selectSelf, tip, tpl } = pile;
    this.nodes.labNum.text = `${have}`;
    this.nodes.imgTip.visible = tip;
    this.nodes.imgSelect.visible = selectSelf;
    this.nodes.imgUnselect.visible = !selectSelf;
    this.nodes.egg.filters = selectSelf ? [] : [unSelEggBright];
    // The box gets new data at each redraw, so the former listener goes first; otherwise one click
    // would be answered several times, also for older rows.
    this.off('click', this);
    this.on('click', this, () => {
      if (SysRef.petEgg.isPlayEff) SendMsgTools.messageLocalText(Texts.WAIT);
      else SysRef.petEgg.refreshPetEgg(tpl.quality);
    });
  }
}
