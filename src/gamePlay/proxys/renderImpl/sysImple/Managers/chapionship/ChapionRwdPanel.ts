/*
 * Shows the ranking and the rewards for its places on two tabs, with the player's own standing
 * beside them. Choosing the ranking tab asks for 16.50, and its answer fills both lists, because
 * the reward tiers depend on the player's place as well.
 */
import type { ChapionRank } from '#game';
import {
  CardTool,
  FeatureTool,
  ManagerBase,
  MyLogicData,
  rewardTiers,
  SexType,
  StrTools,
  Texts,
  UIStage,
  UITools,
} from '#game';
import type { pbClQueryChart } from '#netData';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { chapionship5UI } from '#views';
import { ChapionShipTpl } from './ChapionShipTpl';
import { TEAM } from './championshipRules';
import { rewardAt, rewardOf } from './rankReward';

/**
 * Entries after this one are cut off, here and in ChapionRankPanel.
 */
export const MOST = 128;
const RANKS = 0;
const REWARDS = 1;
/** The line-ups that count where the championship has none: that of the arena, then the main one. */
const OTHER_TEAMS = [1, 0];

/** The championship's ranking, and what its places get. */
export class ChapionRwdPanel extends ManagerBase<chapionship5UI> {
  /** By their places. */
  private _rows: readonly ChapionShipTpl[] = [];

  constructor() {
    super(chapionship5UI);
  }

  protected override initManager(): void {
    this.followOpen({ '16.49': this._switch, '16.50': this._render, '16.54': this._switch });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    // Sorted into a new array, so the shared templates keep their order. _render relies on the
    // last row being that of the last place.
    this._rows = ChapionShipTpl.all.toSorted((a, b) => a.rank - b.rank);
    UITools.bindListScrollTip(_ui.listRank, _ui.imgRankNext);
    UITools.bindListScrollTip(_ui.listRwd, _ui.imgTipMore);
    _ui.tabType.on('select', this, this._switch);
  }

  protected override afterOpen(): void {
    // Changing the index fires select, which calls _switch. When the tab is already the right one
    // no event comes, so it is called directly.
    if (this._ui.tabType.selectedIndex === RANKS) this._switch();
    else this._ui.tabType.selectedIndex = RANKS;
  }

  /**
   * Also runs when 16.49 or 16.54 arrives, which asks for the ranking anew if its tab is the one
   * shown. The rewards tab asks for nothing.
   */
  private _switch(): void {
    const { _ui } = this;
    const tab = _ui.tabType.selectedIndex;
    _ui.boxRank.visible = tab === RANKS;
    _ui.boxRwd.visible = tab === REWARDS;
    if (tab !== RANKS) return;
    this.keepAsking(this._ask);
    FeatureTool.setCosPortBorder(_ui.imgBorder, 0, true);
    _ui.imgHead.skin = SexType.getMyIcon();
    _ui.labName.text = LoginInfo.loginRole;
  }

  private _ask(): void {
    this.sendRpcNotice('16.50', {});
  }

  private _render({ infos }: pbClQueryChart): void {
    const { _ui } = this;
    const ranks = infos.slice(0, MOST).map((info, i): ChapionRank => ({ ...info, index: i + 1 }));
    // Searched among the entries that are kept: a player in place 129 counts as unranked.
    const own = ranks.find(({ name }) => name === MyLogicData.name);
    const teams = [TEAM, ...OTHER_TEAMS].map((team) => CardTool.getFormatCP(team));
    // A score of 0 counts as none. For an unlisted player whose line-ups in TEAM, 1 and 0 have 0,
    // 5000 and 7000, the first positive one gives 5000; if none is positive, 0 is shown.
    const power = Number(own?.fightscore) || teams.find((each) => each > 0) || 0;
    _ui.labMyRank.text = own ? `${own.index}` : StrTools.getLocalText(Texts.UNRANKED);
    _ui.labScore.text = `${own?.championpoint ?? 0}`;
    _ui.labCP.text = StrTools.getLocalText(Texts.POWER, [StrTools.getCpStr(power)]);
    // Whoever isn't listed sees what the last place gets.
    _ui.labGets.text = own ? '这一名可得' : '上榜可得';
    _ui.listRwdRank.array = own ? [...rewardAt(this._rows, own.index)] : [...(this._rows.at(-1)?.showRwd ?? [])];
    _ui.listRank.visible = ranks.length > 0;
    _ui.imgNull.visible = !ranks.length;
    _ui.listRank.array = ranks;
    _ui.listRwd.array = rewardTiers(this._rows.map(rewardOf), own?.index);
  }
}
