/*
 * Keeps the latest rankings of guilds and players and shows one of them, by tab. A '5.13' message
 * replaces both lists together, so switching tabs only redraws from memory. `_firstTab` carries
 * the choice of tab from the caller to `afterOpen`, and `getInfoByFortArr` also serves the ranking
 * cells and the result panel.
 */
import { ManagerBase, MyLogicData, UIStage } from '#game';
import { xianmengliansai8UI } from '#views';
import type { RankedPerson, RankedSect, Stronghold } from '../messages';
import { neighbours } from '../neighbours';
import { worthOf } from '../races/raceRules';
import { ThreeRealmsCmd as Cmd } from '../ThreeRealmsCmd';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';

/** A place in the rankings of a race: of a guild, or of a player. */
export interface RankedEntry {
  readonly rank: number;
  readonly xianMeng?: RankedSect;
  readonly geRen?: RankedPerson;
}

const Tab = { GUILDS: 0, PEOPLE: 1 } as const;

/** The player, or their guild. */
export const isOwnEntry = ({ geRen, xianMeng }: RankedEntry): boolean =>
  Number((geRen ?? xianMeng)?.sectID) === neighbours.myClanData.ClanId &&
  (!geRen || geRen.nickName === MyLogicData.name);

/** How guilds and players stand in the race. */
export class ThreeRealmsRankManager extends ManagerBase<xianmengliansai8UI> {
  private _sects: readonly RankedSect[] = [];
  private _people: readonly RankedPerson[] = [];
  private _firstTab: number = Tab.GUILDS;

  constructor() {
    super(xianmengliansai8UI);
  }

  protected override initManager(): void {
    this.followOpen({
      '5.13': ({ personalRankList, rankList }) => {
        this._sects = rankList;
        this._people = personalRankList;
        this._render();
      },
    });
  }

  /** What forts are called, and what they are worth together. */
  getInfoByFortArr(forts: readonly Stronghold[]) {
    // A fort without a table row becomes an empty array and drops out of both the names and the
    // sum, so `nameArr` can be shorter than `forts`.
    const rows = forts.flatMap(({ ID }) => ThreeRealmsInfo.getFortTplById(ID) ?? []);
    const nameArr = rows.map(({ fortName }) => fortName);
    const sum = Math.round(worthOf(rows.map(({ fortLife }) => ({ life: fortLife }))));
    return { nameArr, nameStr: nameArr.join(' '), sum };
  }

  /** Begins with the players. */
  openPeople(): void {
    // Must be set before `openMe`, because `afterOpen` reads it to select the tab.
    this._firstTab = Tab.PEOPLE;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabRank.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    this._ui.tabRank.selectedIndex = this._firstTab;
    // Used up by this opening: the next plain `openMe` begins with the guilds again.
    this._firstTab = Tab.GUILDS;
    this._render();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice(Cmd.REQ_BATTLE_FIELD_RANK);
  }

  private _render(): void {
    const { list, own, tabRank } = this._ui;
    // Ranks come from the position in the list, index 0 being rank 1, so the order in which the
    // server sends them is what counts.
    const entries =
      tabRank.selectedIndex === Tab.GUILDS
        ? this._sects.map((xianMeng, i): RankedEntry => ({ rank: i + 1, xianMeng }))
        : this._people.map((geRen, i): RankedEntry => ({ rank: i + 1, geRen }));
    // On the guild tab the guild alone must match, on the players' tab the name as well; without a
    // match the separate own line is hidden.
    const mine = entries.find(isOwnEntry);
    list.array = entries;
    own.visible = !!mine;
    if (mine) own.dataSource = mine;
  }
}
