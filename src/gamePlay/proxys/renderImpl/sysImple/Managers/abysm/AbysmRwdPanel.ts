import { GamePlayTpl, ManagerBase, namedTier, SysRef, UIStage } from '#game';
import { shenyuanhuilang5UI } from '#views';
import { AbysmTpl } from './AbysmTpl';
import { StageKind } from './abysmRules';

const MOST_STARS = 1316; // 渊廊尽头的最多星数

/** What the floors of the corridor give at the difficulty of the player. */
export class AbysmRwdPanel extends ManagerBase<shenyuanhuilang5UI> {
  constructor() {
    super(shenyuanhuilang5UI);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabRwd.on('select', this, this._turn);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { tabRwd, tip1, tip2 } = this._ui;
    tip2.text = `当前难度 ${SysRef.abysmManager.dif}`;
    tip1.text = `尽头按站着的英雄计星，最多${GamePlayTpl.queryValueByID(MOST_STARS)}星`;
    tabRwd.selectedIndex = 0;
    this._turn(0);
  }

  /** The first stage of each floor stands for it, or its boss. */
  private _turn(tab: number): void {
    const floors = new Map<number, AbysmTpl>();
    for (const row of AbysmTpl.ofDifficulty(SysRef.abysmManager.dif))
      if (!floors.has(row.floor) && (tab === 0 || row.type === StageKind.BOSS)) floors.set(row.floor, row);
    this._ui.listRwd.array = [...floors.values()].map(({ floor, rwdArr }) =>
      namedTier(`第${floor}层`, rwdArr, floor === SysRef.abysmManager.lev),
    );
  }
}
