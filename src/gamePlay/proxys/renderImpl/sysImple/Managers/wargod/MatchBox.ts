import { Box } from '#engine';
import { StrTools, Texts, UITools } from '#game';
import { knownWinner, lookAtMatch } from './matches';
import type { Pairing } from './pairing';

/** Two of the schedule. */
export class MatchBox extends Box<Pairing> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnLook.on('click', this, () => lookAtMatch(this.dataSource));
  }

  override set dataSource(pairing: Pairing | null) {
    super.dataSource = pairing;
    const { p1, p2 } = pairing ?? {};
    const winner = knownWinner(pairing);
    for (const [side, label, player] of [
      [0, 'labAttackName', p1],
      [1, 'labEnemyName', p2],
    ] as const) {
      this.nodes[label].text = player?.playername || StrTools.getLocalText(Texts.NOBODY_YET);
      const hasWon = winner === side;
      UITools.showViewSwitcherByName(this.nodes[`imgPlayer${side}`], winner < 0 || hasWon ? 'win' : 'lose');
      this.nodes[`imgLine${side}`].gray = winner >= 0 && !hasWon;
    }
  }
  override get dataSource(): Pairing | null {
    return super.dataSource ?? null;
  }
}
