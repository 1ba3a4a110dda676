import type { TowerFloor } from '#game';
import { ChallengePanel, MessageBox, OldView, SendMsgTools, StrTools, SysRef } from '#game';
import { LianyuPagodaBuyManager } from './LianyuPagodaBuyManager';
import { OperateType, PAGODA_TEAM } from './PagodaAsk';

const NO_HEROES = 1882; // 阵容中还没有英雄
const NO_TRIES = 1883; // 今日次数已用完
const FEW_HEROES = 1471; // 阵中还有空位，先去添几位英雄吗？

/** A floor of the purgatory tower before its battle. */
export class LianyuPagodaChaManage extends ChallengePanel<TowerFloor> {
  protected override get teamFormatIDs(): readonly number[] {
    return [PAGODA_TEAM];
  }
  protected override get formatType(): number {
    return PAGODA_TEAM;
  }

  /** No other line-up fights in its place. */
  protected override powerOf(type: number): number {
    return SysRef.cardFormatManager.getCP(type);
  }

  protected override challenge(): void {
    const heroes = this._heroes;
    const most = this._floor.teamNum ?? 0;
    if (!this._floor.curFloor) this.reqChaOrWipe(0);
    else if (!heroes) {
      SendMsgTools.messageLocalText(NO_HEROES);
      this.openFormat();
    } else if (heroes < most)
      MessageBox.ask(StrTools.formatHTMLById(FEW_HEROES), {
        sure: () => this.openFormat(),
        sureLabel: '去布阵',
        other: { label: '直接挑战', act: () => this.reqChaOrWipe(0) },
      });
    else this.goOn(this._floor);
  }

  private get _heroes(): number {
    return Object.values(SysRef.cardFormatManager.Data[PAGODA_TEAM] ?? {}).filter(Boolean).length;
  }

  /** The floor after a victory. Where fewer heroes may fight the player chooses who stays behind, and after that who comes back. */
  goOn(floor: TowerFloor): void {
    const { lianyuPagoda } = SysRef;
    const { index, teamNum: most = 0 } = floor;
    const heroes = this._heroes;
    const before = lianyuPagoda.floorAt(index - 1)?.teamNum ?? most;
    const stayedBehind = before < most && heroes <= before;
    if (heroes <= most && !stayedBehind) {
      this.reqChaOrWipe(0, floor);
      return;
    }
    OldView.getMe().cross();
    lianyuPagoda.openMe();
    SendMsgTools.message(stayedBehind ? `这一层又容得下${most}位英雄了` : `这一层只容${most}位英雄`);
    this.openFormat(floor);
  }

  protected override wipe(): void {
    if (this._floor.com) this.reqChaOrWipe(1);
    else this.openFormat();
  }

  /** Saving the line-up begins the battle. */
  openFormat(floor: TowerFloor = this._floor): void {
    SysRef.cardFormatManager.lianyuLimit = floor.teamNum ?? 0;
    SysRef.cardFormatManager.openID(
      this.formatType,
      () => this.reqChaOrWipe(0, floor),
      { battle: floor.teams[0]?.insID },
      true,
    );
  }

  /** 0 is a battle, 1 a sweep. From the list of floors (`wipe`) a sweep can be bought on the way. */
  reqChaOrWipe(type = 0, floor: TowerFloor = this._floor, wipe = false): void {
    const { lianyuPagoda } = SysRef;
    const { buys, left, price } = lianyuPagoda.sweeps;
    const isFree = !wipe || left > 0 || (floor.curFloor && !floor.com);
    if (isFree) {
      const ask = (optype: number): void => this.sendRpcNotice('28.165', { optype, wipefloor: floor.index });
      if (type) ask(OperateType.OP_WIPE);
      else {
        SysRef.lianyuPagodaField.challenge(
          () => ask(OperateType.OP_FIGHT),
          () => this.openFormat(floor),
        );
        this.closeMe();
      }
    } else if (buys > 0) {
      lianyuPagoda.wipefloor = floor.index;
      LianyuPagodaBuyManager.getMe().showPnael(price);
    } else SendMsgTools.messageLocalText(NO_TRIES);
  }
}
