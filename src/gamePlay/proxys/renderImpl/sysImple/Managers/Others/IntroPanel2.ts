/*
 * Lays out a rule text with a heading and a grid of items below it. `showIntro` stores what to
 * show and opens the panel; `afterOpen` then works from top to bottom, since each position depends
 * on the measured height of the text.
 */
import { StringTpl } from '#src/game/orv/render/sysTools/utils/StringTpl';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { readItemTemplate } from '#src/gamePlay/proxys/logicImpl/readItemTemplate';
import { jindan1UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';

/** Where the grid ends at most. */
const BOTTOM = 900;
const FOOT = 32;

/** Explains the rules of something above the items that it can give. Idle: no rule text lists items so far. */
export class IntroPanel2 extends ManagerBase<jindan1UI> {
  private _rwd: readonly ItemEntry[] = [];
  private _introID = 0;

  constructor() {
    super(jindan1UI);
  }

  showIntro(introID: number, rwd: readonly ItemEntry[] | null = null): void {
    this._introID = introID;
    this._rwd = rwd ?? [];
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const { headline1, htmlCotent, listRate, pIntro } = this._ui;
    htmlCotent.innerHTML = StringTpl.getTipStr(this._introID);
    // Measured only after the text is set, because the positions below start from its end.
    htmlCotent.height = htmlCotent.textHeight;
    const end = htmlCotent.y + htmlCotent.textHeight;
    headline1.y = end + 28;
    pIntro.y = end + 88;
    // With 5 columns, 6 items would make 2 rows; no items make 0, which hides the heading.
    const rows = Math.ceil(this._rwd.length / listRate.repeatX);
    listRate.height = rows * (listRate.cellHeight + listRate.cellHeightSpace);
    // A grid that starts at 700 gets 200 at most, and the rest scrolls.
    pIntro.height = Math.min(listRate.height, BOTTOM - pIntro.y);
    // Without items the panel ends right below the text, not below the empty grid.
    this._ui.height = (rows ? pIntro.y + pIntro.height : end) + FOOT;
    listRate.array = this._rwd.map((item) => readItemTemplate({ ...item }));
    headline1.visible = rows > 0;
    pIntro.vScrollBar.value = 0;
  }
}
