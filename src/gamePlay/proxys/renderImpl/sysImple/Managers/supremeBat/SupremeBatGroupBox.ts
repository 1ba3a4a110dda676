/*
 * Draws one pairing of a bracket as two faces and names with the winner marked. The setter takes
 * either a battle or a `noMan` placeholder and tells them apart by the field `stage`, which the
 * placeholder lacks. It works out the winner through `winsideOf`, hands names and icons to
 * `render`, and at last fills the winner's portrait if the box has one. A tap leads to the
 * line-ups through `look`.
 */
import { FeatureTool, SendMsgTools, StrTools, Texts, UITools, VersusBox } from '#game';
import type { stCampSupremeBattleInfo } from '#netData';
import { SBRaceInfoPanel } from './SBRaceInfoPanel';
import { FightStatus } from './supremeRules';

/** Two of a bracket; nobody stands there yet with `noMan`. */
export type GroupBattle = stCampSupremeBattleInfo | { readonly noMan: true };

/**
 * Neither side: 0 is the left and 1 the right. As an index into the two players it finds nobody,
 * so an open pairing crowns no one.
 */
const OPEN = 2;

export class SupremeBatGroupBox extends VersusBox<GroupBattle> {
  protected override readonly player = 'imgPlayer';

  override set dataSource(battle: GroupBattle | null) {
    super.dataSource = battle;
    // A placeholder and null are treated alike from here on: no players, no winner.
    const known = battle && 'stage' in battle ? battle : null;
    const { leftPlayer = null, rightPlayer = null } = known?.briefing ?? {};
    const players = [leftPlayer, rightPlayer] as const;
    const winside = known ? this.winsideOf(known) : OPEN;
    const nobody = StrTools.getLocalText(Texts.NOBODY_YET);
    const faceOf = (player: typeof leftPlayer): string => (player ? FeatureTool.getIcon(player.headid) : '');
    this.render([leftPlayer?.name ?? nobody, rightPlayer?.name ?? nobody], winside, [
      faceOf(leftPlayer),
      faceOf(rightPlayer),
    ]);
    // A real pairing whose two places are both empty switches both faces to view '0'; a
    // placeholder is left out of this.
    if (known && !leftPlayer && !rightPlayer)
      for (const node of [this.nodes.imgPlayer0, this.nodes.imgPlayer1]) UITools.showViewSwitcherByName(node, '0');
    this._crown(players[winside] ?? null);
  }

  protected winsideOf(battle: GroupBattle): number {
    const status = 'stage' in battle ? battle.fightstatus : FightStatus.OPEN;
    // A left win, status 1, becomes 0 and a right win, status 2, becomes 1. All other statuses
    // count as undecided.
    return status === FightStatus.LEFT || status === FightStatus.RIGHT ? status - 1 : OPEN;
  }

  protected look(battle: GroupBattle): void {
    // A placeholder has no line-ups, so a tap on it does nothing.
    if (!('stage' in battle)) return;
    const { leftplayer, rightplayer } = battle;
    if (Number(leftplayer?.onlyid ?? 0) && Number(rightplayer?.onlyid ?? 0)) SBRaceInfoPanel.getMe().showInfo(battle);
    else SendMsgTools.messageLocalText(Texts.NO_PAIR_YET);
  }

  /** The last pairing shows who has won it all. */
  private _crown(winner: { readonly headid: number; readonly headframeid: number } | null): void {
    // Both nodes are optional, as not all boxes have them. Without a winner they are hidden, so no
    // earlier portrait remains when the box is filled again.
    const head = this.nodes.imgAttackHead;
    const border = this.nodes.border;
    if (head) {
      head.visible = !!winner;
      head.skin = winner ? FeatureTool.getIcon(winner.headid) : '';
    }
    if (border) {
      border.visible = !!winner;
      if (winner) FeatureTool.setCosPortBorder(border, winner.headframeid);
    }
  }
}
