import { ActFrameManager, ActivityType, BtnID, RDType, SysRef } from '#game';
import { xianshizhuUI } from '#views';
import { BossCavesActManager } from './BossCavesActManager';
import { chargeRankNewManager } from './chargeRankNewManager';
import { EventRanks } from './EventRanks';
import { GemRankNewManager } from './GemRankNewManager';
import { PetRankNewManager } from './PetRankNewManager';
import { RankBaseGift } from './RankBaseGift';
import type { RankEvent } from './RankEvent';
import { RuneRankManager } from './RuneRankManager';
import { SkillRankManager } from './SkillRankManager';
import { TreasureRankNewManager } from './TreasureRankNewManager';

const { BOSS_CAVES, FW_DS, GEMRANK, MB_DS, PET_RANK, ST_DS, YB_PAY_RANK } = ActivityType;
const RANKING = 1;
const PACKS = 2;

/** The hall of rankings: those that run now, and their packs. */
export class RankHall extends ActFrameManager<xianshizhuUI> {
  readonly MainID = [GEMRANK, MB_DS, BOSS_CAVES, PET_RANK, YB_PAY_RANK, FW_DS, ST_DS];
  readonly ButtonID = BtnID.GENRANK;
  readonly RdType = RDType.RANK_HALL;

  constructor() {
    super(xianshizhuUI);
    new GemRankNewManager(GEMRANK, RANKING, this);
    new TreasureRankNewManager(MB_DS, RANKING, this);
    new BossCavesActManager(BOSS_CAVES, RANKING, this);
    new PetRankNewManager(PET_RANK, RANKING, this);
    new RuneRankManager(FW_DS, RANKING, this);
    new SkillRankManager(ST_DS, RANKING, this);
    new chargeRankNewManager(YB_PAY_RANK, RANKING, this);
    for (const type of [GEMRANK, MB_DS, PET_RANK, FW_DS, ST_DS]) new RankBaseGift(type, PACKS, this);
  }

  /** Keeps the ranking of another event. */
  ranksOf(event: RankEvent): EventRanks {
    return new EventRanks(event);
  }

  /** It stands as long as one of its rankings may. */
  protected override get isBlocked(): boolean {
    return this.MainID.every((type) => SysRef.activityMan.blockOAType.includes(type));
  }
}
