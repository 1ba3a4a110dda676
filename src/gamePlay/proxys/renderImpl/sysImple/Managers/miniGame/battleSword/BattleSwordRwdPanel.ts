/*
 * Shows how a climb ended, and leads on to the same stage, the next one or out of the towers. The
 * game panel stays open behind it and passes a callback that closes it. Every way of closing runs
 * that callback, unless another stage was chosen first.
 */
import { ManagerBase, ResGetTools, SendMsgTools, Texts, UIStage } from '#game';
import { jiesuan3UI } from '#views';
import { BattleSwordTpl } from './BattleSwordTpl';
import type { Climb } from './mayEnter';
import { mayEnter } from './mayEnter';

const WON = '1012';
const LOST = '1013';

/** How a stage of the towers ended. */
export class BattleSwordRwdPanel extends ManagerBase<jiesuan3UI> {
  /** The server may tell how far the player has come after the end. */
  info: Climb | null = null;
  private _isSuc = false;
  private _isFirst = false;
  /**
   * Null once another stage has been chosen.
   */
  private _leave: (() => void) | null = null;

  constructor() {
    super(jiesuan3UI);
  }

  /** `leave` ends the game behind it, unless another stage follows. */
  openPanel(info: Climb, isSuc: boolean, isFirst: boolean, leave: () => void): void {
    this._leave = leave;
    this.info = info;
    this._isSuc = isSuc;
    this._isFirst = isFirst;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { _ui } = this;
    for (const node of [_ui.labTime, _ui.btnStatistics, _ui.boxMapType, _ui.imgTotalDmg, _ui.labRelic])
      node.visible = false;
    _ui.btnDone.on('click', this, this.closeMe);
    _ui.btnAgain.on('click', this, () => {
      const { level_challenge: level = 0, stage_challenge: stage = 0 } = this.info ?? {};
      this._enter(level, stage);
    });
    _ui.btnNext.on('click', this, this._goOn);
  }

  protected override afterOpen(): void {
    const { info, _isFirst, _isSuc, _ui } = this;
    const { level_challenge = 0, stage_challenge = 0 } = info ?? {};
    // Destroying a child can shorten the live list during the loop, so a copy is walked.
    for (const effect of [..._ui.imgEff.children]) effect.destroy();
    ResGetTools.playSkEffect(_ui.imgEff, _isSuc ? WON : LOST, 'texiao', true);
    _ui.boxField.visible = _isSuc;
    if (_isSuc) _ui.boxField.dataSource = null;
    _ui.labTitle.text = _isSuc ? '大获全胜' : '力气不够';
    _ui.rwdTitle.visible = _isFirst;
    _ui.btnNext.visible = _isSuc;
    _ui.btnAgain.visible = !_isSuc;
    const rewards = _isFirst ? (BattleSwordTpl.find(level_challenge, stage_challenge)?.rwd ?? []) : [];
    const { cellWidth, spaceX } = _ui.listRwd;
    // The width fits the cells exactly: two rewards take two cells and one space.
    _ui.listRwd.width = rewards.length * cellWidth + (rewards.length - 1) * spaceX;
    _ui.listRwd.array = rewards.map((item) => ({ ...item }));
  }

  /** Also a tap beside it and Escape: nothing is left to do in the towers. */
  protected override afterClose(): void {
    super.afterClose();
    this._leave?.();
  }

  private _enter(level: number, stage: number): void {
    // Must come before closeMe, because afterClose runs the callback. The game panel would close
    // and give up the climb that is requested here.
    this._leave = null;
    this.closeMe();
    this.sendRpcNotice('28.172', { level, stage });
  }

  private _goOn(): void {
    const { level_limite: chapter = 0, stage_limite: stage = 0 } = this.info ?? {};
    // The limit moves one chapter past the last when every stage is won.
    if (chapter > BattleSwordTpl.lastChapter) {
      SendMsgTools.messageLocalText(Texts.CLEARED);
      this.closeMe();
      return;
    }
    const next = BattleSwordTpl.find(chapter, stage);
    // When entry is refused the result stays open, so the player can try again later.
    if (next && mayEnter(next)) this._enter(chapter, stage);
  }
}
