/*
 * Shows one of three rankings in a panel: guilds, players by score or players by prestige.
 * Choosing a tab clears the players' rows, draws, and starts asking the server; the answers store
 * their rows and draw again. Guilds have a field of their own that outlives a change of tab, while
 * both players' tabs share `_players` and `_tops`, so an answer for a tab that is no longer open
 * has to be dropped. Drawing puts the first three on the plinths, the rest into the list, and then
 * works out the own place.
 */
import { FeatureTool, ManagerBase, MyLogicData, SexType, StrTools, SysRef, Texts, UIStage } from '#game';
import type { Int64, stQueryRank_Ret } from '#netData';
import { paihang2UI } from '#views';
import { CrossList } from './CrossList';
import { neighbours } from './neighbours';
import type { Look } from './podium';
import { topOf } from './podium';
import type { RankRow } from './RankCell';
import type { RankedGuild } from './RankClanCell';
import { RankType } from './RankType';

/**
 * The values are the indexes of `tabRank2`, and `openWithIndex` takes them too, so they must
 * follow the order of the tabs in the view.
 */
const Tab = { GUILDS: 0, SCORES: 1, PRESTIGE: 2 } as const;
/** Types that tell rows how to write their values. */
const PRESTIGE_TYPE = 43;
const SCORE_TYPE = 124;
const NO_GUILD = 2011; // 未加入宗门
const PODIUM = 3;

/**
 * The player or their guild, depending on the tab. `value` is a plain number because it is
 * compared with the last row.
 */
interface Own {
  readonly id: Int64;
  readonly name: string;
  readonly value: number;
}

/** Named as the own guild is: with its server. */
const marked = (guild: RankedGuild['baseInfo']): RankedGuild['baseInfo'] =>
  guild && { ...guild, strClanName: StrTools.nameWithZone(guild.strClanName, 0, guild.zoneid) };

/** The best guilds and players of all servers that play together. */
export class RankCrossServerManager extends ManagerBase<paihang2UI> {
  private _rankType: number = Tab.GUILDS;
  private _guilds: readonly RankedGuild[] = [];
  /** Of the players' tab that is open. */
  private _players: readonly RankRow[] = [];
  /**
   * Matched to `_players` by position, so the two must be replaced together.
   */
  private _tops: readonly Look[] = [];

  constructor() {
    super(paihang2UI);
  }

  protected override initManager(): void {
    this.follow({
      '31.83': ({ infos }) => {
        // The order of the answer makes the places: the first entry gets 1. Guilds are stored
        // whichever tab is open, as only the guilds' tab reads them.
        this._guilds = infos.map(({ baseInfo, ...guild }, i) => ({
          ...guild,
          baseInfo: marked(baseInfo),
          rank: i + 1,
        }));
        this._render();
      },
      '31.85': ({ infos, top3 }) => {
        // A late answer would otherwise put scores under the prestige tab, since both fill the
        // same fields.
        if (this._rankType !== Tab.SCORES) return;
        this._players = infos.map(({ headframeid, headId, level, onlyId, szName, val1 }, i) => ({
          rank: i + 1,
          guid: onlyId,
          szName,
          dwValue: val1,
          headId,
          headFrameId: headframeid,
          dwLevel: level,
          type: SCORE_TYPE,
        }));
        this._tops = top3;
        this._render();
      },
      rankinfoChanged: this._prestige,
    });
  }

  openWithIndex(index: number): void {
    // Set before opening, because `afterOpen` reads it to decide which tab to select.
    this._rankType = index;
    this.openMe();
  }

  reqRank(tab: number): void {
    // Members have grown since their guild was last told of: its own row would lag behind the list.
    if (tab === Tab.GUILDS && neighbours.myClanData?.ClanId) this.sendRpcNotice('6.28');
    // Prestige goes through the common ranking query and comes back as `rankinfoChanged`; the
    // other two tabs use 31.84, with a list type instead of the tab's index.
    if (tab === Tab.PRESTIGE) this.sendRpcNotice('16.1', { _type: PRESTIGE_TYPE });
    else this.sendRpcNotice('31.84', { rankType: tab === Tab.GUILDS ? CrossList.GUILDS : CrossList.SCORES });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFriend(this, SysRef.rankentranManager);
    this._ui.tabRank2.on('select', this, this._select);
  }

  protected override afterOpen(): void {
    const { tabRank2 } = this._ui;
    this.notice_rank.add(PRESTIGE_TYPE);
    // When the tab already stands at the wanted index, setting it again would change nothing, so
    // `_select` is called directly to draw and to ask.
    if (tabRank2.selectedIndex === this._rankType) this._select(this._rankType);
    else tabRank2.selectedIndex = this._rankType;
  }

  private _select(tab: number): void {
    // A negative index means that no tab is chosen; it must not replace `_rankType`.
    if (tab < 0) return;
    this._rankType = tab;
    // Rows of the tab before must not be seen while the new answer is on its way. `_guilds` stays,
    // so known guilds are drawn at once.
    this._players = [];
    this._tops = [];
    this._render();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.reqRank(this._rankType);
  }

  private _prestige({ _type, info, retmsgValid, tops }: stQueryRank_Ret): void {
    // Rankings of other types arrive under the same notice, and the tab may have changed since the
    // request.
    if (_type !== PRESTIGE_TYPE || !retmsgValid || this._rankType !== Tab.PRESTIGE) return;
    this._players = info.map((row) => ({ ...row, type: _type }));
    this._tops = tops;
    this._render();
  }

  private _render(): void {
    // Answers may come while the panel is closed. What they stored stays, and the selection made
    // on opening draws it.
    if (!this.isOpen) return;
    const { _ui } = this;
    const isGuilds = this._rankType === Tab.GUILDS;
    _ui.ClanList.visible = isGuilds;
    _ui.ScoreList.visible = !isGuilds;
    // An iterator can be walked only once; that suffices, as just one of the two branches below
    // runs.
    const boxes = [_ui.box0, _ui.box1, _ui.box2].entries();
    if (isGuilds) {
      // Of five guilds the list gets the fourth and fifth; with three or fewer it is empty.
      _ui.listRank.array = this._guilds.slice(PODIUM);
      for (const [i, box] of boxes) {
        const { baseInfo, bodyid } = this._guilds[i] ?? {};
        const value = StrTools.getCurrencyStr(Number(baseInfo?.scoreVal ?? 0));
        // A plinth needs both a guild and a `bodyid`. With fewer than three guilds the missing
        // ones give undefined here, and `topOf` gets no row.
        const row = baseInfo && bodyid ? { szName: baseInfo.strClanName, id: 0, value } : undefined;
        box.dataSource = topOf(row, { bodyId: bodyid });
      }
    } else {
      _ui.ListScore.array = this._players.slice(PODIUM);
      for (const [i, box] of boxes) {
        const row = this._players[i];
        box.dataSource = topOf(row && { ...row, id: row.guid, value: RankType.getValStr(row) }, this._tops[i]);
      }
    }
    this._renderOwn();
  }

  private _renderOwn(): void {
    const { _ui } = this;
    const own = this._own;
    const rows =
      this._rankType === Tab.GUILDS
        ? this._guilds.map(({ baseInfo, rank }) => ({
            id: baseInfo?.clanID ?? 0,
            value: baseInfo?.scoreVal ?? 0,
            rank,
          }))
        : this._players.map(({ dwValue, guid, rank }) => ({ id: guid, value: dwValue, rank }));
    // Two things make a place: a value no lower than the last row's, and an own id among the rows.
    // If the last row has 500, somebody with 400 counts as unranked without a search, while with
    // 500 the id is looked for. Without rows nobody has a place.
    const isIn = rows.length > 0 && own.value >= Number(rows.at(-1)!.value);
    // Ids are compared as text, so that a number and a string with the same digits match.
    const place = isIn ? rows.find(({ id }) => `${id}` === `${own.id}`)?.rank : undefined;
    _ui.labRank.text = place ? `${place}` : StrTools.getLocalText(Texts.UNRANKED);
    _ui.labRank.fontSize = place ? 30 : 24;
    _ui.labMyName.text = StrTools.asWritten(own.name);
    _ui.labVal.text = StrTools.getCurrencyStr(own.value);
    _ui.imgMyHead.skin = SexType.getMyIcon();
    FeatureTool.setCosPortBorder(_ui.imgMyBorder, FeatureTool.getMyCosBorderID(), true);
    const { ClanLev = 0, ClanName, maxNum = 0, nowNum = 0 } = neighbours.myClanData ?? {};
    _ui.labMyNote.text = this._rankType === Tab.GUILDS && ClanName ? `${ClanLev}级　${nowNum}/${maxNum}` : '';
  }

  /**
   * Must measure the same thing as the rows of the open tab, or the comparison in `_renderOwn`
   * means nothing. Without a guild, id and value are 0 and a text stands in for the name.
   */
  private get _own(): Own {
    if (this._rankType === Tab.GUILDS) {
      const { ClanId = 0, ClanName = '', CP = 0 } = neighbours.myClanData ?? {};
      return ClanName
        ? { id: ClanId, name: StrTools.nameWithZone(ClanName, 0, ClanId), value: CP }
        : { id: 0, name: StrTools.getLocalText(NO_GUILD), value: 0 };
    }
    const { name, roleOnlyId: id } = MyLogicData;
    const value = this._rankType === Tab.SCORES ? MyLogicData.getCP() : MyLogicData.getWeiShi();
    return { id, name: StrTools.nameWithZone(name, id), value };
  }
}
