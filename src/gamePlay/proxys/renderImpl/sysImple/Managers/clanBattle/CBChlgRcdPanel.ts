/*
 * Lists the challenges of the tab chosen. Opening the panel, changing the tab and '31.47' each ask
 * ClanBattleManager for the records, and '31.89' fills the list with the answer.
 */
import { ManagerBase, SysRef, UIStage, UITools } from '#game';
import type { stQueryClanBattleBrief } from '#netData';
import { guildwar8UI } from '#views';

/** Who has challenged whom in this battle: the player, or the whole guild. */
export class CBChlgRcdPanel extends ManagerBase<guildwar8UI> {
  constructor() {
    super(guildwar8UI);
  }

  protected override initManager(): void {
    // Somebody has fought.
    this.followOpen({ '31.89': this._told, '31.47': this.afterOpen, '6.1': this.closeMe });
  }

  protected override initPanel(): void {
    const { imgTipMore, listRcd, tabType } = this._ui;
    UIStage.getMe().setFree(this);
    tabType.selectedIndex = 0;
    tabType.on('select', this, this.afterOpen);
    UITools.bindListScrollTip(listRcd, imgTipMore, null, true);
  }

  protected override afterOpen(): void {
    SysRef.clanBattleManager.askRecords(this._ui.tabType.selectedIndex);
  }

  private _told({ infos }: stQueryClanBattleBrief): void {
    // Entries without info are dropped; the star moves into the record, because a cell gets a
    // single object.
    this._ui.listRcd.array = infos.flatMap(({ info, star }) => (info ? [{ ...info, star }] : []));
  }
}
