/*
 * Draws one of the player's own fights as a row: both sides with name, level and portrait, a win
 * or loss picture for each, and the stage and round. The dataSource setter fills the nodes; a
 * click on detail reads the same fight back through the getter. It then opens the recorded games,
 * or a plain comparison of both sides when no game has a record.
 */
import { Box } from '#engine';
import type { WGFFight } from '#game';
import { codeSkin, FeatureTool, StrTools, SysRef } from '#game';
import type { stDwrBattleFormationDetail } from '#netData';
import { recordsOf, resultOf } from './pairing';
import { Stage } from './tournamentRules';
import { WgBattleRecTip } from './WgBattleRecTip';
import { WgBattleVsTip } from './WgBattleVsTip';

/** A fight of the player's, with all line-ups that are known. */
type OwnFight = WGFFight & { readonly formation: readonly stDwrBattleFormationDetail[] };

const BYE = 1457; // 轮空

export class WgRecsBox extends Box<OwnFight> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.detail.on('click', this, this._open);
  }

  override get dataSource(): OwnFight {
    return super.dataSource!;
  }
  override set dataSource(fight: OwnFight) {
    super.dataSource = fight;
    // The base setter has to see an empty value too; the nodes then keep what they last showed.
    if (!fight) return;
    const winner = resultOf(fight) === 0 ? 0 : 1;
    for (const side of [0, 1] as const) {
      const player = fight.playerinfos[side];
      // Sides count from 0 but nodes from 1, so side 1 fills name2, lev2 and head2.
      const n = side ? 2 : 1;
      this.nodes[`name${n}`].text = player?.playername ?? StrTools.getLocalText(BYE);
      this.nodes[`lev${n}`].text = player ? `${player.level}级` : '';
      this.nodes[`pt${n}`].text = '';
      this.nodes[`head${n}`].skin = player ? FeatureTool.getIcon(player.headid) : '';
      FeatureTool.setCosPortBorder(this.nodes[`border${n}`], player?.headframeid ?? 0);
      this.nodes[`res${n}`].skin = codeSkin(winner === side ? 'img_sheng.png' : 'img_bai.png');
    }
    const { wbInfoManager: cup } = SysRef;
    this.nodes.imgGrade.text = `${cup.getPeriodText(fight.period)} ${cup.getRound2(fight.roundindex)}`;
    this.nodes.detail.disabled = fight.period < Stage.GROUPS;
  }

  private _open(): void {
    const { dataSource: info } = this;
    const fightids = recordsOf(info);
    const [p1, p2] = info.playerinfos;
    if (!fightids.length) {
      // Nobody has kept it: both sides and who won are all that is known.
      WgBattleVsTip.getMe().open({ p1, p2, info, winside: resultOf(info) });
      return;
    }
    // Ids are compared as text, so a number matches a string of the same digits. The cards follow
    // the order of fightids, game by game.
    const cards = fightids.flatMap((id) => info.formation.filter(({ fightId }) => `${fightId}` === `${id}`));
    WgBattleRecTip.getMe().open({ p1, p2, fightids, info, cards });
  }
}
