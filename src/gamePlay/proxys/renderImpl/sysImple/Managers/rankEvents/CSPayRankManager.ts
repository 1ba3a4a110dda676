import type { PointerInput } from '#engine';
import type { ActFrameManager } from '#game';
import { ActivityImpl, ActivityType, CoinType, IntroPanel, StrTools, WealthType } from '#game';
import type { pbRankValueSync, stQueryRank_Ret } from '#netData';
import { paihang7UI } from '#views';
import { EventRanks } from './EventRanks';
import type { RankEvent } from './RankEvent';
import { meres } from './raceLooks';

const RULES = 67402005; // 1. 开泽时间相近的几片水域合成一榜，按活动期间花费的鸣玉排名。 2. 活动结束…
const BY_MAIL = 1588; // 奖励在活动结束后发送至邮箱

/** Who has spent most jade on the servers that opened in the same season. */
export class CSPayRankManager extends ActivityImpl<paihang7UI> implements RankEvent {
  readonly rankRes = 'tx_xfb.png';
  readonly ranks = new EventRanks(this);

  constructor(
    subType: number,
    readonly rankType: number,
    master: ActFrameManager,
  ) {
    super(ActivityType.CS_PAY_RANK, subType, master, paihang7UI);
  }

  get sTypeDesc(): string {
    return CoinType.getCoinName(WealthType.YB);
  }
  get rankRwdIntro(): string {
    return StrTools.toStr(BY_MAIL);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '2.151': this._counted });
    this.followOpen({ rankinfoChanged: this._ranked });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.race.rise();
    // The towers and the own place stand there before the ranking comes.
    this.renderPanel();
    this.keepAsking(this._askRanks);
  }

  private _askRanks(): void {
    this.sendRpcNotice('16.1', { _type: this.rankType });
  }

  protected override renderPanel(): void {
    this._ui.race.show(this.ranks, meres);
    this._ui.labTitle.text = '已花鸣玉';
    this._ui.labVal.text = StrTools.getCurrencyStr(this.ranks.costNum);
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
    else if (target === this._ui.btnAll) this.ranks.openList();
    else if (target === this._ui.btnRwd) this.ranks.openRewards();
  }

  private _ranked(ranking: stQueryRank_Ret): void {
    if (this.ranks.updateRank(ranking)) this.renderPanel();
  }

  private _counted({ infos }: pbRankValueSync): void {
    const own = infos.find(({ ranktype }) => ranktype === this.rankType);
    if (!own) return;
    this.ranks.count(Number(own.val), this.isOpen);
    if (this.isOpen) this.renderPanel();
  }
}
