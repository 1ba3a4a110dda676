import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { GrowWithParent } from '#src/script/GrowWithParent';
import { UIStage } from '../../UIStage';
import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import { CardPanel } from './CardPanel';

const RANK = 1262; // 英阶
/** Room that skills and buttons leave to its picture. */
const FREE = 272;
/** Nothing worn stands beside its picture, which grows with the room. */
const LARGEST = 1.8;
/** Height of the bar for tabs, which lies below the screen. */
const TABS = 102;

/** A monster shown as a hero: it can only be looked at. */
export class MonsCardPanel extends CardPanel {
  constructor() {
    super(false);
  }

  /** By the monster's row. */
  override openID(monsterId: number): void {
    // All that the panel shows of it has a hero's form.
    this.openCard(CardTool.getNewCard(monsterId, true) as unknown as Card);
  }

  protected override initPanel(): void {
    super.initPanel();
    // Whoever looks at a monster goes on to meet it.
    UIStage.getMe().setFree(this);
    this._ui.bottom = -TABS;
    const picture = this._ui.imgHero.parent?.getComponent(GrowWithParent);
    if (picture) picture.most = LARGEST;
    for (const part of [this._ui.boxHero, this._ui.boxLevel]) part.bottom = Number(part.ui.bottom) - FREE;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { _ui } = this;
    _ui.operMask.visible = true;
    _ui.tabTypeHero.selectedIndex = 0;
    const hidden = [
      _ui.btnGraph,
      _ui.btnStory,
      _ui.boxOper,
      _ui.btnOper,
      _ui.boxSwitch,
      _ui.btnSwitchHide,
      _ui.boxSkills,
      _ui.boxSlot0,
      _ui.boxSlot1,
      _ui.boxSlot2,
      _ui.boxSlot3,
      _ui.boxSlot6,
      _ui.boxRaiseStar,
      _ui.imgTabBg,
      // Its level never rises.
      _ui.labMaxLevel,
      _ui.barExp,
    ];
    for (const part of hidden) part.visible = false;
    this.renderPanel();
  }

  override renderPanel(): void {
    super.renderPanel();
    for (const button of [this._ui.btnComment, this._ui.btnBuilds, this._ui.btnStory, this._ui.btnGraph])
      button.visible = false;
  }

  override renderBase(): void {
    super.renderBase();
    const { _card: card, _ui } = this;
    if (!card) return;
    _ui.boxRiseLev.visible = card.isRise;
    _ui.boxRank.visible = !card.isRise && card.Insqua > 0;
    if (!card.isRise) _ui.labRank.text = StrTools.getLocalText(RANK);
  }
}
