/*
 * Shows a camp's star tiers under a tab for each camp, and brings the highest tier reached into
 * view. It is opened with a camp, which campSortArr turns into a tab; choosing another tab draws
 * that camp.
 */
import { CardCamp, SysRef, TipsBase, UITools } from '#game';
import { fengshen5UI } from '#views';
import { ConferGodAttributeTpl } from './ConferGodAttributeTpl';

/** What stars on the altar give, by camp. */
export class ConferGodTips extends TipsBase<fengshen5UI, number> {
  constructor() {
    super(fengshen5UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.tabCard.on('select', this, this._render);
  }

  /** Camps count from 0. */
  protected override afterOpen(): void {
    this.renderInfo();
  }

  protected override renderInfo(): void {
    // A camp that isn't in the list gives -1 and so the first tab.
    this._ui.tabCard.selectedIndex = Math.max(0, CardCamp.campSortArr.indexOf(this._info));
    this._render();
  }

  /** News of the bag must not turn the page. */
  protected override refresh(): void {}

  private _render(): void {
    const { attributeList, tabCard } = this._ui;
    const camp = CardCamp.campSortArr[Math.max(0, tabCard.selectedIndex)];
    const rows = ConferGodAttributeTpl.ofCamp(camp);
    // With tiers at 5, 10 and 15, the row of 10 gets 5 as lastStar and 15 as nextStar. The first
    // row has 0 before it, the last -1 after it.
    attributeList.array = rows.map(({ attributes, star }, i) => ({
      attributes,
      camp,
      star,
      nextStar: rows[i + 1]?.star ?? -1,
      lastStar: rows[i - 1]?.star ?? 0,
    }));
    const total = SysRef.conferGodManager.getAllStar(camp);
    const now = rows.findLastIndex(({ star }) => star <= total);
    UITools.reveal(attributeList, now);
  }
}
