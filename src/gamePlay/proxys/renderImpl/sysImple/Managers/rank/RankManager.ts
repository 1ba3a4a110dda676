/*
 * Runs the main board of rankings for players and camps. Selecting a tab sets the type, clears the
 * rows, draws what is at hand and starts asking. Rows come from three sources: the common query,
 * the arena's answer, which is kept in `_arena`, and the tower's own list of climbers. Each source
 * fills `_rows` and `_tops` together and ends in `renderPanel`. Answers to the common query are
 * first passed on as the local notice `rankinfoChanged`, which this manager follows like the
 * others.
 */
import { timer } from '#engine';
import {
  CretType,
  FeatureTool,
  isWanted,
  lookOf,
  ManagerBase,
  MyLogicData,
  SexType,
  StrTools,
  SysRef,
  Texts,
  UIStage,
} from '#game';
import type { pbRaceRankInfo, stQueryRank_Ret, stReturnCampHeroRankTopData } from '#netData';
import { paihangUI } from '#views';
import { neighbours } from './neighbours';
import type { Look } from './podium';
import { topOf } from './podium';
import type { RankRow } from './RankCell';
import { RankType } from './RankType';

declare module '#game' {
  // Merged into the game's own interface, so that the name and its payload are typed wherever the
  // notice is sent or followed.
  interface LocalNotices {
    /** A ranking has come, by its type. */
    rankinfoChanged: stQueryRank_Ret;
  }
}

/** The rankings of both groups, in the order of their tabs. */
const PERSONAL = [1, 6, 2, 4, 42, 1000];
/**
 * `RankEntranManager` also reads this list, to decide whether the camps' red dot is lit.
 */
export const CAMPS = [8, 7, 9, 10, 12, 11];
const TOWER = 4;
const FACTION_TOWER = 22;
const ARENA = 1000;
/** What the arena is asked for. */
const ARENA_RANKS = 1;
const PODIUM = 3;

/** Robots of the arena have their faces in a table. */
const arenaLook = ({ botid, headId }: pbRaceRankInfo): number =>
  botid ? lookOf({ head: SysRef.othersManager.getBotIcon(botid) }) : headId;

/** The board of rankings. It also hands each ranking that comes to whoever waits for its type. */
export class RankManager extends ManagerBase<paihangUI> {
  static override readonly FUN_ID = 2;
  private _mainType = 1;
  /**
   * -1 until the first tab is selected, so no ranking that comes earlier matches it.
   */
  private _rankType = -1;
  /**
   * -1 when the open ranking has no rewards; the reward button is hidden then.
   */
  private _achType = -1;
  private _rows: readonly RankRow[] = [];
  private _tops: readonly Look[] = [];
  /** The last ranking of the arena. */
  private _arena: { readonly rows: readonly RankRow[]; readonly tops: readonly Look[]; readonly own: number } | null =
    null;

  constructor() {
    super(paihangUI);
  }

  protected override initManager(): void {
    this.follow({
      '16.2': (ranking) => SysRef.sendCall('rankinfoChanged', ranking, ranking._type),
      '16.10': ({ infos, myscore }) => {
        // Worked out once for two uses: the faces of the rows, and the bodies on the plinths where
        // an entry has no `bodyId`.
        const looks = infos.map(arenaLook);
        this._arena = {
          rows: infos.map(({ botid, fightscore, headframe, name, onlyid, racepoint }, i) => ({
            rank: i + 1,
            guid: onlyid,
            botid,
            szName: name,
            dwValue: racepoint,
            note: StrTools.getLocalText(Texts.POWER, [StrTools.getCpStr(Number(fightscore))]),
            type: ARENA,
            headId: looks[i],
            headFrameId: headframe,
          })),
          tops: infos.map((info, i) => ({ bodyId: info.bodyId || looks[i], titleId: info.titleId })),
          own: myscore,
        };
        // The answer is kept in any case, but drawn only if the arena's tab is open; otherwise it
        // would replace another ranking.
        if (this._rankType === ARENA) this._showArena();
      },
      '16.13': this._showHero,
      rankinfoChanged: this._ranked,
    });
    // Besides fresh answers, changes of the player's own ability or level draw the panel again,
    // because the own value of an unlisted player is read at that moment.
    this.followOpen({
      // The tower hears of its climbers first.
      '16.25': () => timer.callLater(this, this._climbed),
      '16.4': this.renderPanel,
      masterAbilityChange: this.renderPanel,
      masterLevelChange: this.renderPanel,
    });
    for (const type of [...PERSONAL, ...CAMPS]) this.notice_rank.add(type);
  }

  /** 1 are players, 2 camps. */
  openByMainType(type: number): void {
    this._mainType = type;
    this.openMe();
  }

  reqRank(_type: number): void {
    this.sendRpcNotice('16.1', { _type });
  }

  protected override initPanel(): void {
    const { btnReward, tabRank1, tabRank2 } = this._ui;
    UIStage.getMe().setFriend(this, SysRef.rankentranManager);
    // Each tab carries its ranking type in `tag`. An index without a tab gives -1, which `_select`
    // turns away.
    for (const tabs of [tabRank1, tabRank2])
      tabs.on('select', this, (index) => this._select(Number(tabs.items[index]?.tag ?? -1)));
    // `_achType` is read at the click, so the button follows the tab that is open then.
    btnReward.on('click', this, () => SysRef.rankRewardManager.openWithType(this._achType));
  }

  protected override afterOpen(): void {
    const { tabRank1, tabRank2 } = this._ui;
    SysRef.rankentranManager.sendRankRedHotMsg();
    tabRank1.visible = this._mainType === 1;
    tabRank2.visible = this._mainType === 2;
    const tabs = this._mainType === 1 ? tabRank1 : tabRank2;
    // Every opening starts at the first tab. If it is still selected, setting 0 again would change
    // nothing, so `_select` is called directly.
    if (tabs.selectedIndex === 0) this._select(Number(tabs.items[0].tag));
    else tabs.selectedIndex = 0;
  }

  private _select(type: number): void {
    // Written this way round to turn away NaN too: a tag that isn't a number fails `type > 0`,
    // whereas `type <= 0` would let it pass.
    if (!(type > 0)) return;
    this._rankType = type;
    this._achType = RankType.getAchTypeByRankType(type);
    // Cleared first, so that rows of the last ranking are never worded by the new type.
    this._rows = [];
    this._tops = [];
    if (type === TOWER) this._showTower();
    else if (type === ARENA) this._showArena();
    else this.renderPanel();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    const { _rankType: type } = this;
    // The arena and the tower have requests of their own, and for `FACTION_TOWER` nothing is sent.
    if (type === ARENA) this.sendRpcNotice('16.6', { querytype: ARENA_RANKS });
    else if (type === TOWER) SysRef.practiceTower.requestUIInfo();
    else if (type !== FACTION_TOWER) this.reqRank(type);
  }

  private _ranked({ _type, cardInfo, info, retmsgValid, tops }: stQueryRank_Ret): void {
    // Others may have asked for theirs meanwhile.
    if (!retmsgValid || _type !== this._rankType) return;
    // `cardInfo` runs parallel to `info`; a row without an entry there gets undefined. The type is
    // added because it decides how the value is worded.
    this._rows = info.map((row, i) => ({ ...row, type: _type, cardInfo: cardInfo[i]?.cards }));
    this._tops = tops;
    this.renderPanel();
  }

  private _climbed(): void {
    if (this._rankType === TOWER) this._showTower();
  }

  private _showTower(): void {
    // Empty places are dropped before numbering, so the ranks close up: if the second of three has
    // no climber, the third gets rank 2.
    const climbers = SysRef.practiceTower.TowerInfo.filter(({ noOne }) => !noOne);
    this._rows = climbers.map(({ headframe = 0, headId = 0, name = '', onlyid = 0, record = 0, round }, i) => ({
      rank: i + 1,
      guid: onlyid,
      szName: name,
      dwValue: record,
      note: round ? `${round}回合` : '',
      type: TOWER,
      headId,
      headFrameId: headframe,
    }));
    // Built from the filtered climbers as well, so that looks and rows keep the same positions.
    this._tops = climbers.map(({ headId }) => ({ bodyId: headId }));
    this.renderPanel();
  }

  private _showArena(): void {
    // Shows the last known ranking at once; before the first answer both are empty.
    this._rows = this._arena?.rows ?? [];
    this._tops = this._arena?.tops ?? [];
    this.renderPanel();
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    const { _rankType: type, _rows: rows, _ui } = this;
    // Only the rows that came are searched. Without a match the player counts as unranked, and the
    // value comes from `_ownValue`.
    const own = rows.find(({ guid }) => `${guid}` === `${MyLogicData.roleOnlyId}`);
    for (const [i, box] of [_ui.box0, _ui.box1, _ui.box2].entries()) {
      const row = rows[i];
      // With fewer than three rows, `topOf` gets undefined for the plinths left over.
      box.dataSource = topOf(row && { ...row, id: row.guid, value: RankType.getValStr(row) }, this._tops[i]);
    }
    _ui.listRank.array = rows.slice(PODIUM);
    _ui.imgDesc.text = RankType.getRankTextDescByType(type);
    _ui.imgMyHead.skin = SexType.getMyIcon();
    FeatureTool.setCosPortBorder(_ui.imgMyBorder, FeatureTool.getMyCosBorderID(), true);
    _ui.labMyName.text = StrTools.nameWithZone(MyLogicData.name, MyLogicData.roleOnlyId);
    _ui.labRank.text = own ? `${own.rank}` : StrTools.getLocalText(Texts.UNRANKED);
    _ui.labRank.fontSize = own ? 30 : 24;
    _ui.labVal.text = own ? RankType.getValStr(own) : this._ownValue;
    _ui.btnReward.visible = this._achType !== -1;
    this.syncRankRedHotByType();
  }

  /** Of a player who isn't listed. */
  private get _ownValue(): string {
    // The arena's answer brings the player's own points. Before it has come, `getRankValue` has no
    // entry for this type and gives a dash.
    const { _arena: arena, _rankType: type } = this;
    return type === ARENA && arena ? RankType.getValStr({ dwValue: arena.own, type }) : RankType.getRankValue(type);
  }

  /** Rankings with something to claim have a red dot. */
  syncRankRedHotByType(): void {
    // `RankEntranManager` calls this on every recount, also while the board is closed.
    if (!this.isOpen) return;
    const marked = SysRef.rankentranManager.getRankTypeArr();
    // The dot of a tab is found by name: the tab with tag 6 needs a child `tip6`. Tabs of both
    // groups are marked, though only one group is visible.
    for (const tabs of [this._ui.tabRank1, this._ui.tabRank2])
      for (const tab of tabs.items) tab.getChildByName(`tip${tab.tag}`)!.visible = marked.has(Number(tab.tag));
    this._ui.imgTipRwd.visible = marked.has(this._rankType);
  }

  private _showHero({ info }: stReturnCampHeroRankTopData): void {
    const tpl = info && CretType.getCardTpl(info.cardid);
    const panel = neighbours.cardInfo;
    // The card is shown only if its template is known and `isWanted` lets the panel have this
    // answer; otherwise the answer is dropped.
    if (tpl && panel && isWanted('16.13', panel)) panel.showCard({ onlyId: info.cardonlyid, tpl, display: info });
  }
}
