/*
 * Announces the championship with a text, the prizes and a way to the betting panel; showMe
 * chooses between the two texts by its flag.
 */
import { OpeningNotice, SysRef } from '#game';
import { ChapionShipTpl } from './ChapionShipTpl';
import { FUNCTION } from './championshipRules';

/** What it says once the championship has begun. */
const BEGUN = 1053;
/** What it says before. */
const COMING = 1054;

/** The championship has begun. */
export class ChapionOpenPanel extends OpeningNotice {
  protected readonly heading = '夺魁赛';
  private _open = true;

  /**
   * Stays silent while the function is unavailable or the championship or a fight is open. The
   * flag is stored before announce because words depends on it.
   */
  showMe(open = true): void {
    const { chapionShipManager, combatInfoManager, funcopenManager } = SysRef;
    if (!funcopenManager.sysAvailable(FUNCTION) || chapionShipManager.isOpen || combatInfoManager.isOpen) return;
    this._open = open;
    this.announce();
  }

  protected get words(): number {
    return this._open ? BEGUN : COMING;
  }

  protected get prizes() {
    return ChapionShipTpl.all.at(-1)?.showRwd ?? [];
  }

  protected go(): void {
    SysRef.pvpParent.openIndex(SysRef.chapionQuizPanel);
  }
}
