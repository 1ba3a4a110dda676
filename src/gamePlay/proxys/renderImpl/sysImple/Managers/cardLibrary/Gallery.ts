import { CardLibraTpl, CardTool, MyLogicData, TplTable, WealthType } from '#game';
import type { stBaseItemInfo, stSyncHeroTujianLog } from '#netData';
import { CardCollectRwdTpl } from './CardCollectRwdTpl';

/** Bits of an entry: the best star that the player reached, and whether the hero's reward was claimed. */
const STAR = 0xff;
const CLAIMED = 0xff << 16;
const CLAIM = 1 << 16;

/** Which heroes the player ever had, and what they brought. */
export class Gallery {
  /** By the hero's sign. */
  readonly logs: Record<number, stBaseItemInfo> = {};
  /** By camp: rewards for up to so many points were claimed. */
  private _claimedTo: number[] = [];

  /** What the server leaves out stays as it was. */
  sync({ campCurGotPointRewardTo, log }: stSyncHeroTujianLog): void {
    if (campCurGotPointRewardTo.length) this._claimedTo = [...campCurGotPointRewardTo];
    for (const entry of log) this.logs[entry.itemid] = entry;
  }

  /** New heroes count at once; what is in their entries, only the server knows. */
  addOwned(): void {
    for (const { Sign } of CardTool.getCards()) this.logs[Sign] ??= { itemid: Sign, itemcount: 0 };
  }

  has(sign: number): boolean {
    return sign in this.logs;
  }

  starOf(sign: number): number {
    return this._bits(sign) & STAR;
  }

  // --- What a hero brings, once
  hasGet(sign: number): boolean {
    return (this._bits(sign) & CLAIMED) !== 0;
  }

  canGet(sign: number): boolean {
    const isOpen = this._bits(sign) !== 0 && !this.hasGet(sign);
    return isOpen && !!CardLibraTpl.getCardLibInfoBySign(sign)?.yb;
  }

  get(sign: number): void {
    this.logs[sign] = { itemid: sign, itemcount: this._bits(sign) | CLAIM };
  }

  // --- What a camp's points bring
  pointsOf(camp: number): number {
    return MyLogicData.data.wealth.getNumByType(WealthType.GRT_GALLERY_POINTS + camp);
  }

  isClaimed({ camp, score }: CardCollectRwdTpl): boolean {
    return score <= (this._claimedTo[camp] ?? 0);
  }

  canClaim(reward: CardCollectRwdTpl): boolean {
    return !this.isClaimed(reward) && reward.score <= this.pointsOf(reward.camp);
  }

  claimedTo(camp: number, points: number): void {
    this._claimedTo[camp] = points;
  }

  /** The first that is still to claim; null when all are. */
  nextReward(camp: number): CardCollectRwdTpl | null {
    return CardCollectRwdTpl.ofCamp(camp).find((reward) => !this.isClaimed(reward)) ?? null;
  }

  // --- What there is to do
  /** A hero of the camp has something to give. */
  isTip(camp: number): boolean {
    return rowsOf(camp).some(({ sign }) => this.canGet(sign));
  }

  private _bits(sign: number): number {
    return Number(this.logs[sign]?.itemcount ?? 0);
  }
}

export const rowsOf = (camp: number): readonly CardLibraTpl[] =>
  TplTable.getTbl(CardLibraTpl).getTplInfo(0, { camp }).list;
