import type { RaceSide } from '#game';
import { ChapionRaceBox, SysRef } from '#game';
import { CampSupremeCmd } from './CampSupremeCmd';
import { SupremeAsk } from './supremeRules';

const EMPTY = { name: '', cp: 0, card: [], side: 0, win: 2, zhenfatype: 0 };

/** The line-up of one of two who meet, with the button that guesses on it. */
export class SupremePlayerBox extends ChapionRaceBox {
  protected override onAwake(): void {
    super.onAwake();
    this.mouseEnabled = true;
    this.nodes.btnLeftGuess?.on('click', this, () => this._guess(1));
    this.nodes.btnRightGuess?.on('click', this, () => this._guess(2));
  }

  /** None is a bye. */
  override set dataSource(side: RaceSide | null) {
    super.dataSource = side ?? EMPTY;
    this.nodes.cp.visible = !!side;
  }

  private _guess(guessside: number): void {
    if (SysRef.supremeBattle.guessTip()) return;
    SysRef.sendRpcNotice(CampSupremeCmd.OPERATE, { operate: SupremeAsk.Guess, guessside });
  }
}
