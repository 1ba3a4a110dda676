/*
 * Runs the panel of the fair's boss. The server's "28.151" fills `_boss`, from which the getters
 * derive tries, level and best damage; "16.2" fills `_places`, from which the top three and the
 * player's own place come. Clicks send "28.150" to fight or buy, or open the windows for ranking,
 * rewards and buff. Those windows get their data from here and are refreshed from here when a new
 * ranking arrives.
 */
import type { PointerInput } from '#engine';
import type { ActFrameManager } from '#game';
import {
  ActivityImpl,
  ActivityType,
  GamePlayTpl,
  IntroPanel,
  ModelBox,
  MonsterTpl,
  MyLogicData,
  NyCSBossBuyTip,
  RewardRankTpl,
  RTTool,
  SendMsgTools,
  StrTools,
  SysRef,
  signedItems,
  Texts,
  TplTable,
  triesOf,
} from '#game';
import type { stNewHeroBossOperate, stNewHeroBossSync, stQueryRank_Ret, stRankPlayer } from '#netData';
import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import { kuafubosspaihangUI } from '#views';
import { bandOf, levelFor, RANKING, tries } from './fairRules';
import { NyCSBossRankManager } from './NyCSBossRankManager';
import { NyCSBossRankRwd } from './NyCSBossRankRwd';
import { NyCSBossRankTpl } from './NyCSBossRankTpl';
import { NyCSBossTip } from './NyCSBossTip';
import { unrankedText } from './unrankedText';

const TAB = 110;
const RULES = 1202; // 1. 与各泽守钟人一起挑战节日首领，每日有免费次数。 2. 挑战获得经验，提升全…
const BOSS = 1203; // 吞光蛟|挑战它的人越多，大家越有力气
const NO_BUYS = 11; // 今日购买次数已用完
const BUY = 15; // 可购买1次挑战机会
const NAME = 18; // 吞光蛟
/**
 * Code for `msgByOper` under "28.150", used when the panel itself turns a fight down.
 */
const NONE_LEFT = 3;
const GILT = '#ffe59e';
const LIGHT = '#ffffff';
const SIZE = 18;
const FIRST = 3;

/** The boss of the lantern fair: players of all servers fight it, and the hardest blow counts. */
export class NyCSBossManager extends ActivityImpl<kuafubosspaihangUI> {
  /**
   * `BUY` and `BATTLE` are the `optype` values sent with "28.150".
   */
  static readonly BUY = 0;
  static readonly BATTLE = 1;
  /** What the last fight has done. */
  _dmg = 0;
  /**
   * Empty until the first "28.151", so the getters below fall back to 0.
   */
  private _boss: Partial<stNewHeroBossSync> = {};
  private _places: readonly stRankPlayer[] = [];

  constructor(type: number = ActivityType.NEW_CARD, subType = TAB, master: ActFrameManager = SysRef.newCardFrame) {
    super(type, subType, master, kuafubosspaihangUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.150': this._fought, '28.151': this._told, '16.2': this._ranked });
  }

  override beforeOpen(): boolean {
    return !SysRef.nyCSBossField.openByCombating();
  }

  // --- What the server tells
  private _told(state: stNewHeroBossSync): void {
    // Must be compared before `_boss` is replaced, since `_damage` reads from it.
    const isBetter = Number(state.damage) > this._damage;
    // The level is worked out from the experience; the one sent counts just when no row is
    // reached. With rows at 100 for level 1 and 300 for level 2, 250 gives level 1. The rows must
    // rise in experience, as the last one reached wins.
    this._boss = { ...state, bufflevel: levelFor(state.exp, NyCSBossRankTpl.all(), state.bufflevel) };
    if (this.isOpen) this.renderPanel();
    // A better blow may change the places, so the ranking is fetched anew.
    if (this.isOpen && isBetter) this._askRanking();
    this.checkTip();
  }

  private _askRanking(): void {
    this.sendRpcNotice('16.1', { _type: RANKING });
  }

  private _fought({ damage, errcode }: stNewHeroBossOperate): void {
    SendMsgTools.msgByOper('28.150', errcode);
    this._dmg = Number(damage);
  }

  /**
   * Other rankings are dropped by `_type`. The windows are touched only when open: `showPanel` on
   * a closed one would open it unasked and request the ranking again.
   */
  private _ranked({ _type, info, retmsgValid }: stQueryRank_Ret): void {
    if (!retmsgValid || _type !== RANKING) return;
    this._places = info;
    this._renderTop();
    const ranking = NyCSBossRankManager.getMe();
    const rewards = NyCSBossRankRwd.getMe();
    if (ranking.isOpen) ranking.showPanel(info, this._damage);
    if (rewards.isOpen) this._showRewards();
  }

  // --- What follows from it
  private get _tries() {
    const { buytimes: bought = 0, nowtimes: used = 0 } = this._boss;
    return triesOf(tries, { bought, used }, GamePlayTpl.queryValueByID);
  }
  private get _level(): number {
    return this._boss.bufflevel ?? 0;
  }
  private get _damage(): number {
    return Number(this._boss.damage ?? 0);
  }
  /**
   * Ids are compared as text, so a number and a string still match. -1 means no place, also before
   * any ranking has come.
   */
  private get _rank(): number {
    return this._places.find(({ guid }) => `${guid}` === `${MyLogicData.roleOnlyId}`)?.rank ?? -1;
  }

  // --- The panel
  protected override afterOpen(): void {
    super.afterOpen();
    this.keepAsking(this._askRanking);
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
    else if (target === _ui.btnBuy) this._buy();
    else if (target === _ui.btnBattle) this._fight();
    else if (target === _ui.btnFmt) SysRef.cardFormatManager.openID(0);
    else if (target === _ui.labRankDetail) NyCSBossRankManager.getMe().showPanel(this._places, this._damage);
    else if (target === _ui.btnStr) this._showBuff();
    else if (target === _ui.btnRankRwd) this._showRewards();
  }

  protected override renderPanel(): void {
    const { _level: level, _tries: left, _ui } = this;
    _ui.listItems.array = signedItems(this._subTpls[0]?.desc);
    _ui.labRestCnt.text = `${left.left}`;
    _ui.labBuyCtn.text = `${left.buys}`;
    _ui.btnBuy.gray = left.buys <= 0;
    _ui.labLev.text = `${level}`;
    _ui.labName.text = StrTools.getLocalText(NAME);
    // Without a next level the progress, such as "250/300", gives way to the text for the top
    // level.
    const next = NyCSBossRankTpl.ofLevel(level + 1);
    _ui.html.innerHTML =
      RTTool.cStr(next ? `${this._boss.exp ?? 0}/` : '', GILT, SIZE) +
      RTTool.cStr(next ? `${next.exp}` : StrTools.getLocalText(Texts.TOP_LEVEL), LIGHT, SIZE);
    const boss = TplTable.getTbl(MonsterTpl).getTplInfo(NyCSBossRankTpl.ofLevel(level)?.bossId ?? 0);
    _ui.img0.getComponent(ModelBox).show(boss?.sceneModel ?? '');
    this._renderTop();
  }

  /**
   * `_ranked` calls this with the panel closed too, hence the check. There are always three rows:
   * with one player ranked, the second and third say that nobody is there yet. `_places` is taken
   * to be in order of rank.
   */
  private _renderTop(): void {
    if (!this.isOpen) return;
    this._ui.listRank.array = Array.from({ length: FIRST }, (_, i) => {
      const place = this._places[i];
      return {
        rank: i + 1,
        name: place ? StrTools.asWritten(place.szName) : StrTools.getLocalText(Texts.NOBODY_YET),
        dmg: place ? StrTools.getCurrencyStr(Number(place.dwValue)) : '',
      };
    });
  }

  /**
   * Lights for challenges left, not for those that could still be bought.
   */
  protected override checkTip(): void {
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, false, this._tries.left > 0);
  }

  // --- Challenges
  private _request(optype: number): void {
    this.sendRpcNotice('28.150', { optype });
  }

  /**
   * Uses a challenge if one is left, else offers to buy one, and refuses when neither is possible.
   */
  private _fight(): void {
    const { buys, left } = this._tries;
    if (left > 0) this._request(NyCSBossManager.BATTLE);
    else if (buys > 0) this._buy();
    else SendMsgTools.msgByOper('28.150', NONE_LEFT);
  }

  /**
   * The request goes out after the player has agreed and has enough jade. The counts change with
   * the next "28.151", not here.
   */
  private _buy(): void {
    const { buys, price } = this._tries;
    if (buys > 0)
      NyCSBossBuyTip.getMe().sell(price, StrTools.getLocalText(BUY), () => this._request(NyCSBossManager.BUY));
    else SendMsgTools.messageLocalText(NO_BUYS);
  }

  // --- What else there is to see
  private _showBuff(): void {
    // No row for the next level means the top is reached, and the tip then says there is none.
    const textOf = (level: number): string | undefined => NyCSBossRankTpl.ofLevel(level)?.buffText;
    const { _level: lev } = this;
    NyCSBossTip.getMe().open({
      name: StrTools.toStr(BOSS).split('|')[0],
      lev,
      desc1: textOf(lev) ?? '',
      desc2: textOf(lev + 1) ?? StrTools.getLocalText(Texts.NONE),
    });
  }

  private _showRewards(): void {
    const rows = RewardRankTpl.queryByType(RANKING);
    const { _rank: rankLev } = this;
    // With bands ending at 1, 3 and 10, place 5 gets the row of 10 and `lastLev` 3. Place -1 gets
    // the last row and 0.
    const { lastLev, row } = bandOf(rows, rankLev);
    // Someone without a place gets the last row, so this happens just when the table has no rows
    // for the ranking. The window still opens, with empty rewards.
    if (!row && rankLev === -1)
      NetUtils.submitErrorInfo(
        [
          'NyCSBossManager 错误日志:',
          'mouse_click,case _ui.btnRankRwd:',
          `[_myRank]${JSON.stringify(rankLev)}`,
          `[_rankTpl]${JSON.stringify(rows)}`,
        ].join('\n'),
      );
    NyCSBossRankRwd.getMe().showPanel({
      rwds: row?.rwds ?? '',
      lastLev,
      rankLev,
      labRank: unrankedText(this._damage),
    });
  }
}
