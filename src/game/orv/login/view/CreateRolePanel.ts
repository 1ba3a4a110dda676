import { stage, timer } from '#engine';
import { TplParser } from '#src/game/resource/pattern/resource/templates/TplParser';
import { single } from '#src/kelto/framework/single';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { chuangjianjueseUI } from '#startViews';
import { fitBackdrop } from '../../bootstrap/fitBackdrop';
import { OrvRender } from '../../render/OrvRender';
import { StrTools } from '../../render/sysTools/utils/StrTools';
import { nameFault } from '../business/nameFault';
import { LoginMessage } from './LoginMessage';
import { showLoginTip } from './showLoginTip';

/** How many names are tried without asking the player. */
const AUTO_NAMES = 5;
/** As long as a name can be. */
const LONGEST = 2210; // 一二三四五六七
const TOO_LONG = 461; // 名字太长了
/** Ms for the server's answer. */
const PATIENCE = 10_000;
/** Ms in which taps may still belong to the story before it. */
const ARRIVING = 1000;

/** Look and name of a new role. */
export class CreateRolePanel {
  private _view: chuangjianjueseUI | null = null;
  private _isKnown = false;
  private _autoNames = AUTO_NAMES;
  /** The name that stood there before the player chose any. */
  private _offered = '';
  /** The last name that came by chance. */
  private _drawn = '';
  /** Width of the longest name. */
  private _room = 0;
  private _tapsFrom = 0;
  private _hasAsked = false;

  static getMe(): CreateRolePanel {
    return single(CreateRolePanel);
  }

  /** The player has come as far as this before. */
  get isKnown(): boolean {
    return this._isKnown;
  }

  /** The player has not asked for a role yet. */
  get isWaiting(): boolean {
    return !!this._view && timer.now >= this._tapsFrom;
  }

  openMe(followsStory = false): void {
    if (this._view) {
      // The line broke before the answer.
      if (this._hasAsked) this._create();
      return;
    }
    const view = new chuangjianjueseUI();
    this._view = view;
    this._isKnown = true;
    this._tapsFrom = followsStory ? timer.now + ARRIVING : 0;
    stage.on('resize', this, this._fit);
    view.tabSex.on('select', this, this._choose);
    view.btnRandom.on('click', this, this._rename);
    view.btnCreate.on('click', this, () => this.isWaiting && this._create());
    LoginMessage.layer.addChild(view);
    view.txtName.text = StrTools.getLocalText(LONGEST);
    this._room = view.txtName.textWidth;
    view.txtName.text = this._offered = '';
    // Whoever wants a name of their own needn't delete another one first.
    view.txtName.on('focus', this, () => this._swap(this._offered, ''));
    view.txtName.on('blur', this, () => this._swap('', this._offered));
    this._fit();
    this._choose();
    if (GameArgs.args.autoCreateRole && this.getAutoRoleNum() >= 0) this.autoCreateRole();
  }

  close(): void {
    stage.off('resize', this);
    this._view?.destroy();
    this._view = null;
    this._hasAsked = false;
  }

  /** Another name may do. */
  refused(): void {
    this._hasAsked = false;
    this._tapsFrom = 0;
  }

  /** How many automatic names are left; below 0 there is none. */
  getAutoRoleNum(): number {
    return this._autoNames - 1;
  }

  autoCreateRole(): void {
    this._autoNames--;
    this._rename();
    this._create();
  }

  /** Somebody has the name already: one that the player didn't choose gives way to the next. False when they have to choose. */
  offerNext(): boolean {
    if (!this._view) return false;
    const { text } = this._view.txtName;
    if (text !== this._offered || this.getAutoRoleNum() < 0) {
      // Whoever asked for one by chance wants to see the next before they bear it.
      if (text === this._drawn) this._rename();
      return false;
    }
    this.autoCreateRole();
    this._offered = this._view.txtName.text;
    return true;
  }

  private _fit(): void {
    const view = this._view!;
    fitBackdrop(view, view.imgBg);
  }

  private _choose(): void {
    const { items, selectedIndex } = this._view!.tabSex;
    items.forEach((item, i) => {
      item.nodes.selectBox.visible = i === selectedIndex;
    });
    // One that the player has chosen stays.
    if (this._view!.txtName.text !== this._offered) return;
    this._rename();
    this._offered = this._view!.txtName.text;
  }

  private _swap(name: string, next: string): void {
    if (this._view?.txtName.text === name) this._view.txtName.text = next;
  }

  private _rename(): void {
    if (!this._view) return;
    const role = { sex: this._view.tabSex.selectedIndex, szName: '' };
    TplParser.getMe().getRandomRoleName(role);
    this._view.txtName.text = this._drawn = role.szName;
  }

  private _create(): void {
    if (!this._view) return;
    const { txtName } = this._view;
    const szName = txtName.text.trim();
    const sex = this._view.tabSex.selectedIndex;
    if (szName && nameFault(szName, txtName.textWidth, this._room) === TOO_LONG) showLoginTip(TOO_LONG);
    else if (!szName) showLoginTip(460 /* 名字不能为空 */);
    else {
      this._hasAsked = true;
      this._tapsFrom = timer.now + PATIENCE;
      OrvRender._this?.send('sendSessionToServer', { szName, sex }, '1.9');
    }
  }
}
