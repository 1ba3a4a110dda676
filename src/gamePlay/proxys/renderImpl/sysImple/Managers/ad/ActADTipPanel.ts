/*
 * Offers one stage gift at a time for watching an advertisement. Message 28.115 sets which gift is
 * next and 7.16 how far the player has got, and both redraw the panel. A tap on the button starts
 * the advertisement, and the callback for its reward sends 2.120 with the gift's index.
 */
import { ManagerBase, StageRwdAdTpl, StrTools, SysRef, showInRow, Texts, TplTable } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { guanggaojiangliUI } from '#views';

/** Where the advertisement stands. */
const AD = 5;
const REWARD = 1467; // 宝箱奖励

/** Gifts for passed stages, each for an advertisement, one after the other. */
export class ActADTipPanel extends ManagerBase<guanggaojiangliUI> {
  /** The gift on offer. */
  adIndex = 1;
  private _passed = 0;

  constructor() {
    super(guanggaojiangliUI);
  }

  protected override initManager(): void {
    this.follow({
      '28.115': ({ nVal }) => {
        this.adIndex = nVal + 1;
        this.refreshPanel();
      },
      '7.16': ({ finishedroundindex }) => {
        this._passed = finishedroundindex;
        this.refreshPanel();
      },
    });
  }

  get isOffered(): boolean {
    return PfApi.getMe().offersAds;
  }
  override beforeOpen(): boolean {
    return this.isOffered && this._tpl !== null;
  }

  private get _tpl(): StageRwdAdTpl | null {
    // `adIndex` counts from 1: after two claimed gifts it is 3 and picks row 2 of the array. Past
    // the last row this is null, and the panel won't open.
    return TplTable.getTbl(StageRwdAdTpl).getAll()[this.adIndex - 1] ?? null;
  }

  protected override initPanel(): void {
    this._ui.btnAD.on('click', this, () =>
      PfApi.getMe().earnByAd(AD, StrTools.getLocalText(REWARD), () =>
        SysRef.earned.send('2.120', { index: this.adIndex }),
      ),
    );
  }
  protected override afterOpen(): void {
    this.refreshPanel();
  }

  /**
   * Messages call this while the panel is closed too, so it must return before it touches `_ui`.
   */
  refreshPanel(): void {
    const tpl = this._tpl;
    if (!this.isOpen) return;
    if (!tpl) {
      this.closeMe();
      return;
    }
    this._ui.labReqDesc.text = `通关第${tpl.reqStage}关　${Math.min(this._passed, tpl.reqStage)}/${tpl.reqStage}`;
    showInRow(this._ui.listRwd, tpl.rwdInfo);
    if (PfApi.game.hasAdPrivilege) this._ui.btnAD.label = StrTools.getLocalText(Texts.CLAIM);
    this._ui.btnAD.disabled = this._passed < tpl.reqStage;
  }
}
