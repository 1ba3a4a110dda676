import { FeatureTool, ManagerBase, MyLogicData, RankTpl, SexType, StrTools, Texts, UIStage, UITools } from '#game';
import type { stRankPlayer } from '#netData';
import { paihang4UI } from '#views';

const OUTSIDE = 424; // 榜外
const PODIUM = 3;

interface Shown {
  readonly rows: readonly stRankPlayer[];
  readonly own: stRankPlayer | null;
  readonly value: number;
  readonly title: string;
  readonly rankType: number;
  readonly desc: string;
}

/** The full ranking of an event, which keeps it up to date. */
export class FateRankList extends ManagerBase<paihang4UI> {
  private _shown: Shown = { rows: [], own: null, value: 0, title: '', rankType: 0, desc: '' };

  constructor() {
    super(paihang4UI);
  }

  static get instance(): FateRankList {
    return FateRankList.getMe();
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  open(
    allRankArr: readonly stRankPlayer[],
    myRankObj: stRankPlayer | null,
    fateCostNum: number,
    title: string,
    rankType: number,
    refresh = false,
  ): void {
    this.openByParams(allRankArr, myRankObj, fateCostNum, title, rankType, { refresh });
  }

  /** With `showCount` it shows only so many places, with `refresh` only what has changed. */
  openByParams(
    allRankArr: readonly stRankPlayer[],
    myRankObj: stRankPlayer | null,
    fateCostNum: number,
    title: string,
    rankType: number,
    { desc = '', refresh = false, showCount = 0 } = {},
  ): void {
    const rows = showCount ? allRankArr.slice(0, showCount) : allRankArr;
    this._shown = { rows, own: myRankObj, value: fateCostNum, title, rankType, desc };
    if (!refresh) this.openMe();
    else if (this.isOpen) this._render();
  }

  /** It is open, and shows this ranking. */
  shows(rankType: number): boolean {
    return this.isOpen && this._shown.rankType === rankType;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice('16.1', { _type: this._shown.rankType });
  }

  private _render(): void {
    const { desc, own, rankType, rows, title, value } = this._shown;
    const { imgDesc, imgMyFrame, imgMyHead, imgRank, labDesc, listRank, myClanName, myClanRank, myClanScore } =
      this._ui;
    UITools.showViewSwitcherByName(imgDesc, title);
    myClanName.text = StrTools.nameWithZone(MyLogicData.name, MyLogicData.roleOnlyId);
    imgMyHead.skin = SexType.getMyIcon();
    FeatureTool.setCosPortBorder(imgMyFrame, 0, true);
    myClanScore.text = StrTools.getCurrencyStr(own ? Number(own.dwValue) : value);
    if (own) {
      UITools.showViewSwitcherByName(imgRank, own.rank);
      myClanRank.text = own.rank > PODIUM ? `${own.rank}` : '';
    } else {
      UITools.clearViewSwitcher(imgRank);
      const isFar = value >= (RankTpl.queryByType(rankType)?.limit ?? 0);
      myClanRank.text = StrTools.getLocalText(isFar ? OUTSIDE : Texts.UNRANKED);
    }
    listRank.array = rows;
    labDesc.innerHTML = StrTools.formatHTML(desc);
  }
}
