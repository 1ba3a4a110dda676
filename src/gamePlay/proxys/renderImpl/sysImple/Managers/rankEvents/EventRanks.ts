import { MyLogicData, RewardRankTpl, SysRef } from '#game';
import type { stQueryRank_Ret, stRankPlayer, stSimpleDisplayInfo } from '#netData';
import { FateRankList } from './FateRankList';
import { FateRankRwd } from './FateRankRwd';
import type { RankEvent } from './RankEvent';

/** Who stands where in a ranking event, and how far the player has come. */
export class EventRanks {
  rankArr: readonly stRankPlayer[] = [];
  /** What the first three look like. */
  looks: readonly stSimpleDisplayInfo[] = [];
  myRankObj: stRankPlayer | null = null;
  /** -1 while the player isn't listed. */
  myRank = -1;
  costNum = 0;

  constructor(private readonly _event: RankEvent) {}

  /** What its places get. */
  get rewards(): readonly RewardRankTpl[] {
    return RewardRankTpl.queryByType(this._event.rankType);
  }
  /** What it counts. */
  get unit(): string {
    return this._event.sTypeDesc;
  }

  renderRankData({ info, retmsgValid, tops }: stQueryRank_Ret): void {
    if (!retmsgValid) return;
    this.rankArr = info ?? [];
    this.looks = tops ?? [];
    this.myRankObj = this.rankArr.find(({ guid }) => `${guid}` === `${MyLogicData.roleOnlyId}`) ?? null;
    this.myRank = this.myRankObj?.rank ?? -1;
  }

  /** The player has come so far. Whoever is looking sees what place that makes. */
  count(costNum: number, isSeen: boolean): void {
    const isNews = costNum !== this.costNum;
    this.costNum = costNum;
    if (isNews && isSeen) SysRef.sendRpcNotice('16.1', { _type: this._event.rankType });
  }

  /** Takes a ranking if it is that of the event; what shows it above keeps up. */
  updateRank(ranking: stQueryRank_Ret): boolean {
    const { rankType } = this._event;
    if (ranking._type !== rankType) return false;
    this.renderRankData(ranking);
    if (FateRankList.instance.shows(rankType)) this.openList(true);
    if (FateRankRwd.instance.shows(rankType)) this.openRewards(true);
    return true;
  }

  openList(refresh = false): void {
    const { rankRes, rankType } = this._event;
    FateRankList.instance.open(this.rankArr, this.myRankObj, this.costNum, rankRes, rankType, refresh);
  }

  openRewards(refresh = false): void {
    const { rankRwdIntro, rankType } = this._event;
    FateRankRwd.instance.open(this.myRank, this.rewards, this.costNum, rankType, refresh, rankRwdIntro);
  }
}
