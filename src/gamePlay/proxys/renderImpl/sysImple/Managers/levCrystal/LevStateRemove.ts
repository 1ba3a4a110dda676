/*
 * Asks before a hero is taken out, showing its level and form now beside those it goes back to.
 * The removal is stored first and the window opened after it. Opening sends 58.3 for the hero, and
 * the answer 58.4 fills in the items that come back and the companions that leave. Confirming runs
 * the removal's own action, so other callers can pass a different request through ask.
 */
import type { Card, ItemRecord } from '#game';
import { CardTool, GamePlayTpl, ItemTool, ManagerBase, StrTools, SysRef, TimerServer, UIStage } from '#game';
import { yuanlishuijing8UI } from '#views';
import { RealmAsk } from './RealmAsk';

interface Removal {
  readonly card: Card;
  readonly own: number;
  /** The hero's own form, where the crystal lends another one. */
  readonly form?: number;
  /** Seconds. */
  readonly cooling: number;
  readonly sure: () => void;
}

const COOLING = 902; // 共鸣水晶取下英雄后，格子冷却的秒数

/** Asks before a hero leaves the crystal, and shows what it goes back to. */
export class LevStateRemove extends ManagerBase<yuanlishuijing8UI> {
  private _removal: Removal | null = null;

  constructor() {
    super(yuanlishuijing8UI);
  }

  protected override initManager(): void {
    this.followOpen({
      '58.4': ({ deputies, hero, items, pet }) => {
        // An answer may come after the window has moved on to another hero, or after the removal
        // was confirmed. Neither may fill the list.
        if (hero !== this._removal?.card.OnlyID) return;
        // Two deputies and a pet give '2位副将和灵宠', a pet alone gives '灵宠', and neither gives an
        // empty text, which hides the label.
        const leaving = [...(deputies ? [`${deputies}位副将`] : []), ...(pet ? ['灵宠'] : [])];
        this._showBack(ItemTool.srv2Client(items), leaving.join('和'));
      },
    });
  }

  setRemoveinfo(own: number, form: number, { card }: { readonly card: Card }): void {
    const cooling = GamePlayTpl.queryValueByID(COOLING);
    this.ask({ card, own, form, cooling, sure: () => SysRef.levState.request(RealmAsk.TAKE, [card.OnlyID]) });
  }

  ask(removal: Removal): void {
    this._removal = removal;
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnCancel, btnDone } = this._ui;
    UIStage.getMe().setFree(this);
    btnCancel.on('click', this, this.closeMe);
    btnDone.on('click', this, () => {
      const { _removal: removal } = this;
      // Taken out of the field first, so another click has no removal left to confirm.
      this._removal = null;
      this.closeMe();
      removal?.sure();
    });
  }

  protected override afterOpen(): void {
    const { _removal: removal, _ui } = this;
    if (!removal) return;
    // Empties the list until the answer is here, or the items of the hero asked about before would
    // stand beside this one.
    this._showBack([], '');
    this.sendRpcNotice('58.3', { hero: removal.card.OnlyID });
    const { card, cooling, form, own } = removal;
    _ui.labLev0.text = `Lv.${card.Level}`;
    _ui.labLev1.text = `Lv.${own}`;
    _ui.cardNow.dataSource = { dwBaseId: 0, dwCount: 1, card };
    // Without a form, or with 0, the hero keeps its form and the same card is shown on both sides.
    _ui.cardOwn.dataSource = { dwBaseId: 0, dwCount: 1, card: form ? CardTool.getNewCard(form) : card };
    const time = TimerServer.formatByMiniSec('[hourhour]:[mm]:[ss]', cooling * 1000, true);
    _ui.htmlCD.innerHTML = StrTools.formatHTML(`{c:#242424 取下后位置冷却}{c:#2cb48b ${time}}`);
  }

  /** What only the level and the star of the crystal allow. */
  private _showBack(items: readonly ItemRecord[], leaving: string): void {
    this._ui.labLeaving.visible = leaving !== '';
    this._ui.labLeaving.text = leaving && `${leaving}会离开`;
    this._ui.boxBack.visible = items.length > 0;
    this._ui.listBack.array = items;
  }
}
