import type { Card } from '#game';
import { CardTool, GamePlayTpl, ManagerBase, MyLogicData, StrTools, UIStage } from '#game';
import { weishiUI } from '#views';
import { CPChangeTip } from './CPChangeTip';
import { WeiShiChangeTip } from './WeiShiChangeTip';

const STAR = 1001; // 守护评分计入英雄的最低星级
const COUNT = 1002; // 守护评分每组计入的英雄数
const TEAM = 1614; // 显示已上阵队伍的战力
const GUARDS = 1615; // 显示护法英雄的战力

/** Whose power the two scores are: that of the line-up, and that of the strongest heroes at home. */
export class WeiShiPanel extends ManagerBase<weishiUI> {
  /** -1 until the server has told. */
  private _score = -1;

  constructor() {
    super(weishiUI);
  }

  protected override initManager(): void {
    this.follow({ '2.209': this._scored });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabType.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    const { listCard, tabType, teamList, teamNum, weishiNum } = this._ui;
    const [star, count] = [STAR, COUNT].map((row) => GamePlayTpl.queryValueByID(row));
    const best = (fits: (card: Card) => boolean): Card[] =>
      CardTool.getCards()
        .filter(fits)
        .toSorted((a, b) => b.Cp - a.Cp)
        .slice(0, count);
    listCard.array = best(({ Star }) => Star >= star);
    teamList.array = best(({ OnlyID }) => CardTool.isInTeam(OnlyID, 0));
    weishiNum.text = StrTools.getCurrencyStr(MyLogicData.getWeiShi());
    teamNum.text = StrTools.getCurrencyStr(MyLogicData.getCP());
    tabType.selectedIndex = 0;
    this._render();
  }

  private _render(): void {
    const { NullList, listCard, tabType, teamGroup, teamList, tip, weishiGroup } = this._ui;
    const isGuards = tabType.selectedIndex === 1;
    weishiGroup.visible = isGuards;
    teamGroup.visible = !isGuards;
    tip.text = StrTools.getLocalText(isGuards ? GUARDS : TEAM);
    NullList.visible = (isGuards ? listCard : teamList).array.length === 0;
  }

  /** A rise of both shows as that of the line-up. */
  private _scored({ WeiShiScore: now }: { readonly WeiShiScore: number }): void {
    const before = this._score;
    this._score = now;
    if (before >= 0 && now > before && !CPChangeTip.getMe().isOpen && !UIStage.getMe().hasFloatUI())
      WeiShiChangeTip.getMe().showWeiShiChange(before, now);
  }
}
