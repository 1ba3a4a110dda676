import { Box } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { ModelBox } from '#src/script/ModelBox';
import { UITools } from '../../UITools';
import type { Card } from '../card/cardBase/Card';

/** How a place answers to a hero that is carried around: whether it could take it, and whether it would now. */
type Light = 'off' | 'free' | 'aimed';

/** A place of a line-up, with the figure of its hero. */
export class FormatBox extends Box<Card> {
  override set dataSource(card: Card | null) {
    super.dataSource = card;
    const figure = this.nodes.boxModel;
    const plate = this.nodes.boxHero;
    figure.visible = plate.visible = card !== null;
    if (!card) return;
    figure.getComponent(ModelBox).show(card.model);
    plate.nodes.labName.text = card.Tpl.name;
    plate.nodes.labLev.text = StrTools.getLocalText(Texts.LEVEL, [card.Level]);
    UITools.showViewSwitcherByName(plate.nodes.boxCamp, card.Camp);
  }

  /** Marks that a hero can still come here. */
  set open(value: boolean) {
    this.nodes.imgAdd.visible = value && this.dataSource === null;
  }

  /** Its figure is in the player's hand meanwhile. */
  set lifted(value: boolean) {
    this.nodes.boxModel.alpha = value ? 0.3 : 1;
  }

  set light(value: Light) {
    const lit = this.nodes.imgLit;
    lit.visible = value !== 'off';
    lit.alpha = value === 'aimed' ? 1 : 0.45;
  }
}
