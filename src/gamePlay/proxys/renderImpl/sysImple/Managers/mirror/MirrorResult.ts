/*
 * Shows how a game ended, with title, score, stars and a hint, and then sends the player on.
 * MirrorManager calls show with the result and two callbacks; the one held in _next runs after the
 * panel has closed. Prizes come separately with the 28.136 reply, before or after the panel opens,
 * so both afterOpen and the reply draw them.
 */
import { EventSoundRes, ItemTool, ManagerBase, StrTools, SysRef, Texts, UIStage } from '#game';
import type { stBaseItemInfo, stXiaoXiaolePrize } from '#netData';
import { mirrorResultUI } from '#views';
import type { MirrorTpl } from './MirrorTpl';

interface Result {
  readonly tpl: MirrorTpl;
  /** What the goals still asked for. */
  readonly missing: number;
  readonly score: number;
  readonly star: number;
  readonly again: () => void;
  readonly leave: () => void;
}

const titles = { won: '镜亮了', few: '镜还不够亮', lost: '步数用完了' };

/**
 * Missing goals come before points. Otherwise star doubles as the index of the next goal: with
 * goals of 1000, 2000 and 3000, a score of 1500 and one star, goal2 is picked and 500 points are
 * still needed.
 */
function hintFor({ missing, score, star, tpl: { goal1, goal2, goal3 } }: Result): string {
  if (missing) return `目标还差${missing}个`;
  return star < 3 ? `再多${[goal1, goal2, goal3][star] - score}分，就多一颗星` : '三颗星都亮了';
}

/** How a stage has ended, and what its first victory brings. */
export class MirrorResult extends ManagerBase<mirrorResultUI> {
  private _result!: Result;
  /** Closing it any other way leads back to the lake. */
  private _next: () => void = () => {};
  private _prizes: readonly stBaseItemInfo[] = [];

  constructor() {
    super(mirrorResultUI);
  }

  protected override initManager(): void {
    this.follow({ '28.136': this._rewarded });
  }

  show(result: Result): void {
    this._result = result;
    this._next = result.leave;
    // Prizes of an earlier stage would otherwise show up again when this one earns none.
    this._prizes = [];
    this.openMe();
  }

  /** The panel may still be loading. */
  private _rewarded({ prizes }: stXiaoXiaolePrize): void {
    this._prizes = prizes;
    if (this.isOpen) this._showPrizes();
  }

  private _showPrizes(): void {
    const { labGift, listRwd } = this._ui;
    listRwd.array = ItemTool.srv2Client(this._prizes);
    labGift.visible = listRwd.visible = this._prizes.length > 0;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnAgain.on('click', this, () => {
      // Must be set before closing, since afterClose runs whatever _next holds, and that is still
      // leave.
      this._next = this._result.again;
      this.closeMe();
    });
    this._ui.btnLeave.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    const { _ui } = this;
    const { missing, score, star, tpl } = this._result;
    SysRef.soundCtrl.playEffectSound(star ? EventSoundRes.SUCCESS : EventSoundRes.FAILED, true);
    // Three endings: goals unmet, goals met with at least one star, and goals met with too few
    // points for a star.
    _ui.labTitle.text = missing ? titles.lost : star ? titles.won : titles.few;
    _ui.labStage.text = `${StrTools.getLocalText(Texts.STAGE, [tpl.stage])} ${tpl.name}`;
    _ui.labPt.text = `${score}`;
    _ui.labHint.text = hintFor(this._result);
    [_ui.imgStar1, _ui.imgStar2, _ui.imgStar3].forEach((picture, i) => {
      // With two stars, indexes 0 and 1 stay coloured and index 2 turns grey.
      picture.gray = i >= star;
    });
    this._showPrizes();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._next();
  }
}
