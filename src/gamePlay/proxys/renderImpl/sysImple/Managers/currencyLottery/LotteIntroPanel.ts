import type { Odds } from '#game';
import { ItemTpl, ManagerBase, percentOf, StrTools, sharesOf, UIStage } from '#game';
import { yuanbaochoujiang2UI } from '#views';

const RULES = 1058; // 1. 每日可以免费摇一次，之后用听玉帖；帖子不够时用鸣玉。 2. 摇够次数有礼可…
const ODDS = 1059; // [0]
/** Between the rules and the words above the odds. */
const GAP = 20;
/** From there to the odds. */
const HEAD = 40;

/** The rules of the jade box, and below them how likely each prize is. */
export class LotteIntroPanel extends ManagerBase<yuanbaochoujiang2UI> {
  private _odds: Odds = { chances: [] };

  constructor() {
    super(yuanbaochoujiang2UI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  showMe(odds: Odds): void {
    this._odds = odds;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.htmlDesc.innerHTML = StrTools.formatHTMLById(RULES);
    this._ui.pOppo.vScrollBar.on('change', this, this._showArrow);
  }

  protected override afterOpen(): void {
    const { htmlDesc, htmlOppo, labOppo, pOppo } = this._ui;
    htmlOppo.innerHTML = StrTools.formatHTMLById(ODDS, [linesOf(this._odds)]);
    for (const text of [htmlDesc, htmlOppo]) text.height = text.textHeight;
    labOppo.y = htmlDesc.y + htmlDesc.height + GAP;
    htmlOppo.y = labOppo.y + HEAD;
    pOppo.refresh();
    this._showArrow();
  }

  /** There is more below. */
  private _showArrow(): void {
    const { max, value } = this._ui.pOppo.vScrollBar;
    this._ui.imgArrow.visible = value < max;
  }
}

const linesOf = ({ chances }: Odds): string =>
  sharesOf(chances)
    .map(
      ({ count, item, share }) => `${ItemTpl.queryByID(item)?.name}${count > 1 ? `×${count}` : ''} ${percentOf(share)}`,
    )
    .join('{br}');
