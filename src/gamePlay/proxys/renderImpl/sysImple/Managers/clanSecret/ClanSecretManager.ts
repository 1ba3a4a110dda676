import {
  BuffListPanel,
  FeatureTpl,
  GamePlayTpl,
  IntroPanel,
  ManagerBase,
  MessageBox,
  ModelBox,
  MyLogicData,
  NyCSBossBuyTip,
  neighboursOf,
  SendMsgTools,
  StatusTpl,
  StrTools,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
  UIStage,
} from '#game';
import type { pbSyncClanBossMjData, stClanBossMjRank, stClanDB } from '#netData';
import { guildboss3UI } from '#views';
import { ClanSecretBossTpl } from './ClanSecretBossTpl';
import { ClanSecretTpl } from './ClanSecretTpl';
import { ClanSecretTrophies } from './ClanSecretTrophies';
import { BUYS, HUNT, nextLevel, PRICE, priceOf, REST, TRIES } from './secretRules';

/** The size in the table of a boss that just fills its place: later ones outgrow it. */
const FILLS = 10_200;
const FUNCTION = 118;
/** A result of "6.1". */
const NO_GUILD = 24;
const JOIN_FIRST = 934; // 加入宗门后开放
const RULES = 1209; // 1. 宗主和副宗主可以消耗宗门活跃开启秘境，隔两天才能再开。 2. 开启后的一天…
const Ask = { ET_MAIN: 1, ET_RANK: 2, ET_BUY: 3, ET_BATTLE: 4, ET_CHOOSE: 5 } as const;
/** What the player hears, by the state of things. */
const Text = {
  HUNTS: 82, // 挑战剩余时间
  CLOSES: 83, // 距离关闭
  TOO_LATE_TO_BUY: 84, // 挑战已结束
  NO_BUYS: 85, // 购买次数已用完
  CLOSED: 86, // 该秘境尚未开启
  OFFICERS: 87, // 只有宗主和副宗主可以开启秘境
  NONE_LEFT: 88, // 挑战次数已用完
  ELSEWHERE: 89, // 当前开启的是另一处秘境
  ASK: 90, // 开启秘境需要消耗&0&点宗门活跃（现有&1&点），是否开启？
  POOR: 99, // 宗门活跃不足，需要&0&点
  OVER: 136, // 挑战时间已过，请等待下次开启
  NOTHING_OPEN: 141, // 这处秘境尚未开启
  BUY: 15, // 可购买1次挑战机会
} as const;

const guild = neighboursOf<{
  readonly clanManager: ManagerBase;
  readonly myClanData: { readonly ClanId: number; readonly ClanPower: number; readonly ClanDB: stClanDB | null };
}>();

/** Officers wake a boss of the secret realm, and for a day all members hunt it. */
export class ClanSecretManager extends ManagerBase<guildboss3UI> {
  static override readonly FUN_ID = FUNCTION;
  /** The realm that is open; -1 is none. */
  private _openBoss = -1;
  private _openBossobj: pbSyncClanBossMjData | null = null;
  private _cityId = -1;
  /** Of the realm shown. */
  private _player: pbSyncClanBossMjData | null = null;
  private _ranking: readonly stClanBossMjRank[] = [];
  /** What the player's last battle has done. */
  private _dmg = 0;
  private readonly _clock = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hourhour]:[mm]:[ss]');

  constructor() {
    super(guildboss3UI);
  }

  protected override initManager(): void {
    this.follow({ '6.130': this._told, '6.131': ({ infos }) => this.updataRank(infos), '6.1': this._left });
  }

  getDmg(): number {
    return this._dmg;
  }
  get ranking(): readonly stClanBossMjRank[] {
    return this._ranking;
  }

  override get whyClosed(): string {
    return guild.myClanData.ClanId ? super.whyClosed : StrTools.getLocalText(JOIN_FIRST);
  }

  override beforeOpen(): boolean {
    if (!super.beforeOpen()) return false;
    if (!guild.myClanData.ClanId) SendMsgTools.msgByOper('6.1', NO_GUILD);
    return guild.myClanData.ClanId !== 0;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFriend(this, guild.clanManager);
    _ui.listBoss.on('select', this, (index: number) => {
      const realm = ClanSecretTpl.queryAll()[index]?.camp;
      if (realm && realm !== this._cityId) this._show(realm);
    });
    _ui.btnChlg.on('click', this, this._challenge);
    _ui.btnAdd.on('click', this, this._add);
    _ui.btnRwd.on('click', this, () => this._row && ClanSecretTrophies.getMe().open(this._row));
    _ui.btnDetail.on('click', this, () => SysRef.clanSecretRank.open(this._cityId, this._level));
    _ui.btnFmt.on('click', this, () => SysRef.cardFormatManager.openID(0));
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnPrev.on('click', this, () => this._turn(-1));
    _ui.btnNext.on('click', this, () => this._turn(1));
    _ui.listBuff.on('click', this, () =>
      BuffListPanel.getMe().showBuffs(this._buffs.map((templateInfo) => ({ templateInfo, dwRestRound: 0 }))),
    );
    this._clock.timerListener = (rest, text) => {
      (this._isOpenOne ? _ui.labTime : _ui.labtimer).text = text;
      if (!rest) this.renderPanel();
    };
  }

  protected override afterOpen(): void {
    this.sendRpcNotice('6.26');
    // What the guild can spend has grown meanwhile.
    this.sendRpcNotice('6.28');
    const realms = ClanSecretTpl.queryAll();
    this._ui.listBoss.array = realms;
    this._show(!this._canWake ? this._openBoss : this._cityId > 0 ? this._cityId : realms[0].camp);
  }

  protected override afterClose(): void {
    this._clock.stopCount();
  }

  updataRank(infos: readonly stClanBossMjRank[]): void {
    this._ranking = infos;
    if (!this.isOpen) return;
    this._ui.listDmg.array = [0, 1, 2].map((i) => {
      const row = infos[i];
      const dmg = row ? StrTools.getCurrencyStr(Number(row.nVal)) : '';
      return { rank: i + 1, name: row ? StrTools.asWritten(row.szName) : StrTools.getLocalText(Texts.NOBODY_YET), dmg };
    });
  }

  renderPanel(): void {
    const { _player: data } = this;
    if (!this.isOpen || data?.nType !== this._cityId) return;
    const { _row: row } = this;
    if (!row) return;
    const { _ui } = this;
    const realms = ClanSecretTpl.queryAll();
    const realm = realms.find(({ camp }) => camp === this._cityId)!;
    _ui.btnPrev.visible = realm !== realms[0];
    _ui.btnNext.visible = realm !== realms.at(-1);
    _ui.boxModel.getComponent(ModelBox).show(FeatureTpl.queryByID(realm.pic)?.uiModel ?? 0);
    _ui.boxModel.scaleX = _ui.boxModel.scaleY = row.modelSize / FILLS;
    _ui.labName.text = realm.name;
    _ui.labChapter.text = row.difficulty;
    _ui.labStage.text = realm.city;
    const share = data.nBegintime ? Number(data.nHpVal) / row.bossHp : 1;
    _ui.barHP.value = Math.floor(share * 100) / 100;
    _ui.labHP.text = `${Math.floor(share * 100)}%`;
    _ui.listChlg.array = [
      ...row.chlgRwds.map((item) => ({ item, iconSign: 0 })),
      ...row.killRwds.map((item) => ({ item, iconSign: 1 })),
    ];
    _ui.boxBuff.visible = this._buffs.length > 0;
    _ui.listBuff.array = this._buffs.map(({ icon }) => ({ icon: `${icon}.png` }));
    const { buys, left } = this._counts;
    _ui.labChlgTime.text = `还可挑战${left}次`;
    _ui.labBuyTime.text = `还可购买${buys}次`;
    this._renderTime();
  }

  private get _level(): number {
    return this._player?.nBegintime ? Math.max(1, this._player.nIndex) : 1;
  }
  private get _row(): ClanSecretBossTpl | undefined {
    return ClanSecretBossTpl.find(this._cityId, this._level);
  }
  /** What makes the boss stronger. */
  private get _buffs(): readonly StatusTpl[] {
    return (this._player?.buffId ?? []).flatMap((id) => StatusTpl.queryByIDNLevel(id) ?? []);
  }
  private get _isOpenOne(): boolean {
    return this._openBoss > 0 && this._cityId === this._openBoss;
  }
  /** Seconds since a boss was last woken. */
  private get _passed(): number {
    return MyLogicData.data.srvSysSec - (this._openBossobj?.nBegintime ?? 0);
  }
  private get _isHunt(): boolean {
    return this._openBoss > 0 && this._passed < GamePlayTpl.queryValueByID(HUNT);
  }
  private get _canWake(): boolean {
    return this._openBoss < 0 || this._passed > GamePlayTpl.queryValueByID(REST);
  }
  private get _counts() {
    const { nBuyNum = 0, nPlayNum = 0 } = (this._isOpenOne && this._player) || {};
    const [tries, buys] = [TRIES, BUYS].map(GamePlayTpl.queryValueByID);
    return { left: Math.max(0, tries + nBuyNum - nPlayNum), buys: Math.max(0, buys - nBuyNum) };
  }

  /** The realm that is open shows how long it can be challenged, then when it closes; others, when they can be opened. */
  private _renderTime(): void {
    const { _ui, _canWake: canWake, _isOpenOne: isOpenOne } = this;
    const isHunt = this._isHunt && isOpenOne;
    _ui.btnChlg.label = isHunt ? '挑战' : '开启';
    _ui.btnChlg.disabled = !canWake && !isHunt;
    _ui.boxTime.visible = !canWake && isOpenOne;
    _ui.boxNext.visible = !canWake && !isOpenOne;
    if (canWake) {
      this._clock.stopCount();
      return;
    }
    _ui.labTimeName.text = StrTools.getLocalText(isHunt ? Text.HUNTS : Text.CLOSES);
    // Its last second belongs to it.
    const rest = GamePlayTpl.queryValueByID(isHunt ? HUNT : REST) - this._passed;
    this._clock.startCount(1000 * Math.max(1, rest));
  }

  private _show(realm: number): void {
    this._cityId = realm;
    this._ui.listBoss.selectedIndex = ClanSecretTpl.queryAll().findIndex(({ camp }) => camp === realm);
    this._ask(Ask.ET_MAIN);
    this._ask(Ask.ET_RANK);
  }

  private _turn(step: number): void {
    const realms = ClanSecretTpl.queryAll();
    const index = realms.findIndex(({ camp }) => camp === this._cityId);
    this._show((realms[index + step] ?? realms[index]).camp);
  }

  private _ask(ntype: number): void {
    this.sendRpcNotice('6.129', { ntype, nParm: this._cityId });
  }

  private _told(data: pbSyncClanBossMjData): void {
    const isOpen = data.nType !== -1 && MyLogicData.data.srvSysSec - data.nBegintime < GamePlayTpl.queryValueByID(REST);
    // The one that was opened last is shown first.
    if (!isOpen && data.nBegintime && this._cityId < 0) this._cityId = data.nType;
    if (isOpen || data.nType === -1) {
      const isNew = isOpen && data.nBegintime !== this._openBossobj?.nBegintime;
      this._openBoss = data.nType;
      this._openBossobj = isOpen ? data : null;
      // Whoever looks at another realm is led to the one that has just opened.
      if (isNew && this.isOpen && this._cityId !== data.nType) this._show(data.nType);
    }
    if (data.nType === -1 || (this._cityId !== data.nType && this.isOpen)) return;
    const before = this._player?.nType === data.nType ? this._player : null;
    this._dmg = Math.max(0, harmOf(data) - harmOf(before)) || this._dmg;
    const had = before ? this._counts.left : -1;
    this._player = data;
    // Somebody has hurt it. Once it lies, its life no longer tells.
    const isHurt = !Number(data.nHpVal) || Number(before?.nHpVal) !== Number(data.nHpVal);
    if (this.isOpen && before && isHurt) this._ask(Ask.ET_RANK);
    // A try bought against a boss that lies already is fought at once.
    if (this._isHunt && had === 0 && this._counts.left > 0 && Number(data.nHpVal) <= 0) this._ask(Ask.ET_BATTLE);
    this.renderPanel();
  }

  private _left(): void {
    this._openBoss = -1;
    this._openBossobj = this._player = null;
    this.closeMe();
  }

  private _challenge(): void {
    // The realm before is still on screen: its boss and its price are others.
    if (this._player?.nType !== this._cityId) return;
    const { messageLocalText } = SendMsgTools;
    const { buys, left } = this._counts;
    if (this._isHunt) {
      if (!this._isOpenOne) messageLocalText(Text.ELSEWHERE);
      else if (left > 0) this._ask(Ask.ET_BATTLE);
      else if (buys > 0) this._buy();
      else messageLocalText(Text.NONE_LEFT);
    } else if (this._canWake) this._wake();
    else messageLocalText(this._isOpenOne ? Text.OVER : Text.CLOSED);
  }

  private _wake(): void {
    const { getLocalText } = StrTools;
    if (guild.myClanData.ClanPower <= 0) {
      SendMsgTools.messageLocalText(Text.OFFICERS);
      return;
    }
    const { nBegintime = 0, nHpVal = 0 } = this._player ?? {};
    const exists = (level: number): boolean => !!ClanSecretBossTpl.find(this._cityId, level);
    const level = nBegintime ? nextLevel(this._level, Number(nHpVal) <= 0, exists) : 1;
    const cost = ClanSecretBossTpl.find(this._cityId, level)?.consume ?? 0;
    const held = Number(guild.myClanData.ClanDB?.guildtaskVal ?? 0);
    if (held < cost) SendMsgTools.messageLocalText(Text.POOR, [cost]);
    else MessageBox.showMsg(getLocalText(Text.ASK, [cost, held]), () => this._ask(Ask.ET_CHOOSE));
  }

  private _add(): void {
    const { messageLocalText } = SendMsgTools;
    if (!this._isHunt) messageLocalText(this._isOpenOne && !this._canWake ? Text.TOO_LATE_TO_BUY : Text.NOTHING_OPEN);
    else if (!this._isOpenOne) messageLocalText(Text.NOTHING_OPEN);
    else if (this._counts.buys > 0) this._buy();
    else messageLocalText(Text.NO_BUYS);
  }

  private _buy(): void {
    const price = priceOf(GamePlayTpl.queryValueByID(PRICE), this._player?.nBuyNum ?? 0);
    NyCSBossBuyTip.getMe().sell(price, StrTools.getLocalText(Text.BUY), () => this._ask(Ask.ET_BUY));
  }
}

/** What the player has done to a boss in all. */
const harmOf = (data: pbSyncClanBossMjData | null): number => Number(data?.myInfo?.nVal ?? 0);
