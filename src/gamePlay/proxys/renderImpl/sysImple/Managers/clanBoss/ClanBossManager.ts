/*
 * Runs the window in which a guild fights its bosses. The server tells the guild's state in 6.45
 * and one boss's ranking in 6.84; both are stored here, and the strip, the chosen boss and the red
 * dots are worked out from them. Choosing a boss asks for its ranking, whose arrival draws the
 * panel again. Challenges, sweeps and purchases go out as notices, and the counts change when the
 * server tells of them. The battle itself belongs to the field, which reads the boss's remaining
 * life from here.
 */
import { timer } from '#engine';
import {
  foesOf,
  GamePlayTpl,
  IntroPanel,
  isBarred,
  ManagerBase,
  MessageBox,
  MessageBoxCostA,
  ModelBox,
  MyLogicData,
  neighboursOf,
  RDBinder,
  RDType,
  SendMsgTools,
  StatusTpl,
  StrTools,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
  triesOf,
  UIStage,
  UITools,
} from '#game';
import type { stReturnClanBossDamageRank, stSyncClanBossInfo } from '#netData';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { guildbossUI } from '#views';
import { BUFF, BUFF_PRICE, BUFF_STEP, tries } from './bossRules';
import { ClanBossDmgTip } from './ClanBossDmgTip';
import { ClanBossRwdTip } from './ClanBossRwdTip';
import { ClanBossRwdTpl } from './ClanBossRwdTpl';
import { ClanBossTpl } from './ClanBossTpl';

/** The size in the table of a boss that just fills its place: later ones outgrow it. */
const FILLS = 11_500;
const FUNCTION = 23;
/**
 * The currency of both purchase boxes, for tries and for strength.
 */
const YB = 2;
const RULES = 15; // 1. 每日可以挑战宗门首领，伤害越高，奖励越多。 2. 激活宗门增益后，全宗同门…
const NO_GUILD = 934; // 加入宗门后开放
const LOCKED = 1657; // 请先击败前一位首领
const NO_RANKING = 1653; // 还没有伤害排名
const NONE_LEFT = 1670; // 今日&0&次数已用完
const CHALLENGE = 1517; // 挑战
const SWEEP = 1663; // 扫荡
const RAISE = 930; // 升级
const WAKE = 1654; // 激活
const BUY = 2556; // 购买1次挑战机会？
const BY_BEST = 2557; // 按历史最高伤害&0&结算奖励
const BUY_AND = 2558; // 次数已用完，是否购买并&0&？
const BUFF_COST = 1656; // 确定花费鸣玉&0&宗门增益吗？
/** A result of the guild: the strength isn't what it was. */
const NO_BUYS = 55;
const HAS_RISEN = 58;
const HAS_TRIES = 60;
const IS_DEAD = 61;
const CLOCK = 676; // [hh]:[mm]:[ss]
/** Ms for the server to count what was bought. */
const COUNTED = 300;
const LIT = 'ffd16d';
const UNLIT = 'b8b9ba';

const guild = neighboursOf<{ readonly clanManager: ManagerBase; readonly myClanData: { readonly ClanName: string } }>();

/** A boss in the strip. */
export interface BossEntry {
  readonly tpl: ClanBossTpl;
  readonly head: string;
  readonly lock: boolean;
  readonly kill: boolean;
}

/** The bosses that a guild fights together, one after the other. */
export class ClanBossManager extends ManagerBase<guildbossUI> {
  static override readonly FUN_ID = FUNCTION;
  /**
   * Null until the first 6.45; the getters then fall back on chapter 1, nothing bought and no
   * strength.
   */
  private _info: Partial<stSyncClanBossInfo> | null = null;
  /**
   * By bossID, not by chapter. A boss without an entry counts as alive.
   */
  private readonly _bossRank = new Map<number, stReturnClanBossDamageRank>();
  /**
   * The row of the chosen boss, -1 without one. It is kept apart from the list's own index, so
   * that a tap on a locked boss can be undone.
   */
  private _prevIndex = -1;
  /**
   * The life shown for the chosen boss, drawn anew with each ranking; the next field is its copy
   * from the moment the player goes to fight.
   */
  private _precent = 0;
  private _tempPrecent = 0;
  private readonly _clock = new TimerServer(TimerCountMode.COUNT_DOWN, true, StrTools.getLocalText(CLOCK));

  constructor() {
    super(guildbossUI);
  }

  protected override initManager(): void {
    this.follow({
      '6.45': this.updateInfo,
      '6.84': this.updateRank,
      funcConditionInited: this.checkTip,
      clanupdated: this.checkTip,
      '6.1': () => {
        // Rankings go before the window closes, so that the next opening doesn't draw from them.
        this._bossRank.clear();
        this.closeMe();
      },
    });
  }

  /** What the boss had left when the player went to fight it, in percent. */
  get tempPersent(): number {
    return this._tempPrecent >= 0 ? this._tempPrecent : 100;
  }

  override get whyClosed(): string {
    return guild.myClanData.ClanName ? super.whyClosed : StrTools.getLocalText(NO_GUILD);
  }

  override beforeOpen(): boolean {
    if (!guild.myClanData.ClanName) {
      SendMsgTools.messageLocalText(NO_GUILD);
      return false;
    }
    // When the field takes over because of a running battle, the window stays shut and the
    // function's own conditions aren't asked.
    return !SysRef.clanBossField.openByCombating() && SysRef.funcopenManager.panelCanOpen(FUNCTION, true);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFriend(this, guild.clanManager);
    _ui.listBoss.on('select', this, this._select);
    UITools.bindListScrollTip(_ui.listBoss, _ui.imgNext, _ui.imgPrev, true);
    _ui.btnPrev.on('click', this, () => this._scroll(-1));
    _ui.btnNext.on('click', this, () => this._scroll(1));
    _ui.btnChlg.on('click', this, () => this.reqChlg(true));
    _ui.btnAuto.on('click', this, () => this.reqChlg(false));
    _ui.btnAdd.on('click', this, this._buyTry);
    _ui.btnBuff.on('click', this, this._buyBuff);
    _ui.btnRwd.on('click', this, this._showRewards);
    _ui.btnDetail.on('click', this, this._showDetails);
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    // When the time has run out, drawing again finds the strength gone: the first level's words
    // return, unlit, and the button offers to wake it.
    this._clock.timerListener = (rest, text) => {
      _ui.labTime.text = rest ? text : '';
      if (!rest) this.renderInfo();
    };
  }

  protected override afterOpen(): void {
    // The strip has to be filled first: selecting looks up the boss in the list's array and does
    // nothing without an entry.
    this.renderInfo();
    this._autoSelect();
    this.renderPanel();
  }

  protected override afterClose(): void {
    this._clock.stopCount();
    // Forgetting the row lets the next opening choose the same boss again; otherwise _select would
    // take it for a repeated tap and not ask for its ranking.
    this._ui.listBoss.selectedIndex = this._prevIndex = -1;
  }

  /** Others of the guild buy and wake things, too: only a boss that has fallen hands over to the next one. */
  updateInfo(info: stSyncClanBossInfo): void {
    // Read before the new state replaces the old one. If the index goes from 4 to 5, the strip
    // jumps to the fifth boss; if it stays 4, the player's choice stays, too.
    const before = this._chapter;
    this._info = info;
    this.renderInfo();
    this.renderPanel();
    if (this.isOpen && this._chapter !== before) this._autoSelect();
    this.checkTip();
  }

  updateRank(ranking: stReturnClanBossDamageRank): void {
    this._bossRank.set(ranking.bossId, ranking);
    // The strip depends on rankings as well: a boss with no life left gets its tick there.
    this.renderInfo();
    this.renderPanel();
    this.checkTip();
  }

  checkTip(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(FUNCTION) && guild.myClanData.ClanName !== '';
    // No dot before the first 6.45, without a guild, or once the last boss has fallen, even with
    // tries left.
    const left = this._info && isOpen && !this._isOver ? this._tries.left : 0;
    for (const dot of [RDType.CLAN, RDType.CLAN_BOSS]) RDBinder.invite(this, dot, left > 0);
  }

  /** The strip, the counts and the guild's strength. */
  renderInfo(): void {
    if (!this.isOpen) return;
    const { _ui, _tries: counts } = this;
    _ui.listBoss.array = this._entries;
    _ui.labBuyTime.text = `还可购买${counts.buys}次`;
    _ui.labChlgTime.text = `还可挑战${counts.left}次`;
    const { buffLev = 0, buffSec = 0 } = this._info ?? {};
    const levels = StatusTpl.queryByID(GamePlayTpl.queryValueByID(BUFF));
    // Without strength the first level is shown, as a preview of what waking it brings. A level
    // that the table lacks falls back on the first, too.
    const row = levels?.[this._isStrong ? buffLev : 1] ?? levels?.[1];
    _ui.imgBuff.skin = ResUrls.getMe().getFullResUrl('icon', `${row?.icon}.png`) ?? '';
    _ui.htmlBuff.innerHTML = setHtmlColor(row?.desc ?? '', this._isStrong ? LIT : UNLIT);
    _ui.btnBuff.label = StrTools.getLocalText(this._isStrong ? RAISE : WAKE);
    // It hides only while the highest level is active: there is nothing to raise it to.
    _ui.btnBuff.visible = !this._isStrong || !!levels?.[buffLev + 1];
    // buffSec is the second at which the strength ends, not a duration. With 7200 seconds to go
    // the clock gets 7,200,000 ms.
    if (this._isStrong) this._clock.startCount(1000 * (buffSec - MyLogicData.data.srvSysSec));
    else {
      this._clock.stopCount();
      _ui.labTime.text = '';
    }
  }

  /** The chosen boss. */
  renderPanel(): void {
    // The index -1 finds no entry, so nothing is drawn before a boss is chosen.
    const entry = this.isOpen && this._ui.listBoss.array[this._prevIndex];
    if (!entry) return;
    const { _ui } = this;
    const ranking = this._bossRank.get(entry.tpl.bossID);
    _ui.listDmg.array = [0, 1, 2].map((i) => {
      const row = ranking?.infos[i];
      return {
        rank: i + 1,
        name: row ? StrTools.asWritten(row.szname) : StrTools.getLocalText(Texts.NOBODY_YET),
        dmg: row ? StrTools.getCurrencyStr(Number(row.damage)) : '',
      };
    });
    // 0 for a fallen boss, and also until its ranking has come.
    const share = entry.kill || !ranking ? 0 : Number(ranking.bosshp) / entry.tpl.maxhp;
    // Rounded up, so that a boss with little left doesn't look dead: a share of 0.001 gives 1%.
    this._precent = Math.ceil(share * 100);
    _ui.barHP.value = share;
    _ui.labHP.text = `${this._precent}%`;
    _ui.btnDetail.visible = !!ranking;
    _ui.btnChlg.disabled = _ui.btnAuto.disabled = entry.kill;
    if (entry.kill) {
      RDBinder.releaseRD(_ui.imgTip, RDType.CLAN_BOSS);
      _ui.imgTip.visible = false;
    } else RDBinder.bindRD(_ui.imgTip, RDType.CLAN_BOSS);
    // A sweep repeats the best battle, so it takes one that did damage. On a fallen boss the
    // button stays, but disabled.
    _ui.btnAuto.visible = entry.kill || this._best > 0;
  }

  /** Fights the chosen boss, or sweeps it for what the player's best battle has done. */
  reqChlg(battle: boolean): void {
    // With a try left a battle starts at once, while a sweep first shows what it will count.
    // Without one, a single box asks for both the purchase and the challenge. With nothing left to
    // buy there is just a message.
    const { buys, left } = this._tries;
    const { getLocalText } = StrTools;
    const go = (): void => {
      // Kept at the start, since rankings that come during the battle change _precent.
      this._tempPrecent = this._precent;
      this.sendRpcNotice('6.46', { battle });
    };
    const best = getLocalText(BY_BEST, [StrTools.getCurrencyStr(this._best)]);
    const action = getLocalText(battle ? CHALLENGE : SWEEP);
    if (left > 0) {
      if (battle) go();
      else MessageBox.showMsg(best, go);
    } else if (buys > 0) {
      const desc = getLocalText(BUY_AND, [action]) + (battle ? '' : `<br/>${best}`);
      // Purchase and challenge are separate notices. The challenge waits, because it would
      // otherwise reach a server that still counts no tries.
      this._buy(desc, () => timer.once(COUNTED, this, go));
    } else SendMsgTools.messageLocalText(NONE_LEFT, [action]);
  }

  private get _chapter(): number {
    // An index of 0 means the first chapter, too. Chapters count from 1, rows of the strip from 0.
    return this._info?.index || 1;
  }

  /** The last of all bosses has fallen: until tomorrow there is nobody to fight. */
  private get _isOver(): boolean {
    // A life that hasn't been told counts as 1, so an unknown boss doesn't end the day.
    const current = ClanBossTpl.queryAll()[this._chapter - 1];
    return Number(this._bossRank.get(current?.bossID)?.bosshp ?? 1) === 0;
  }

  private get _tries() {
    const { buy = 0, daily = 0 } = this._info ?? {};
    // The rules hold numbers of global parameters, not amounts; the lookup is passed along to turn
    // them into values.
    return triesOf(tries, { bought: buy, used: daily }, GamePlayTpl.queryValueByID);
  }

  private get _isStrong(): boolean {
    // Compared with the server's clock, so strength lapses by itself, without a notice. buffLev
    // may then still hold the old level, which is why _strength gives 0.
    return (this._info?.buffSec ?? 0) > MyLogicData.data.srvSysSec;
  }

  /** The guild's level of strength now. */
  private get _strength(): number {
    return this._isStrong ? (this._info?.buffLev ?? 0) : 0;
  }

  private get _entries(): BossEntry[] {
    return ClanBossTpl.queryAll().map((tpl) => {
      // With chapter 4, bosses 1 to 3 are fallen, 4 can be fought and later ones are locked. The
      // life matters for the last boss, after which the chapter can't go on.
      const isDead = Number(this._bossRank.get(tpl.bossID)?.bosshp ?? 1) === 0;
      return {
        tpl,
        head: `hero_${modelOf(tpl.bossID)}`,
        lock: tpl.id > this._chapter,
        kill: tpl.id < this._chapter || isDead,
      };
    });
  }

  private get _ranking(): stReturnClanBossDamageRank | null {
    const entry = this._ui.listBoss.array[this._prevIndex];
    return (entry && this._bossRank.get(entry.tpl.bossID)) ?? null;
  }

  /** The most that the player has done to it in one battle. */
  private get _best(): number {
    // Ids are compared as text, whatever type either side has. The name wouldn't do, as players
    // can change it.
    const own = `${MyLogicData.roleOnlyId}`;
    return Number(this._ranking?.infos.find(({ ownerId }) => `${ownerId}` === own)?.highestVal ?? 0);
  }

  private _autoSelect(): void {
    const { listBoss } = this._ui;
    listBoss.selectedIndex = this._chapter - 1;
    // Leaves two earlier bosses in sight: chapter 10 selects row 9 and scrolls to row 7.
    listBoss.scrollTo(Math.max(0, this._chapter - 3));
  }

  /** Four bosses on. */
  private _scroll(direction: number): void {
    const { array, scrollBar } = this._ui.listBoss;
    const { max, value } = scrollBar;
    // The scroll range is shared out among the bosses: a range of 1000 with 20 of them moves by
    // 200. The result is kept between 0 and the end.
    const step = Math.floor((4 * max) / array.length);
    scrollBar.value = Math.min(max, Math.max(0, value + direction * step));
  }

  private _select(index: number): void {
    const { _ui } = this;
    const entry = _ui.listBoss.array[index];
    // This also ends the round that starts when a locked boss's tap is undone below, since that
    // index is the previous one.
    if (!entry || index === this._prevIndex) return;
    if (entry.lock) {
      _ui.listBoss.selectedIndex = this._prevIndex;
      SendMsgTools.messageLocalText(LOCKED);
      return;
    }
    // Set before renderPanel, which draws the boss of this row.
    this._prevIndex = index;
    const { bossID, bossName, chlgRwds, desc, killRwds, modelScale } = entry.tpl;
    _ui.boxModel.getComponent(ModelBox).show(modelOf(bossID));
    // A size of 11,500 gives scale 1, 23,000 gives 2.
    _ui.boxModel.scaleX = _ui.boxModel.scaleY = modelScale / FILLS;
    _ui.labName.text = bossName.split('_')[0];
    _ui.labChapter.text = desc;
    _ui.listChlg.array = chlgRwds.map((item) => ({ item }));
    _ui.listKill.array = killRwds.map((item) => ({ item }));
    // The answer arrives later through updateRank; until then the panel shows the ranking stored
    // last, if there is one.
    this.sendRpcNotice('6.80', { bossId: bossID });
    this.renderPanel();
  }

  private _buyTry(): void {
    const { buys, left } = this._tries;
    // The order matters: a fallen last boss is named first, even if tries are left. Code 0 means
    // that nothing stands in the way.
    const code = this._isOver ? IS_DEAD : left > 0 ? HAS_TRIES : buys <= 0 ? NO_BUYS : 0;
    if (!isBarred(code > 0 && ['6.1', code])) this._buy(StrTools.getLocalText(BUY));
  }

  /**
   * The price is the one at opening. What follows runs right after the notice has been sent,
   * without waiting for an answer.
   */
  private _buy(desc: string, then?: () => void): void {
    const fun = (): void => {
      this.sendRpcNotice('6.85');
      then?.();
    };
    MessageBoxCostA.getMe().open({
      desc,
      costType: YB,
      costNum: this._tries.price,
      confirm: StrTools.getLocalText(Texts.CONFIRM),
      fun,
    });
  }

  private _buyBuff(): void {
    const { getLocalText } = StrTools;
    // The level that the box is about to show; confirming compares it with the level at that time.
    const level = this._strength;
    const next = StatusTpl.queryByID(GamePlayTpl.queryValueByID(BUFF))?.[level + 1];
    const fun = (): void => {
      // Others may have raised it meanwhile, and the next level costs more.
      if (this._strength === level) this.sendRpcNotice('6.58');
      else SendMsgTools.msgByOper('6.1', HAS_RISEN);
    };
    // At the highest level there is no price to show, so the notice goes out unasked and the
    // server has the last word.
    if (!next) {
      fun();
      return;
    }
    const action = getLocalText(this._isStrong ? RAISE : WAKE);
    const desc = `${getLocalText(BUFF_COST, [action])}<br/>${StrTools.formatHTML(next.desc)}`;
    // The price grows with the level held: with a first price of 100 and a step of 50, level 2
    // pays 200 for level 3.
    const [first, more] = [BUFF_PRICE, BUFF_STEP].map(GamePlayTpl.queryValueByID);
    MessageBoxCostA.getMe().open({ desc, costType: YB, costNum: first + more * level, confirm: action, fun });
  }

  private _showRewards(): void {
    const entry = this._ui.listBoss.array[this._prevIndex];
    if (!entry) return;
    const own = `${MyLogicData.roleOnlyId}`;
    // Index -1 becomes 0, which the reward tip takes as no place, with or without a ranking.
    const rank = (this._ranking?.infos.findIndex(({ ownerId }) => `${ownerId}` === own) ?? -1) + 1;
    ClanBossRwdTip.getMe().open({ arr: ClanBossRwdTpl.ofBoss(entry.tpl.id), rank });
  }

  private _showDetails(): void {
    const { _ranking: ranking } = this;
    if (ranking) ClanBossDmgTip.getMe().open(ranking);
    else SendMsgTools.messageLocalText(NO_RANKING);
  }
}

/** The battle has the number of its boss. */
const modelOf = (id: number): number | string => foesOf(id).first?.sceneModel ?? '';

/** The same words in another colour. */
const setHtmlColor = (desc: string, color: string): string =>
  StrTools.formatHTML(desc.replace(/c:[0-9a-f]{6}/g, `c:${color}`), `#${color}`);
