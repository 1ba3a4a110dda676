import type { PointerInput } from '#engine';
import type { ActFrameManager } from '#game';
import { ActivityImpl, CardTableGift, IntroPanel, packsOf, StrTools } from '#game';
import type { pbRankValueSync, stQueryRank_Ret } from '#netData';
import { huodongzi81UI } from '#views';
import { EventRanks } from './EventRanks';
import type { RankEvent } from './RankEvent';
import { RankGoals } from './RankGoals';
import type { RaceLook } from './raceLooks';

const BY_MAIL = 1588; // 奖励在活动结束后发送至邮箱

/** A ranking inside the hall of rankings. */
export abstract class RankPage extends ActivityImpl<huodongzi81UI> implements RankEvent {
  abstract readonly rankType: number;
  abstract readonly rankRes: string;
  /** The rules. */
  abstract readonly introId: number;
  /** Localized: from this one on the names of what it counts, its packs, its rewards, where it leads, and the own count. */
  protected abstract readonly texts: number;
  /** Its place. */
  protected abstract readonly look: RaceLook;
  readonly ranks = new EventRanks(this);

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, huodongzi81UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ rankinfoChanged: this.updateRank, '2.151': this._counted });
    this.followOpen({ '28.224': this.checkTip });
  }

  /** Leads to what is counted. */
  protected abstract stoneClick(): void;

  get sTypeDesc(): string {
    return StrTools.getLocalText(this.texts);
  }
  get giftTitle(): string {
    return StrTools.getLocalText(this.texts + 1);
  }
  get typeName(): string {
    return StrTools.getLocalText(this.texts + 2);
  }
  get stoneName(): string {
    return StrTools.getLocalText(this.texts + 3);
  }
  get numTitle(): string {
    return StrTools.getLocalText(this.texts + 4);
  }
  get rankRwdIntro(): string {
    return StrTools.toStr(BY_MAIL);
  }

  // --- What the server tells
  updateRank(ranking: stQueryRank_Ret): void {
    if (this.ranks.updateRank(ranking) && this.isOpen) this._showRace();
  }

  private _counted({ infos }: pbRankValueSync): void {
    const own = infos.find(({ ranktype }) => ranktype === this.rankType);
    if (!own) return;
    this.ranks.count(Number(own.val), this.isOpen);
    if (!this.isOpen) return;
    this._showRace();
    this.checkTip();
  }

  // --- Its panel
  protected override initPanel(): void {
    super.initPanel();
    const { btnPrizeDraw, labPTitle } = this._ui;
    btnPrizeDraw.label = this.stoneName;
    labPTitle.text = this.numTitle;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.race.rise();
    this._showRace();
    this.keepAsking(this._askRanks);
  }

  private _askRanks(): void {
    this.sendRpcNotice('16.1', { _type: this.rankType });
  }

  protected override renderPanel(): void {
    if (!this._mainTpl) return;
    this._showRace();
    this._ui.btnBsGift.visible = packsOf(this._subTpls).length > 0;
    this._ui.btnRankReward.visible = this._subTpls.some(({ param1 }) => param1 > 0);
  }

  private _showRace(): void {
    this._ui.race.show(this.ranks, this.look);
    this._ui.labPNum.text = StrTools.getCurrencyStr(this.ranks.costNum);
  }

  /** Lights its tab while something of its goals can be claimed. */
  protected override checkTip(): void {
    const { _subTpls, rankType, ranks } = this;
    const waits = RankGoals.getMe().waits(_subTpls, rankType, ranks.costNum);
    this._ui.imgTipGoals.visible = waits;
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, waits);
    RankGoals.getMe().refresh(rankType, ranks.costNum);
  }

  openRankRwd(): void {
    RankGoals.getMe().open(this._subTpls, this.rankType, this.ranks.costNum, this.sTypeDesc);
  }

  openGift(refresh = false): void {
    const { _subTpls, giftTitle } = this;
    if (_subTpls.length) CardTableGift.getMe().showPanel(packsOf(_subTpls), refresh, giftTitle);
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnBsGift, btnPrizeDraw, btnRank, btnRankAward, btnRankReward, btnintro1 } = this._ui;
    if (target === btnintro1) IntroPanel.getMe().showIntro(this.introId);
    else if (target === btnRank) this.ranks.openList();
    else if (target === btnRankAward) this.ranks.openRewards();
    else if (target === btnRankReward) this.openRankRwd();
    else if (target === btnBsGift) this.openGift();
    else if (target === btnPrizeDraw) this.stoneClick();
  }
}
