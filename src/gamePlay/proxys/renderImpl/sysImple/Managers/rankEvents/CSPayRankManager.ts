import type { PointerInput } from '#engine';
import type { ActFrameManager } from '#game';
import { ActivityImpl, ActivityType, FeatureTool, IntroPanel, MyLogicData, SexType, StrTools, Texts } from '#game';
import type { pbRankValueSync, stQueryRank_Ret } from '#netData';
import { paihang7UI } from '#views';
import { EventRanks } from './EventRanks';
import type { RankEvent } from './RankEvent';

const RULES = 67402005; // 1. 同一季开服的几片水域合成一榜，按活动期间花费的鸣玉排名。 2. 活动结束时…
const BY_MAIL = 1588; // 奖励在活动结束后发送至邮箱
const PODIUM = 3;

/** Who has spent most jade on the servers that opened in the same season. */
export class CSPayRankManager extends ActivityImpl<paihang7UI> implements RankEvent {
  readonly rankRes = '';
  readonly sTypeDesc = '';
  readonly ranks = new EventRanks(this);

  constructor(
    subType: number,
    readonly rankType: number,
    master: ActFrameManager,
  ) {
    super(ActivityType.CS_PAY_RANK, subType, master, paihang7UI);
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
    // The podium and the own place stand there before the ranking comes.
    this.renderPanel();
    this.sendRpcNotice('16.1', { _type: this.rankType });
  }

  protected override renderPanel(): void {
    const { imgHead, imgFrame, labMyName, labRank, labVal, listRank, listTop } = this._ui;
    const { costNum, myRank, rankArr, top3 } = this.ranks;
    listTop.array = top3;
    listRank.array = rankArr
      .slice(PODIUM)
      .map(({ dwValue, guid, headFrameId: headFrame, headId: head, rank, szName }) => ({
        rank,
        guid,
        head,
        headFrame,
        name: szName,
        val: Number(dwValue),
      }));
    imgHead.skin = SexType.getMyIcon();
    FeatureTool.setCosPortBorder(imgFrame, 0, 0, true);
    labMyName.text = StrTools.nameWithZone(MyLogicData.name, MyLogicData.roleOnlyId);
    labRank.text = myRank > 0 ? `${myRank}` : StrTools.getLocalText(Texts.UNRANKED);
    labVal.text = StrTools.getCurrencyStr(costNum);
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
    else if (target === this._ui.btnRwd) this.ranks.openRewards();
  }

  private _ranked(ranking: stQueryRank_Ret): void {
    if (this.ranks.updateRank(ranking)) this.renderPanel();
  }

  private _counted({ infos }: pbRankValueSync): void {
    const own = infos.find(({ ranktype }) => ranktype === this.rankType);
    if (!own) return;
    this.ranks.costNum = Number(own.val);
    if (this.isOpen) this.renderPanel();
  }
}
