/*
 * Lets the player choose a wounded hero and heal them with a potion. Team and potion counts arrive
 * separately from FRiftManager and are kept while the panel is closed. The list lets any hero be
 * tapped, so _choose() undoes a tap on a fallen one.
 */
import type { LivingHero } from '#game';
import { SendMsgTools } from '#game';
import type { stSyncFdlInfo } from '#netData';
import { dreamlandTipsUI } from '#views';
import { HEAL_POTION, healRules } from './crawlRules';
import { FRiftCmd } from './FRiftCmd';
import { PotionPanel } from './PotionPanel';

const FALLEN = 2388; // 这位英雄已经倒下，无法治疗
const NOBODY = 2395; // 请先选择要治疗的英雄

/** Heals one hero who still stands. */
export class FRiftHealPanel extends PotionPanel<dreamlandTipsUI> {
  private _troops: readonly LivingHero[] = [];
  /**
   * The last accepted choice, to which a refused tap returns; -1 for none.
   */
  private _last = -1;

  constructor() {
    super(dreamlandTipsUI, HEAL_POTION, healRules);
  }

  updateRiftInfo({ hVal }: stSyncFdlInfo): void {
    this._usedNum = hVal?.itemid ?? 0;
    this._bonusNum = Number(hVal?.itemcount ?? 0);
    if (this.isOpen) this.renderCounts();
  }

  updateTroopsInfo(troops: readonly LivingHero[]): void {
    this._troops = troops;
    if (this.isOpen) this._ui.listTroops.array = [...troops];
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.listTroops.on('select', this, this._choose);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // Reset before the list's own index, so both agree that nobody is chosen.
    this._last = -1;
    this._ui.listTroops.selectedIndex = -1;
    this._ui.listTroops.array = [...this._troops];
  }

  protected use(): void {
    const hero = this._troops[this._ui.listTroops.selectedIndex];
    if (hero) this.sendRpcNotice(FRiftCmd.REQ_USE_HEAL_POT, { cardOnlyId: hero.card.OnlyID });
    else SendMsgTools.messageLocalText(NOBODY);
  }

  private _choose(index: number): void {
    const { listTroops } = this._ui;
    const hero = this._troops[index];
    // Also ends the call that setting the index back may cause, as the index then equals _last.
    if (index < 0 || index === this._last) return;
    if (hero && hero.life > 0) this._last = index;
    else {
      if (hero) SendMsgTools.messageLocalText(FALLEN);
      // With hero 1 chosen, a tap on the fallen hero 3 shows the message and selects 1 again.
      listTroops.selectedIndex = this._last;
    }
  }
}
