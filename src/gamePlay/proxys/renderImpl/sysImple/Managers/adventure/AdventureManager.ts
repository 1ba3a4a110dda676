import type { PointerInput } from '#engine';
import { timer } from '#engine';
import type { ActFrameManager } from '#game';
import {
  ActivityImpl,
  ActivityType,
  FeatureTool,
  IntroPanel,
  ItemGetPanel,
  keepTick,
  leadToMissing,
  RoleBox,
  SendMsgTools,
  StrTools,
  SysRef,
  TplTable,
} from '#game';
import type { pbFAOperateRet } from '#netData';
import { huodongzi9UI } from '#views';
import { AdventrueStoreManager } from './AdventrueStoreManager';
import { AdventureAsk } from './AdventureAsk';
import { showDice } from './AdventureCostCell';
import { AdventureEventManager } from './AdventureEventManager';
import { AdventureEvents } from './AdventureEvents';
import { AdventureEventTpl } from './AdventureEventTpl';
import { AdventureRoundReward } from './AdventureRoundReward';
import { CELLS, DICE, stepsTo, TEN } from './adventureRules';
import { BoardWalk, stoneOf } from './BoardWalk';
import { DiceThrow } from './DiceThrow';
import { meet } from './meet';

/** Its sub type at every festival. */
const SUB_TYPE = 65;
const RULES = 1106; // 1. 掷骰后前进相应的格数，获得所到之处的奖励。 2. 走完一圈可以领取圈数奖励…
const FREE_ROLL = 358; // 免费掷骰
const ROLL = 359; // 掷&0&次
const LOST = 67360001; // 路上有&0&个拦路的没打过，他们的东西没拿到
const NO_CELL = 362; // 找不到第&0&格
const DICE_ICON = 'icon/dice_5.png';
/** Ms. */
const LOOK_AGAIN = 500;
/** What was dealt with is hardly there. */
const FADED = 0.25;

/** The way around the marsh: dice say how far the player hops, and each stone holds something. */
export class AdventureManager extends ActivityImpl<huodongzi9UI> {
  readonly adventureid = SUB_TYPE;
  private _walk!: BoardWalk;
  private _throw!: DiceThrow;
  private _skips = false;
  /** Dice or figure are on their way. */
  private _moves = false;

  constructor(type: number = ActivityType.FEST, subType = SUB_TYPE, master: ActFrameManager = SysRef.festActManager) {
    super(type, subType, master, huodongzi9UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.85': this.checkTip, '28.86': this.checkTip, itemCmdUpdateBagItem: this._bagChanged });
    this.followOpen({ '28.85': this.ResultHandle, '28.86': this._place });
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    this._walk = new BoardWalk(_ui.Path, _ui.people);
    this._throw = new DiceThrow(_ui.boxDice);
    for (const [i, { img }] of this._cells.entries()) {
      stoneOf(_ui.Path, i).nodes.icon.skin = img && `icon/${img}.png`;
    }
    keepTick(_ui.checkEffect, 'adventureSkips', (on) => (this._skips = on));
    _ui.Path.on('click', this, this._tapped);
    _ui.diceIcon.on('click', this, showDice);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.boxRole.getComponent(RoleBox).setModelId = FeatureTool.myModelID;
    this._place();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._throw.clear();
    this._walk.rest();
    timer.clear(this, this.MoveEnd);
    this._moves = false;
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    const { shopCount: time, shopInfo: info } = SysRef.adventureBoard;
    if (target === _ui.btnRoll) this._rollOnce();
    else if (target === _ui.btnTenRoll) this._rollTen();
    else if (target === _ui.desc) IntroPanel.getMe().showIntro(RULES);
    else if (target === _ui.eventDesc) AdventureEventManager.getMe().openMe();
    else if (target === _ui.roundReward) AdventureRoundReward.getMe().openMe();
    else if (target === _ui.btnStore) AdventrueStoreManager.getMe().open(info ? { time, info } : { time });
  }

  // --- Rolling
  AskForOperate(operation: number): void {
    if (!this._moves) SysRef.adventureBoard.ask(operation);
  }

  private _rollOnce(): void {
    if (this._moves) return;
    const { event, freeTimes, waits } = SysRef.adventureBoard;
    const isOnDie = waits && event?.eventtype === AdventureEvents.DICE;
    if (!freeTimes && !isOnDie) leadToMissing([{ id: DICE, count: 1 }]);
    this.AskForOperate(AdventureAsk.EOT_DICE);
  }

  /** Ten dice tumble first: what they bring is shown at once. */
  private _rollTen(): void {
    const { dice } = SysRef.adventureBoard;
    if (this._moves) return;
    leadToMissing([{ id: DICE, count: TEN }]);
    if (this._skips || dice < TEN) this.AskForOperate(AdventureAsk.EOT_DICETEN);
    else this.PlayDiceTenEffect();
  }

  private PlayDiceTenEffect(): void {
    this._setMoves(true);
    this._throw.throw(TEN, 0, () => {
      this._setMoves(false);
      this.AskForOperate(AdventureAsk.EOT_DICETEN);
    });
  }

  private ResultHandle({ errcode, opttype, param1 }: pbFAOperateRet): void {
    const { cell } = SysRef.adventureBoard;
    // What waited before the throw still does.
    if (errcode) this.initCurrentState();
    if (errcode || !this._reaches(cell)) return;
    if (opttype === AdventureAsk.EOT_DICETEN) {
      this._walk.stand(cell);
      if (param1) SendMsgTools.messageLocalText(LOST, [param1]);
      // What the way has brought is about to open.
      timer.once(LOOK_AGAIN, this, this.MoveEnd);
    } else if (this._walk.at !== cell && !this._moves) this.PlayDiceEffect();
    this.renderPanel();
  }

  /** The die shows how many hops follow. */
  private PlayDiceEffect(): void {
    const { cell } = SysRef.adventureBoard;
    const arrived = (): void => {
      this._setMoves(false);
      this.MoveEnd();
    };
    this._setMoves(true);
    if (this._skips) {
      this._walk.stand(cell);
      arrived();
    } else this._throw.throw(1, stepsTo(this._walk.at, cell), () => this._walk.go(cell, arrived));
  }

  /** Whoever taps the board is there at once; at rest a tap deals with what the stone still holds. */
  private _tapped(): void {
    if (!this._moves) this.MoveEnd();
    else {
      this._throw.hurry();
      if (this._moves) this._walk.hurry();
    }
  }

  /** The figure has arrived: it meets what is there. */
  MoveEnd(): void {
    const { cell, event, waits } = SysRef.adventureBoard;
    this.initCurrentState();
    // Whoever has rolled on meanwhile took it along.
    if (!event || !waits || this._moves) return;
    // First the player sees what came before.
    if (ItemGetPanel.getMe().isOpen) {
      timer.once(LOOK_AGAIN, this, this.MoveEnd);
      return;
    }
    if (event.eventtype === AdventureEvents.DICE) this.AskForOperate(AdventureAsk.EOT_PROCESSEVENT);
    else meet(event, this._cells[cell]);
  }

  // --- What it shows
  protected override renderPanel(): void {
    this.refreshNumber();
    this.initCurrentState();
  }

  /** The server has told of all anew. */
  private _place(): void {
    const { cell } = SysRef.adventureBoard;
    this._throw.clear();
    this._setMoves(false);
    if (this._reaches(cell)) this._walk.stand(cell);
    this.renderPanel();
  }

  private _reaches(cell: number): boolean {
    if (cell < CELLS) return true;
    SendMsgTools.messageLocalText(NO_CELL, [cell]);
    return false;
  }

  /** What waits on each stone. */
  private initCurrentState(): void {
    const { adventureBoard: board } = SysRef;
    for (let i = 0; i < CELLS; i++) {
      const icon = stoneOf(this._ui.Path, i).nodes.icon;
      icon.alpha = board.eventAt(i)?.bprocess ? FADED : 1;
    }
    this._ui.imgWaits.visible = !this._moves && board.waits;
  }

  private refreshNumber(): void {
    const { adventureBoard: board } = SysRef;
    const { _ui } = this;
    const isfree = board.freeTimes > 0;
    _ui.number.text = `${board.dice}`;
    _ui.roundNumber.text = `${board.currentRound}`;
    _ui.btnRoll.label = isfree ? StrTools.getLocalText(FREE_ROLL) : StrTools.getLocalText(ROLL, [1]);
    _ui.boxRollOnce.show({ img: DICE_ICON, cost: 1, isfree });
    _ui.boxRollTenth.show({ img: DICE_ICON, cost: TEN, isfree: false });
    this.refreshRedPoint();
  }

  private refreshRedPoint(): void {
    const { dice, freeTimes, hasReward, shopCount } = SysRef.adventureBoard;
    const { _ui } = this;
    _ui.imgRedFree.visible = freeTimes > 0;
    _ui.imgRedOne.visible = !freeTimes && dice > 0;
    _ui.imgRed.visible = dice >= TEN;
    _ui.imgTipRound.visible = hasReward;
    _ui.imgTipStore.visible = shopCount > 0;
  }

  private get _cells(): readonly AdventureEventTpl[] {
    return TplTable.getTbl(AdventureEventTpl).getFlattenList();
  }

  private _setMoves(moves: boolean): void {
    this._moves = moves;
    this._showButtons();
    if (moves) this._ui.imgWaits.visible = false;
  }

  private _showButtons(): void {
    const { btnRoll, btnTenRoll } = this._ui;
    btnRoll.disabled = btnTenRoll.disabled = this._moves;
  }

  private _bagChanged(): void {
    if (this.isOpen) this.refreshNumber();
    this.checkTip();
  }

  protected override checkTip(): void {
    const { dice, freeTimes, hasReward, shopCount } = SysRef.adventureBoard;
    const invites = dice > 0 || shopCount > 0;
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, hasReward || freeTimes > 0, invites);
  }
}
