/*
 * Shows a guardian to choose from, disabled if it is banned, or marked with the team that holds
 * it.
 */
import { Box } from '#engine';
import type { ShownGuardian } from './SelectGuardianTip';
import { showHead } from './showHead';

/** A guardian for a line-up, with the other team that has it already. */
export class ClanGuardianBossGrid extends Box<ShownGuardian> {
  override set dataSource(guardian: ShownGuardian) {
    super.dataSource = guardian;
    if (!guardian) return;
    const { guardianspiritid: id, guardianspiritlevel, guardianspiritstar, selGuardianArr, tplLv } = guardian;
    showHead(this, tplLv?.headPic ?? '', guardianspiritstar, guardianspiritlevel);
    // A ban by one team in the list is enough.
    const isBanned = selGuardianArr.some(({ getJinGuardianIds }) => getJinGuardianIds.includes(id));
    // Teams of the player's own type don't count; of several others the last is named.
    const owner = selGuardianArr.findLast(({ guardianId, isSelfType }) => guardianId === id && !isSelfType);
    this.disabled = isBanned;
    const mark = this.nodes.imgBgTeamId;
    if (!mark) return;
    mark.visible = !!owner && !isBanned;
    mark.nodes.teamId.text = `${owner?.teamId ?? ''}`;
  }
}
