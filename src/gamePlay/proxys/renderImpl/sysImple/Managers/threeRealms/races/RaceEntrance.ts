import type { Button, Label, List, PointerInput, RichText, Sprite, View } from '#engine';
import { timer } from '#engine';
import type { ItemEntry } from '#game';
import {
  CardTool,
  GameAction,
  IntroPanel,
  keepPictures,
  ManagerBase,
  ModelBox,
  modelOf,
  ownDuelist,
  RDBinder,
  ResUrls,
  SendMsgTools,
  SysRef,
  TimerCountMode,
  TimerDisMode,
  TimerServer,
  TplTable,
  UIStage,
} from '#game';
import { mapTiles } from '../forts/mapTiles';
import { ThreeRealmsFormatManager } from '../forts/ThreeRealmsFormatManager';
import { ThreeRealmsResultPanel } from '../honours/ThreeRealmsResultPanel';
import { ThreeRealmsRwdGHTpl } from '../honours/ThreeRealmsRwdGHTpl';
import type { Entry, MainInfo } from '../messages';
import { neighbours } from '../neighbours';
import { ThreeRealmsCmd as Cmd } from '../ThreeRealmsCmd';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';
import type { RaceDays } from './RaceDays';
import { RaceStatus } from './RaceStatus';
import { ThreeRealmsGoToTip } from './ThreeRealmsGoToTip';
import { ThreeRealmsOtherData } from './ThreeRealmsOtherData';

const SECOND = 1000;
const MINUTE = 60_000;
const SIGNED_UP = 1011; // 报名成功
const RULES = 68202004; // 1. 宗门在约定的日子报名，入围后一起争夺据点。这次没有入围的，下次优先。 2.…
/** Height of the conditions while the way to the guilds stands below them. */
const ABOVE_BUTTON = 46;
const CONDITIONS_WIDTH = 400;
const TEAMS = 100001;
/** Leads to the guild, or to those that take the player in. */
const TO_GUILD = 1001;
const GUILD = '6.28';
const OVER = 6;
const MOST_PRIZES = 5;
/** The longest rest that each format shows, in ms. */
const formats = [
  [86_400_000, 'DISMODE_CHINESE_DAY_HOUR2'],
  [3_600_000, 'DISMODE_CHINESE_HOUR_MM4'],
  [60_000, 'DISMODE_CHINESE_MM_SS4'],
  [0, 'DISMODE_CHINESE_SS2'],
] as const;

interface EntranceView extends View {
  readonly baoMingTiaoJianBox: Sprite;
  readonly tiaoJian: RichText;
  readonly boxPrize: Sprite;
  readonly listPrize: List;
  readonly btnGuild: Button;
  readonly btnIntroId: Button;
  readonly btnSignUp: Button;
  readonly btnSignLab: RichText;
  readonly model0: Sprite;
  readonly model1: Sprite;
  readonly model2: Sprite;
}

/** The way into the war, of the seasons or of practice: the server says which of both runs, and only that one acts. */
export abstract class RaceEntrance<V extends EntranceView> extends ManagerBase<V> {
  private _timer: TimerServer | null = null;

  protected abstract get data(): typeof RaceDays & { reqOverSignUpOverTimeNum: number };
  /** Whether it belongs to what runs now. */
  protected abstract get isActive(): boolean;
  /** The entrance to what runs while this one rests, and what players read on their way there. */
  protected abstract get other(): { readonly entrance: ManagerBase; readonly words: number };
  protected abstract get redDot(): number;
  /** Its countdown at the building in the city. */
  protected abstract get sign(): { readonly image: Sprite; readonly label: Label } | null;

  protected override initManager(): void {
    this.follow({
      '28.29': this._newDay,
      baseLoadingOk: this.initTpl,
      '5.1': this.updateMainInfo,
      '5.17': (entry) => this.isActive && this.updateEnterBattlefield(entry),
      '5.2': () => this.isActive && SendMsgTools.messageLocalText(SIGNED_UP),
      clanupdated: this._checkDot,
      // Only this tells what a guild must have, after the player has joined it.
      '6.29': () => timer.callLater(this, this._checkDot),
      funcConditionInited: this._checkDot,
    });
  }

  protected initTpl(): void {}

  private _newDay(): void {
    // Also when practice begins in place of a season. Its lists and dates are those of yesterday.
    UIStage.getMe().closeWithFree(this);
    if (!this.isActive) return;
    ThreeRealmsResultPanel.getMe().closeMe();
    this.clearAndStartTimer();
  }

  // --- The panel
  /** Both doors are always there. */
  override beforeOpen(): boolean {
    if (!super.beforeOpen()) return false;
    if (this.isActive) return true;
    const { entrance, words } = this.other;
    SendMsgTools.messageLocalText(words);
    entrance.openMe();
    return false;
  }

  protected override afterOpen(): void {
    ThreeRealmsOtherData.isWillEnterBattle = true;
    neighbours.threeRealmsMap?.resetGameOverState();
    this._gather();
    this.renderPanel();
    this.sendRpcNotice(Cmd.REQ_RET_MAIN_INFO);
    // What the guild must have is counted as it is now.
    if (neighbours.myClanData.ClanId) this.sendRpcNotice(GUILD);
    if (this.data.isCanSaiZigeById(ThreeRealmsInfo.raceID)) this.preloadMap();
  }

  /** The player stands there with their best heroes. */
  private _gather(): void {
    const { model0, model1, model2 } = this._ui;
    const heroes = CardTool.getCards().toSorted((a, b) => b.Star - a.Star || b.Level - a.Level);
    const looks = [modelOf(ownDuelist()), ...heroes.map(({ Tpl }) => Tpl?.uiModel ?? '')];
    for (const [i, place] of [model0, model1, model2].entries()) place.getComponent(ModelBox)!.show(looks[i] ?? '');
  }

  protected override afterClose(): void {
    ThreeRealmsOtherData.isWillEnterBattle = false;
    timer.clear(this, this.timerLoopCall);
  }

  protected override mouse_click({ target }: PointerInput): void {
    this.tapped(target.name, {
      btnSignUp: () => this.signUp(),
      btnGuild: () => GameAction.doAction(TO_GUILD),
      btnIntroId: () => IntroPanel.getMe().showIntro(RULES),
    });
  }

  signUp(): void {
    const { btnSignUp } = this._ui;
    if (!btnSignUp.mouseEnabled) return;
    if (btnSignUp.label === this.data.BTN_STATUS_1) this.sendRpcNotice(Cmd.REQ_EMTER_BATTLE_FIELD);
    else if (btnSignUp.label === this.data.BTN_STATUS_2) this.sendRpcNotice(Cmd.REQ_SIGNIN_TEN);
  }

  renderPanel(): void {
    this._checkDot();
    if (!this.isOpen) return;
    const { data, _ui } = this;
    _ui.baoMingTiaoJianBox.visible = data.isShowBaoMingTiaoJianHtml;
    if (_ui.baoMingTiaoJianBox.visible) {
      _ui.tiaoJian.width = CONDITIONS_WIDTH;
      _ui.tiaoJian.innerHTML = data.baoMingTiaoJianHtml;
      _ui.btnGuild.visible = !neighbours.myClanData.ClanId;
      _ui.tiaoJian.height = _ui.btnGuild.visible ? ABOVE_BUTTON : Number(_ui.tiaoJian.ui.height);
    }
    const prizes = this._prizes;
    _ui.boxPrize.visible = !_ui.baoMingTiaoJianBox.visible && prizes.length > 0;
    if (_ui.boxPrize.visible) _ui.listPrize.array = prizes.map((item) => ({ item }));
    _ui.btnSignLab.innerHTML = data.btnSignLabHtml;
    const { disabled, isGrey, mouseEnabled, text } = data.btnSignLab;
    // What can't be tapped only shows to tell that the guild is in.
    const visible = !disabled || text === data.BTN_STATUS_3;
    Object.assign(_ui.btnSignUp, { label: text, mouseEnabled, gray: isGrey, disabled, visible });
  }

  /** Of the best guild. */
  private get _prizes(): readonly ItemEntry[] {
    const race = this.data.race ?? this.data.tpls[0];
    const rows = TplTable.getTbl(ThreeRealmsRwdGHTpl).getFlattenList();
    return rows.find(({ id, rank }) => id === race?.id && rank === 1)?.rwdArr.slice(0, MOST_PRIZES) ?? [];
  }

  /** Something can be done: sign up, or go in. */
  private _checkDot(): void {
    const isOn = this.isActive && SysRef.funcopenManager.sysAvailable(this.FUN_ID) && !this.data.btnSignLab.disabled;
    RDBinder.invite(this, this.redDot, isOn);
  }

  // --- What the server tells
  updateMainInfo(info: MainInfo): void {
    ThreeRealmsInfo.mainInfo = info;
    if (this.sign && !this.isActive) this.sign.image.visible = false;
    this._checkDot();
    // Sign-ups and races begin and end by the clock.
    timer.loop(MINUTE, this, this._checkDot);
    if (!this.isActive) return;
    neighbours.actEntranceManager.checkFuncSpriteVis();
    this._closeLineUp();
    this.checkIsOpenGoToTip();
    this.clearAndStartTimer();
    this.setActEntranThreeRealmsMainTime();
    if (!this.isOpen) return;
    this.renderPanel();
    if (this.data.days.length) timer.loop(SECOND, this, this.timerLoopCall);
  }

  /** The race has ended while the player was still choosing teams. */
  private _closeLineUp(): void {
    const lineUp = ThreeRealmsFormatManager.getMe();
    if (!lineUp.isOpen || this.data.openGoToTipLimited) return;
    lineUp.closeSelf();
    SendMsgTools.msgByOper(Cmd.RET_MAIN_INFO, OVER);
  }

  /** While the panel is open. Once sign-up is over, the server says who is qualified. */
  timerLoopCall(): void {
    if (!ThreeRealmsInfo.raceStartTime) timer.clear(this, this.timerLoopCall);
    const { data } = this;
    const waits = data.raceStatusSync === RaceStatus.RS_WAIT_START;
    if (!waits) data.reqOverSignUpOverTimeNum = 0;
    else if (!data.reqOverSignUpOverTimeNum) {
      data.reqOverSignUpOverTimeNum = 1;
      this.sendRpcNotice(Cmd.REQ_RET_MAIN_INFO);
    }
    this.renderPanel();
  }

  updateEnterBattlefield(entry: Entry): void {
    ThreeRealmsInfo.enterBattleInfo = entry;
    this.openBattleFormat();
  }

  /** Who has no teams yet sets them first. */
  openBattleFormat(): void {
    const { enterBattleInfo: entry } = ThreeRealmsInfo;
    if (!entry) return;
    if (!entry.myTeams.length) {
      ThreeRealmsFormatManager.getMe().openID(TEAMS);
      return;
    }
    ThreeRealmsFormatManager.getMe().closeSelf();
    // Who has been there needs no invitation.
    ThreeRealmsGoToTip.getMe().num++;
    ThreeRealmsInfo.fuHuoCount = entry.reviveCount;
    neighbours.threeRealmsMap?.openPanel(entry);
  }

  // --- The countdown in the city
  clearAndStartTimer(): void {
    ThreeRealmsGoToTip.getMe().isFisrtCheck = true;
    timer.loop(SECOND, this, this.setActEntranThreeRealmsMainTime);
  }

  setActEntranThreeRealmsMainTime(): void {
    const tip = ThreeRealmsGoToTip.getMe();
    if (tip.isFisrtCheck) {
      tip.isFisrtCheck = false;
      this.checkIsOpenGoToTip();
    }
    this._announce();
    if (!this._timer) {
      this._timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, TimerDisMode.DISMODE_CHINESE_DAY_HOUR1);
      this._timer.timerListener = (rest, text) => this.timerLoop(rest, text);
    }
    const { isShowTimeDownNum, timeDownNum } = this.data;
    if (this.sign) this.sign.image.visible = isShowTimeDownNum;
    if (isShowTimeDownNum) this._timer.startCount(timeDownNum);
    else this._stopCount();
  }

  /** The final has a place of its own among what begins soon. */
  protected _announce(): void {}

  timerLoop(rest: number, text: string): void {
    if (this.sign) this.sign.label.text = rest > 0 ? text : '';
    if (rest <= 0) {
      if (this.sign) this.sign.image.visible = this.data.isShowTimeDownNum;
      this._stopCount();
      // The race begins: there is something to do.
      timer.once(SECOND, this, this._checkDot);
      return;
    }
    const [, format] = formats.find(([least]) => rest > least)!;
    this._timer!.disMode = TimerDisMode[format];
  }

  private _stopCount(): void {
    this._timer?.stopCount();
    timer.clear(this, this.setActEntranThreeRealmsMainTime);
  }

  // --- The invitation to a race that runs
  checkIsOpenGoToTip(): void {
    const tip = ThreeRealmsGoToTip.getMe();
    timer.clear(this, this.checkIsOpenGoToTipCall);
    // Each race invites anew.
    if (!this.data.openGoToTipLimited) tip.num = 0;
    if (tip.num > 0) tip.isNeedShow = false;
    else timer.loop(SECOND, this, this.checkIsOpenGoToTipCall);
  }

  checkIsOpenGoToTipCall(): void {
    const tip = ThreeRealmsGoToTip.getMe();
    const isOn = this.isActive && this.data.openGoToTipLimited && !tip.num && !tip.isOpen;
    const isFree = !ThreeRealmsOtherData.isWillEnterBattle && SysRef.funcopenManager.panelCanOpen(this.FUN_ID, false);
    if (!isOn || !isFree) tip.isNeedShow = false;
    else if (neighbours.actEntranceManager.isOpen) tip.offer(this);
  }

  /** The map's pictures come while the player still looks at the entrance. */
  preloadMap(letters?: readonly string[], rows?: number): void {
    const urls = ResUrls.getMe();
    keepPictures(
      this,
      mapTiles(letters, rows).flatMap((name) => urls.getFullResUrl('uiCommon', name) ?? []),
    );
  }
}
