/*
 * Draws one match of the peak, with the names, faces and winner of its two sides. All the drawing
 * happens when dataSource is assigned, and it sets each part in both directions, so a box can go
 * from a decided match to an open or empty one without traces of the old.
 */
import { Box } from '#engine';
import { faceOf, SendMsgTools, StrTools, Texts } from '#game';
import type { PeakCell } from './customizers';
import { fightsOf } from './fightsOf';
import { JZJCTSpectators } from './JZJCTSpectators';
import { duelistOf } from './pairingView';

/**
 * The winSide of an undecided match; 0 is a win for the left, 1 for the right.
 */
const OPEN = -1;

/** Two who meet in the peak. Who has lost turns grey. */
export class JZJCTMatchBox extends Box<PeakCell> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnLook.on('click', this, this._look);
  }

  override set dataSource(cell: PeakCell | null) {
    super.dataSource = cell;
    // A null cell is drawn as two unknown sides without a winner.
    const { left, right, winSide = OPEN } = cell ?? {};
    const nobody = StrTools.getLocalText(Texts.NOBODY_YET);
    this.nodes.labAttackName.text = left?.szName || nobody;
    this.nodes.labEnemyName.text = right?.szName || nobody;
    for (const side of [0, 1] as const) {
      // With winSide 1, side 0 is beaten and side 1 isn't; while the match is open, neither is.
      const isBeaten = winSide !== OPEN && winSide !== side;
      this.getChildByName(side ? 'labEnemyName' : 'labAttackName')!.alpha = isBeaten ? 0.5 : 1;
      const who = side ? right : left;
      const head = this.nodes[`imgHead${side}`];
      head.skin = who?.szName ? faceOf(duelistOf(who)) : '';
      head.gray = isBeaten;
      this.nodes[`imgLine${side}`].visible = winSide === side;
      this.nodes[`imgPlayer${side}`].visible = winSide === side;
    }
    this.nodes.btnLook.visible = winSide !== OPEN;
  }

  private _look(): void {
    const cell = this.dataSource;
    if (!Number(cell?.left?.playeronlyID) || !Number(cell?.right?.playeronlyID))
      SendMsgTools.messageLocalText(Texts.NO_PAIR_YET);
    else if (cell && cell.winSide !== OPEN) JZJCTSpectators.getMe().showPanel(fightsOf(cell));
  }
}
