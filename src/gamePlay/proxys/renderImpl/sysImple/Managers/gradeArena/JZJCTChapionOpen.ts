import { GameAction, OpeningNotice, SysRef, TplTable } from '#game';
import { JZJCTRankTpl } from './JZJCTRankTpl';
import { neighbours } from './neighbours';

/** What it says of a round that can be prepared for. */
const PREPARES = 1461;
/** What it says of one that is on. */
const FIGHTS = 1460;

/** Tells that the peak goes on, and leads there. */
export class JZJCTChapionOpen extends OpeningNotice {
  protected readonly heading = '巅峰赛';
  private _open = true;
  private _type = 0;

  /** `type` is the action behind its button. */
  showMe(open = true, type = 0): void {
    const { combatInfoManager, jzjctManager } = SysRef;
    if (!type && !jzjctManager.funcOpen) return;
    // Nor does it fall into a battle.
    if (neighbours.threeRealmsMap?.isOpen || combatInfoManager.isOpen) return;
    this._open = open;
    this._type = type;
    this.announce();
  }

  protected get words(): number {
    return this._open ? PREPARES : FIGHTS;
  }

  protected get prizes() {
    return TplTable.getTbl(JZJCTRankTpl).getAll()[0].rwd;
  }

  protected go(): void {
    GameAction.doAction(this._type);
  }
}
