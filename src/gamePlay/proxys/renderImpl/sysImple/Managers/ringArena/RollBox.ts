/*
 * Draws one prize card, turns it and asks the server for its prize. The first card is turned by a
 * tap on its back; after that `completeDraw` of the panel shows the faces of all cards, and the
 * others are taken with their button. Both ways end in `_take`.
 */
import { Box, Tween } from '#engine';
import { SysRef } from '#game';
import { CSArenaCmd } from './CSArenaCmd';
import type { PrizeCard } from './CSArenaManager';
import { CSArenaRetPanel } from './CSArenaRetPanel';

const TURN = 300;

/** A prize card: the first one turned is free. */
export class RollBox extends Box<PrizeCard> {
  /**
   * True while this very card turns, which takes two steps of 300 ms.
   */
  hasEff = false;

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.iMask.on('click', this, this._turn);
    this.nodes.done.on('click', this, this._take);
  }

  override set dataSource(card: PrizeCard) {
    super.dataSource = card;
    if (!card) return;
    const { dwBaseId, dwCount, got, state } = card;
    const icon = this.nodes.ctn;
    // The icon gets its item before its `info` is read for the name.
    icon.dataSource = { dwBaseId, dwCount };
    this.nodes.name.text = icon.info?.baseInfo?.name ?? '';
    this._face(CSArenaRetPanel.getMe().completeDraw);
    // `state` is 0 until a card of the roll was turned; only then can the rest be bought.
    this.nodes.done.visible = state > 0 && !got;
    this.nodes.got.visible = got;
    this.nodes.iMask.visible = state === 0;
    this.gray = got;
  }

  private _face(isOpen: boolean): void {
    this.nodes.bg.scaleX = Number(isOpen);
    this.nodes.iMask.scaleX = Number(!isOpen);
    for (const node of [this.nodes.ctn, this.nodes.name]) node.visible = isOpen;
  }

  private _turn(): void {
    const panel = CSArenaRetPanel.getMe();
    // The flag belongs to the panel, so one turning card blocks the taps on the others too.
    if (panel.isInTween) return;
    panel.isInTween = this.hasEff = true;
    const back = this.nodes.iMask;
    const face = this.nodes.bg;
    Tween.to(back, { scaleX: 0 }, TURN, {
      complete: () =>
        Tween.to(face, { scaleX: 1 }, TURN, {
          complete: () => {
            this.hasEff = false;
            // Set before the request, so that the redraw after the answer finds the faces open.
            panel.completeDraw = true;
            this._take();
          },
        }),
    });
  }

  private _take(): void {
    const { fightid, index } = this.dataSource;
    SysRef.sendRpcNotice('31.3', { querytype: CSArenaCmd.TYPE_PRIZE, parm1: index, parm2: fightid });
  }
}
