import type { ItemRecord } from '#game';
import { CoinType, GamePlayTpl, GameResourceType, SysRef } from '#game';
import type { TravelNews } from '../pbShanHaiJingEventDecoder';
import { ENERGY_A_TRAVEL, TRAVEL } from '../seasRules';
import { ShanHaiJingMapTpl } from '../tpl/ShanHaiJingMapTpl';
import { ShanHaiJingAreaVO } from './ShanHaiJingAreaVO';
import { ShanHaiJingEventVO } from './ShanHaiJingEventVO';

/** A chapter of the scroll: a land with its areas. */
export class ShanHaijingChapterVO {
  readonly id: number;
  readonly name: string;
  readonly dicAreas: Readonly<Record<number, ShanHaiJingAreaVO>>;
  readonly arrAreas: readonly ShanHaiJingAreaVO[];
  /** As it was last found. */
  isOpen = false;

  constructor(allArea: Readonly<Record<number, ShanHaiJingMapTpl>>) {
    const rows = Object.values(allArea).sort((a, b) => a.areaID - b.areaID);
    this.id = rows[0].chapterID;
    this.name = rows[0].chapterName;
    this.arrAreas = rows.map((row) => new ShanHaiJingAreaVO(this, row));
    this.dicAreas = Object.fromEntries(this.arrAreas.map((area) => [area.id, area]));
  }

  get isDone(): boolean {
    const mask = SysRef.shanHaiJing.ShanHaiJingCmd_Sync?.finishedChapterMask ?? 0;
    return (mask & (1 << (this.id - 1))) !== 0;
  }
  get energyEnough(): boolean {
    return CoinType.getCoinNum(GameResourceType.GRT_SHANHAIENERGY) >= GamePlayTpl.queryValueByID(ENERGY_A_TRAVEL);
  }
  get canTravel(): boolean {
    return SysRef.funcopenManager.sysAvailable(TRAVEL) && this.isOpen && !this.isDone && this.energyEnough;
  }
  get hasUnclaimedReward(): boolean {
    return this.arrAreas.some(({ canGetReward }) => canGetReward);
  }

  /** The one that leaves first stands first. */
  get currentSpecialEvents(): readonly ShanHaiJingEventVO[] {
    return this.arrAreas.flatMap((area) => area.currentSpecialEvents).sort((a, b) => a.expTS - b.expTS);
  }
  get completeEvents(): readonly ShanHaiJingEventVO[] {
    return this.arrAreas.flatMap((area) => area.completeEvents);
  }

  isEventCompleted(areaID: number, id: number): boolean {
    return this.isDone || (this.dicAreas[areaID]?.completeEvents.some((event) => event.id === id) ?? false);
  }

  /** The event that the server tells of, kept unless it was there before. */
  onShanHaiJingCmd_Event(body: TravelNews): ShanHaiJingEventVO {
    const event = new ShanHaiJingEventVO();
    event.info = body;
    if (!this.isEventCompleted(body.region, body.event)) event.area?.store(event);
    return event;
  }

  // --- What it gives
  queryOnceRwd(): ItemRecord[] {
    return ShanHaiJingMapTpl.queryOnceRwdByChapterID(this.id, false);
  }
  queryNormalRwd(): ItemRecord[] {
    return ShanHaiJingMapTpl.queryNormalRwdByChapterID(this.id);
  }
  querySpRwd(): ItemRecord[] {
    return ShanHaiJingMapTpl.querySpRwdByChapterID(this.id);
  }
}
