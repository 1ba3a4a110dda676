import { ActFrameManager, ActivityType, BtnID, NewSerType } from '#game';
import type { stSyncSlBossData } from '#netData';
import { xianshizhuUI } from '#views';
import { FantasyBossAct } from './FantasyBossAct';
import { FantasyBossShopPanel } from './FantasyBossShopPanel';

const TYPE = ActivityType.FANTASY_BOSS;

/** The dream whose bosses lie one above the other. */
export class FantasyBossManager extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [TYPE];
  readonly ButtonID = BtnID.FANTASY_BOSS;
  readonly RdType = 355;
  /** The exchange has something that the player hasn't looked at. */
  isShowRwd = true;
  readonly boss: FantasyBossAct;
  readonly shop: FantasyBossShopPanel;
  private _bosses: Pick<stSyncSlBossData, 'infos' | 'timesec'> = { infos: [], timesec: 0 };

  constructor() {
    super(xianshizhuUI);
    this.boss = new FantasyBossAct(TYPE, NewSerType.FANTASY_BOSS, this);
    this.shop = new FantasyBossShopPanel(this);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '28.77': (bosses) => {
        this._bosses = bosses;
        this.boss.refresh();
      },
    });
  }

  getBossInfo(): Pick<stSyncSlBossData, 'infos' | 'timesec'> {
    return this._bosses;
  }

  /** Of a floor, from 1 on: see `floorFlags`. */
  flagsOf(floor: number): number {
    return Number(this._bosses.infos[floor - 1]?.itemcount ?? 0);
  }
}
