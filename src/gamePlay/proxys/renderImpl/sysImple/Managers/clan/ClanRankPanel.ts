import { ManagerBase, SysRef, UIStage } from '#game';
import type { stClanSynopsis } from '#netData';
import { guild4UI } from '#views';

export type RankedClan = stClanSynopsis & { readonly rank: number };

const PODIUM = 3;

/** All guilds, the strongest first. */
export class ClanRankPanel extends ManagerBase<guild4UI> {
  ClanList: readonly RankedClan[] = [];

  constructor() {
    super(guild4UI);
  }

  protected override initManager(): void {
    this.follow({
      '6.4': ({ infos }) => {
        this.ClanList = infos.map((clan, i) => ({ ...clan, rank: i + 1 }));
        this.renderPanel();
      },
      '6.1': this.closeMe,
    });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFriend(this, SysRef.clanManager);
  }

  protected override afterOpen(): void {
    this.keepAsking(this._ask);
    this.renderPanel();
  }

  private _ask(): void {
    this.sendRpcNotice('6.3', {});
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    const { ClanList, _ui } = this;
    const own = ClanList.find(({ clanID }) => Number(clanID) === SysRef.myClanData.ClanId);
    for (const [i, box] of [_ui.box0, _ui.box1, _ui.box2].entries()) box.dataSource = ClanList[i] ?? null;
    _ui.listClan.array = ClanList.slice(PODIUM);
    _ui.boxMyInfo.visible = !!own;
    if (own) _ui.boxMyInfo.dataSource = own;
  }
}
