import { getLocalText } from '../../../../../../game/orv/render/sysTools/utils/localText';
import { CardPanel } from './CardPanel';

const RANK = 1262;

/** A monster shown as a hero: it can only be looked at. */
export class MonsCardPanel extends CardPanel {
  constructor() {
    super(false);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { _ui } = this;
    _ui.operMask.visible = true;
    _ui.tabTypeHero.selectedIndex = 0;
    const hidden = [
      ...[_ui.btnGraph, _ui.btnStory, _ui.boxOper, _ui.btnOper, _ui.boxSwitch, _ui.btnSwitchHide, _ui.boxSkills],
      ...[_ui.boxEquip0, _ui.boxEquip1, _ui.boxEquip2, _ui.boxEquip3, _ui.boxEquip6, _ui.boxRaiseStar],
    ];
    for (const part of hidden) part.visible = false;
    this.renderPanel();
  }

  override renderPanel(): void {
    super.renderPanel();
    for (const button of [this._ui.btnComment, this._ui.btnStory, this._ui.btnGraph]) button.visible = false;
  }

  override renderBase(): void {
    super.renderBase();
    const { _card: card, _ui } = this;
    if (!card) return;
    _ui.boxRiseLev.visible = card.isRise;
    _ui.boxRank.visible = !card.isRise && card.Insqua > 0;
    if (!card.isRise) _ui.labRank.text = getLocalText(RANK);
  }
}
