/*
 * Shows the teams of the edited group as list rows, from which a team can trade places with the
 * next or switch its visibility. The manager supplies the teams, while the hidden flags come from
 * the shared edited state. Rows are snapshots, so both actions call the manager first and then
 * rebuild the whole list.
 */
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { single } from '#src/kelto/framework/single';
import { duiwuzonglanUI } from '#views';
import { TipsBase } from '../tips/TipsBase';
import type { CardFormatManager } from './CardFormatManager';
import { CardFormatType } from './CardFormatType';
import { HiddenTeams } from './HiddenTeams';

const TEAM = 62518001; // 第&0&队
/** Of more teams the last one that shows is cut: there is more below. */
const MOST_TEAMS = 4.5;

/** All teams of a group side by side: two may change places. */
export class MultiFmtSumPanel extends TipsBase<duiwuzonglanUI, CardFormatManager> {
  constructor() {
    super(duiwuzonglanUI);
  }

  protected override renderInfo(): void {
    this.refreshTeams();
    this.fit(this._ui.listTeam, MOST_TEAMS);
  }

  refreshTeams(): void {
    const { _info } = this;
    const teams = _info.getRenderMulti();
    const types = _info._isMulti(_info.type_);
    // Heroes and types are matched by index, so both must keep the same team order. With three
    // teams, rows 0 and 1 can exchange downwards and row 2 gets null.
    this._ui.listTeam.array = teams.map((heroes, i) => ({
      name: StrTools.getLocalText(TEAM, [i + 1]),
      heroes,
      power: Math.round(_info.powerOf(types[i])),
      aids: _info.aidsOf(types[i]),
      exchange: i + 1 < teams.length ? () => this._exchange(i) : null,
      isHidden: single(HiddenTeams).edited[types[i]] ?? false,
      hide: CardFormatType.mostHidden(types[i]) ? () => this._switchHide(i) : null,
    }));
  }

  private _switchHide(index: number): void {
    this._info.switchHide(index);
    this.refreshTeams();
  }

  private _exchange(index: number): void {
    this._info.exchangeTeam(index, index + 1);
    this.refreshTeams();
  }
}
