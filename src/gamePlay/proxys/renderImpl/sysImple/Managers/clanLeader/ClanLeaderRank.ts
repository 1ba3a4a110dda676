/*
 * Shows two rankings, one per tab, and asks the server for the one selected. Opening the panel or
 * selecting a tab empties the rows, draws, and hands the query to keepAsking; the answer, 16.2, is
 * turned into rows and drawn again. The tab is read afresh at each step and not stored, so query,
 * answer and drawing go by what is selected at that moment.
 */
import { FeatureTool, ItemTool, ManagerBase, MyLogicData, neighboursOf, RewardRankTpl, SexType, UIStage } from '#game';
import type { stQueryRank_Ret } from '#netData';
import { guildshouling2UI } from '#views';
import type { LeaderRank } from './ClanLeaderRankBox';
import { Ranking } from './leaderRules';

/**
 * In the order of the tabs, since the selected index picks the type.
 */
const TYPES = [Ranking.GUILDS, Ranking.MEMBERS];

const guild = neighboursOf<{ readonly myClanData: { readonly ClanId: number; readonly ClanName: string } }>();

/** Which guild, and who, has done most to the chieftain today. */
export class ClanLeaderRank extends ManagerBase<guildshouling2UI> {
  private _rows: readonly LeaderRank[] = [];

  constructor() {
    super(guildshouling2UI);
  }

  protected override initManager(): void {
    // Somebody has fought meanwhile.
    this.followOpen({ '16.2': this._ranked, '6.145': this._query });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabRank.on('select', this, this._ask);
  }

  protected override afterOpen(): void {
    this._ask();
  }

  private get _type(): number {
    return TYPES[this._ui.tabRank.selectedIndex] ?? Ranking.GUILDS;
  }

  /**
   * The rows of the other tab go first, or they would stand under the new one until its answer
   * comes.
   */
  private _ask(): void {
    this._rows = [];
    this._render();
    this.keepAsking(this._query);
  }

  /**
   * Also runs when 6.145 arrives; the old rows then stay until the answer replaces them.
   */
  private _query(): void {
    this.sendRpcNotice('16.1', { _type: this._type });
  }

  private _ranked({ _type, info }: stQueryRank_Ret): void {
    // An answer that comes after a change of tab is dropped, or guilds would fill the list of
    // players.
    if (_type !== this._type) return;
    const tiers = RewardRankTpl.queryByType(_type);
    this._rows = info.map(({ clanid, clanname, dwValue, guid, headFrameId, headId, playerNum, rank, szName }) => ({
      index: rank,
      clanName: clanname,
      clanid: Number(clanid),
      dps: Number(dwValue),
      playerNum,
      headId,
      headframeId: headFrameId,
      name: szName,
      type: _type,
      guid: `${guid}`,
      rwd: ItemTool.splitAsItems(tiers.find((tier) => rank <= tier.rank)?.rwds ?? ''),
    }));
    this._render();
  }

  private _render(): void {
    const { _rows, _type, _ui } = this;
    const isGuild = _type === Ranking.GUILDS;
    _ui.listClan.visible = _ui.boxClan.visible = isGuild;
    _ui.listPlayer.visible = _ui.boxPlayer.visible = !isGuild;
    const { ClanId, ClanName } = guild.myClanData;
    const guid = `${isGuild ? ClanId : MyLogicData.roleOnlyId}`;
    // Who is not in the answer gets place 0 and no reward. The match is by text, as _ranked writes
    // guid as text too.
    const own = _rows.find((row) => row.guid === guid) ?? {
      index: 0,
      clanName: ClanName,
      clanid: ClanId,
      dps: 0,
      playerNum: 0,
      headId: SexType.myLook,
      headframeId: FeatureTool.getMyCosBorderID(),
      name: MyLogicData.name,
      type: _type,
      guid,
    };
    (isGuild ? _ui.listClan : _ui.listPlayer).array = _rows;
    (isGuild ? _ui.boxClan : _ui.boxPlayer).dataSource = own;
  }
}
