/*
 * Shows the shelves that points open, the player's score and the currency held. The shelves are
 * built by layersOf from the templates, the server's info and the score, and are built anew on
 * '28.251'; a change of wealth touches the held amount alone.
 */
import type { ActFrameManager } from '#game';
import { ActivityImpl, QueryTools, StrTools, SysRef } from '#game';
import { shijieshouling2UI } from '#views';
import { layersOf } from './storeLayers';

/** What points bring: the more the player has gathered, the more shelves are open. */
export class ScoreStoreAct extends ActivityImpl<shijieshouling2UI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, shijieshouling2UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '28.251': this.renderPanel, updateBagWealth: this._showHeld });
  }

  protected override renderPanel(): void {
    this._ui.listLayer.array = layersOf(this._subTpls, this._info, SysRef.worldBossManager.boss.score);
    this._ui.labScore.text = `${SysRef.worldBossManager.boss.score}`;
    this._showHeld();
  }

  private _showHeld(): void {
    // The first template names the currency for the whole page. Without one the two labels keep
    // their text.
    const coin = this._subTpls[0]?.param3;
    if (!coin) return;
    const { have, name } = QueryTools.getQuantityOfItems(coin);
    this._ui.labCoin.text = name;
    this._ui.labNum.text = StrTools.getCurrencyStr(have);
  }
}
