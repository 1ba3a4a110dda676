/*
 * Keeps the hero, floor and skill between open and the tap on btnDone. afterOpen shows what the
 * floor gives back and what the reset costs; _reset checks that cost, sends the request and
 * closes. The answer is not handled here but in BreakCardSkillManager, which follows it.
 */
import type { Card } from '#game';
import { ManagerBase, MyLogicData, QueryTools, StrTools, showReturns, Texts, UIStage } from '#game';
import { jinengchongzhiUI } from '#views';
import type { BreakCardSkillTpl } from './BreakCardSkillTpl';

const DESC = 230; // 重置后技能突破层数归零，并返还以下材料
/**
 * Climbs send their type plus 1 in the same field, so types 0 and 1 stay clear of this.
 */
const RESET = 3;

/** Asks before a skill loses its floors, and shows all that comes back. */
export class BreakCardSkillReborn extends ManagerBase<jinengchongzhiUI> {
  private _card: Card | null = null;
  private _tpl: BreakCardSkillTpl | null = null;
  private _skillID = 0;

  constructor() {
    super(jinengchongzhiUI);
  }

  open(card: Card, tpl: BreakCardSkillTpl, skillid: number): void {
    this._card = card;
    this._tpl = tpl;
    this._skillID = skillid;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.labDesc.text = StrTools.getLocalText(DESC);
    this._ui.btnDone.on('click', this, this._reset);
  }

  protected override afterOpen(): void {
    const { _tpl: tpl, _ui } = this;
    if (!tpl) return;
    showReturns(
      _ui,
      tpl.reItem.map((item) => QueryTools.readItemTemplate({ ...item })),
    );
    for (const i of [0, 1, 2] as const) {
      _ui[`cost${i}`].visible = i < tpl.reCost.length;
      if (tpl.reCost[i]) _ui[`cost${i}`].setItem(tpl.reCost[i]);
    }
  }

  private _reset(): void {
    const { _card: card, _skillID: skillid, _tpl: tpl } = this;
    if (!card || !tpl) return;
    // Checked before _card is cleared, so a tap that fails for want of materials can be repeated.
    if (MyLogicData.isNotEnough(tpl.reCost, Texts.TOO_FEW_MATERIALS)) return;
    // A second tap resets nothing more.
    this._card = null;
    this.sendRpcNotice('2.153', { nType: RESET, cardonlyid: card.OnlyID, skillid });
    this.closeMe();
  }
}
