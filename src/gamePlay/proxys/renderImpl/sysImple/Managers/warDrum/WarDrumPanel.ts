/*
 * Registers what a hero's drum adds to attributes and combat power, then shows one hero's drum and
 * sends the requests to raise or reset it. A click changes nothing here by itself: the answer to
 * the request redraws the open page. Stats and costs come from the rows of WarDrumTpl, where
 * drumOf picks the row even for a hero whose drum has no level yet.
 */
import type { PointerInput } from '#engine';
import type { AttrPair, Card } from '#game';
import {
  CardTool,
  GamePlayTpl,
  linesOf,
  ManagerBase,
  MyLogicData,
  ResGetTools,
  risePairs,
  SendMsgTools,
  StrTools,
  SysRef,
  UIStage,
  WarDrumTpl,
} from '#game';
import { guozhanzi1UI } from '#views';
import { drumOf } from './drumOf';
import { DrumOper, DrumRet, RESET_PRICE } from './drumRules';
import { WarDrumResetTip } from './WarDrumResetTip';

const FUNCTION = 117;
const ASK = '3.190';
const SHINE = '1116';
/** Where the first price stands beside another one. */
const FIRST = 20;
/** Where it stands in the middle. */
const ALONE = 125;

/** Raises the war drum that a hero carries. */
export class WarDrumPanel extends ManagerBase<guozhanzi1UI> {
  static override readonly FUN_ID = FUNCTION;

  constructor() {
    super(guozhanzi1UI);
  }

  protected override initManager(): void {
    // Level 0 adds nothing, even though drumOf looks up a row of level 0 to show the first cost.
    const attrsOf = (type = 0, level = 0): readonly AttrPair[] =>
      level ? (WarDrumTpl.find(type, level)?.attr ?? []) : [];
    CardTool.bindBounsAttrByID((onlyId) => {
      const card = CardTool.getCard(onlyId);
      return attrsOf(card?.wardrumType, card?.wardrumLev);
    });
    CardTool.bindBounsAttr(({ zhangulev, zhangutype }) => attrsOf(zhangutype, zhangulev));
    CardTool.bindBonusCP(({ zhangulev = 0, zhangutype = 0 }) => {
      // Level 0, a missing row or a row without a skill all end in the empty list, so the id
      // becomes 0 and no skill is counted. A skill given without a level counts as level 1.
      const [dwBaseId = 0, dwLevel = 1] = (zhangulev && WarDrumTpl.find(zhangutype, zhangulev)?.skill) || [];
      return dwBaseId ? [{ dwBaseId, dwLevel }] : [];
    });
    this.follow({ [ASK]: this._answered });
    this.followOpen({ '3.46': this._render, itemCmdUpdateBagItem: this._render });
  }

  /** Its next level can be paid. */
  checkTip(card: Card): boolean {
    const drum = SysRef.funcopenManager.sysAvailable(FUNCTION) ? drumOf(card) : null;
    // An empty cost list gives false, so a drum with nothing to pay for never shows the tip.
    return !!drum?.costItem.length && !MyLogicData.isNotEnough(drum.costItem);
  }

  reqReset(cardonlyid: number): void {
    // Checks neither price nor level; the reset tip checks the price before it calls this.
    this.sendRpcNotice(ASK, { operate: DrumOper.RESET, cardonlyid });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnIntensify, btnReset } = this._ui;
    const { _card: card } = this;
    if (!card) return;
    if (target === btnReset) WarDrumResetTip.getMe().open({ card });
    // The button is tested first, so a click elsewhere never reaches the cost check.
    if (target !== btnIntensify || MyLogicData.isNotEnough(drumOf(card)?.costItem ?? [], true)) return;
    this.sendRpcNotice(ASK, { operate: DrumOper.RAISE, cardonlyid: card.OnlyID });
  }

  /** The hero whose panel is open; who comes from elsewhere sees the strongest. */
  private get _card(): Card | null {
    const shown = SysRef.cardMain.card;
    // The hero is looked up again by id to get the current card. Without one, the highest Cp wins;
    // toSorted works on a copy, so the order of CardTool's list stays as it is. With no heroes the
    // result is null and the page closes.
    return (shown && CardTool.getCard(shown.OnlyID)) ?? CardTool.getCards().toSorted((a, b) => b.Cp - a.Cp)[0] ?? null;
  }

  private _answered({ errcode, operate }: { readonly errcode: number; readonly operate: number }): void {
    SendMsgTools.msgByOper(ASK, errcode);
    // A refusal has had its message by now and changes nothing on the page.
    if (!this.isOpen || errcode !== DrumRet.DONE) return;
    this._render();
    if (operate === DrumOper.RAISE) ResGetTools.playSkEffect(this._ui.boxShine, SHINE);
  }

  private _render(): void {
    const { _card: card, _ui } = this;
    const drum = card && drumOf(card);
    if (!drum) {
      this.closeMe();
      return;
    }
    // Null at the highest level; the arrow, the costs and the raise button then give way to
    // labFull.
    const next = WarDrumTpl.find(drum.type, drum.level + 1);
    _ui.imgIcon.resID = drum.icon;
    _ui.labName.text = `${card.Tpl.name}的战鼓`;
    _ui.labLev.text = `${drum.level}级`;
    _ui.labLev2.text = next ? `${next.level}级` : '';
    _ui.imgArrow.visible = _ui.boxCost.visible = _ui.btnIntensify.visible = !!next;
    _ui.labFull.visible = !next;
    _ui.listAttrs.array = risePairs(linesOf(drum.attr), next && linesOf(next.attr));
    _ui.htmlEff.innerHTML = StrTools.formatHTML(
      [drum.skillDec, drum.skillEffect].filter(Boolean).join('{br}'),
      '#242424',
      20,
    );
    // There are two cost boxes. With one item the second hides and the first moves to x 125; with
    // two the first stands at 20.
    for (const [i, box] of [_ui.cost0, _ui.cost1].entries()) {
      box.visible = i < drum.costItem.length;
      if (drum.costItem[i]) box.setItem(drum.costItem[i]);
    }
    _ui.cost0.x = _ui.cost1.visible ? FIRST : ALONE;
    // A drum that was never raised has nothing to reset.
    _ui.boxCost2.visible = drum.level > 0;
    _ui.labCost.text = `${GamePlayTpl.queryValueByID(RESET_PRICE)}`;
  }
}
