/*
 * Lays out the drawn cards and the two buttons below them, with the price of drawing again. The
 * price comes from the summon manager's againInfo, so that must describe this draw before show is
 * called. Whether it can be paid decides which button looks strong. Call hide between two results,
 * since it alone puts btnAgain back in its place.
 */
import type { Button } from '#engine';
import { timer } from '#engine';
import { CardTool, StrTools, SysRef } from '#game';
import type { zhaohuan2UI } from '#views';
import type { Draws } from './drawPrice';
import { answerTo, iconOf, priceOf } from './drawPrice';
import type { RevealEntry } from './RevealEntry';
import { SummonTpl } from './SummonTpl';
import { SummonType } from './SummonType';

const AGAIN = {
  1: 1474, // 再鸣钟一次
  10: 1469, // 再鸣钟十次
} as const;
/** Ms. */
const SETTLES = 1500;
/**
 * For these the summon manager knows the pool. Other types show a price only if their request has
 * a cardTable.
 */
const PRICED: readonly number[] = [SummonType.BASE, SummonType.FRIENDSHIP, SummonType.ADVANCE, SummonType.HERO_TEST];

/** All that was drawn, and the way to go on. */
export class ResultBox {
  /**
   * Kept from the start, because show moves the button to the middle when there is no going on.
   */
  private readonly _closeX: number;
  /** Of the button that is meant, and of the one beside it. */
  private readonly _looks: readonly [Look, Look];
  private _since = 0;

  constructor(private readonly _ui: zhaohuan2UI) {
    this._closeX = _ui.btnAgain.x;
    // Both looks are copied before show swaps them; read later, they could already be exchanged.
    this._looks = [lookOf(_ui.btnSure), lookOf(_ui.btnAgain)];
  }

  hide(): void {
    const { boxFlip, btnAgain, btnSure, costBox } = this._ui;
    boxFlip.visible = btnAgain.visible = btnSure.visible = costBox.visible = false;
    btnAgain.x = this._closeX;
  }

  /** The last card has dropped in, and the player has had a look. */
  get isSeen(): boolean {
    return timer.now - this._since > SETTLES;
  }

  show(entries: readonly RevealEntry[], draws: Draws, goesOn = true): void {
    const { _ui } = this;
    this._since = timer.now;
    _ui.boxFlip.visible = _ui.btnAgain.visible = true;
    _ui.one.visible = draws === 1;
    _ui.ten.visible = draws === 10;
    _ui.btnSure.visible = goesOn;
    _ui.btnSure.label = StrTools.getLocalText(AGAIN[draws]);
    // Without going on, _showPrice isn't called, so the price stays as hide left it.
    const canGoOn = goesOn && this._showPrice(draws);
    if (!goesOn) _ui.btnAgain.x = _ui.width / 2;
    const [strong, quiet] = this._looks;
    // If another draw can be paid, btnSure stands out; if not, btnAgain does.
    Object.assign(_ui.btnSure, canGoOn ? strong : quiet);
    Object.assign(_ui.btnAgain, canGoOn ? quiet : strong);
    this._showCards(entries, draws);
  }

  /** The rarest drop last. */
  private _showCards(entries: readonly RevealEntry[], draws: Draws): void {
    const { _ui } = this;
    const cells =
      draws === 1 ? [_ui.boxCard] : Array.from({ length: draws }, (_, i) => _ui[`boxCard${i}` as 'boxCard0']);
    const shown = entries.slice(0, draws);
    // A copy is sorted, so the cards keep the places of the answer and only their turn changes:
    // qualities 3, 1, 2 get showNum 2, 0, 1. Equal ones keep their order.
    const order = [...shown].sort((a, b) => qualityOf(a) - qualityOf(b));
    for (const [i, cell] of cells.entries()) {
      const entry = shown[i];
      cell.visible = !!entry;
      if (!entry) continue;
      const { dwCount: num, hero, tpl } = entry;
      const quality = qualityOf(entry);
      const icon = hero ? CardTool.getCardBustByID(hero.id) : tpl.icon;
      cell.init({ icon, num, name: tpl.name, quality, cardCamp: tpl.cardCamp, showNum: order.indexOf(entry) });
    }
  }

  /** False when it is more than the player has. */
  private _showPrice(draws: Draws): boolean {
    const { summonManager } = SysRef;
    const { cardTable, price = 0, type = -1 } = summonManager.againInfo;
    const pool = PRICED.includes(type) ? summonManager.getDicTpl(type)?.tpl : null;
    const tpl = pool ?? (cardTable ? SummonTpl.queryByType(type) : null);
    this._ui.costBox.visible = !!tpl;
    // Where no price is known, nothing speaks against another draw.
    if (!tpl) return true;
    // Tables of heroes have their own price for ten.
    const tenPrice = cardTable ? price : summonManager.time;
    const { color, id, text } = priceOf(tpl, draws, tenPrice);
    // The icon is looked up once for each item and then kept in the manager.
    summonManager.ResObj[id] ??= iconOf(id);
    this._ui.imgWealth10.resID = summonManager.ResObj[id];
    this._ui.labWealth10.text = text;
    this._ui.labWealth10.color = color;
    // Free chances are given as 0, so the answer rests on what the player can pay.
    return answerTo(tpl, draws, 0, tenPrice).kind !== 'short';
  }
}

type Look = Pick<Button, 'labelColors' | 'labelStroke' | 'labelStrokeColor' | 'skin'>;
const lookOf = ({ labelColors, labelStroke, labelStrokeColor, skin }: Button): Look => ({
  labelColors,
  labelStroke,
  labelStrokeColor,
  skin,
});

/**
 * What is no hero counts as 0 whatever its table says, so it drops among the first.
 */
const qualityOf = ({ hero, tpl }: RevealEntry): number => (hero ? tpl.quality : 0);
