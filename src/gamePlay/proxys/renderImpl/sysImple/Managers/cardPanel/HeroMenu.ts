import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import type { yingxiongxinxiUI } from '#views';
import { reach } from '../../reach';
import { SysRef } from '../../SysRef';
import { askForBorrowers } from '../card/cardBase/askForBorrowers';
import type { Card } from '../card/cardBase/Card';
import { neighbours } from './neighbours';

const HAS_TASKS = 7;
const LOCK = 62524008; // 锁定
const UNLOCK = 62524009; // 解锁

/** The button in the corner, with what else can be done with the hero: locking it, taking it apart, reading what others say. */
export class HeroMenu {
  private _card: Card | null = null;

  constructor(private readonly _ui: yingxiongxinxiUI) {
    _ui.btnOper.on('click', this, () => this._unfold(!_ui.boxOpers.visible));
    _ui.btnLock.on('click', this, this._toggleLock);
    _ui.btnResolve.on('click', this, this._resolve);
    _ui.btnComment.on('click', this, () => reach(neighbours.cardComment)?.open(this._card!));
    _ui.btnBuilds.on('click', this, () => reach(neighbours.peizhuangmanager)?.openMe());
    // Any other tap folds it.
    _ui.on('click', this, ({ target }) => target !== _ui.btnOper && this._unfold(false));
  }

  /** The panel opens. */
  reset(card: Card): void {
    this._ui.boxOper.visible = card.OnlyID !== 0;
    this._ui.boxOpers.visible = false;
    this._ui.btnComment.visible = neighbours.cardComment !== undefined;
  }

  show(card: Card): void {
    this._card = card;
    this._ui.btnLock.label = StrTools.getLocalText(card.locked ? UNLOCK : LOCK);
    this._ui.btnResolve.visible = neighbours.cardResolve?.isResolve(card) ?? false;
  }

  private _unfold(on: boolean): void {
    const { boxOpers, wrapOpers } = this._ui;
    // As high as its visible buttons.
    wrapOpers.height = Number.NaN;
    boxOpers.height = wrapOpers.height + 2 * wrapOpers.y;
    boxOpers.visible = on;
  }

  private _toggleLock(): void {
    const { _card: card } = this;
    if (card) SysRef.sendRpcNotice('3.122', { opttype: card.locked ? 1 : 0, param1: card.OnlyID });
  }

  /** A busy hero says why, and one with star tasks that these are lost. */
  private _resolve(): void {
    const { _card: card } = this;
    if (!card) return;
    const open = (): void => askForBorrowers([card], () => reach(neighbours.cardResolve)?.open(card));
    if (!card.disOper(true, HAS_TASKS, open)) open();
  }
}
