/*
 * Splits one ranking into three views: the first three entries go to the podium boxes, the rest to
 * the list, and the player's own row to boxMy. The order of `infos` is taken as the ranking;
 * nothing here sorts.
 */
import { MyLogicData, SexType, StrTools, TipsBase } from '#game';
import type { pbCrossBossRankPlayer } from '#netData';
import { kuafuboss1UI } from '#views';

/** They stand above the list. */
const PODIUM = 3;

/** Who has hurt a boss across servers, and how much. */
export class CSBossRankTip extends TipsBase<kuafuboss1UI, { readonly infos: readonly pbCrossBossRankPlayer[] }> {
  constructor() {
    super(kuafuboss1UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '28.29': this.closeMe });
  }

  protected override renderInfo(): void {
    const { infos } = this._info;
    const { box0, box1, box2, boxMy, listRank } = this._ui;
    // Runs over the boxes, not the entries: with a single entry, box1 and box2 are still
    // overwritten with blanks and zeros.
    for (const [i, box] of [box0, box1, box2].entries()) {
      const { damage = 0, headId = 0, name = '', onlyid = 0 } = infos[i] ?? {};
      box.dataSource = { name, bodyId: headId, onlyId: onlyid, damage: Number(damage) };
    }
    const rows = infos.map(({ damage, headId, lev, name, onlyid }, i) => ({
      rank: i + 1,
      name,
      dmg: StrTools.getCurrencyStr(Number(damage)),
      headId,
      note: `${lev}级`,
      isOwn: `${onlyid}` === `${MyLogicData.roleOnlyId}`,
    }));
    // Ranks were given before the cut, so the list starts at 4.
    listRank.array = rows.slice(PODIUM);
    const name = StrTools.nameWithZone(MyLogicData.name, MyLogicData.roleOnlyId);
    // Searches the uncut rows, so a player on the podium is found too.
    boxMy.dataSource = rows.find(({ isOwn }) => isOwn) ?? { rank: 0, name, dmg: '--', headId: SexType.myLook };
  }
}
