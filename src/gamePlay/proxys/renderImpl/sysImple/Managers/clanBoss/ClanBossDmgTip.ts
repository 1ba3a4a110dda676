/*
 * Shows a boss's whole damage ranking: the first three in boxes, the others in a list, and the
 * player's own row below. The ranking is handed over on opening, and a newer one for the same boss
 * replaces it while the tip is open. Places come from the order of the entries, which therefore
 * have to arrive sorted.
 */
import { MyLogicData, SexType, StrTools, SysRef, TipsBase } from '#game';
import type { stClanBossDamageDB_rank, stReturnClanBossDamageRank } from '#netData';
import { guildboss1UI } from '#views';

/** Whoever has another name since is still the same. */
const isOwn = ({ ownerId }: stClanBossDamageDB_rank): boolean => `${ownerId}` === `${MyLogicData.roleOnlyId}`;
/** They stand above the list. */
const PODIUM = 3;

type Ranking = Pick<stReturnClanBossDamageRank, 'bossId' | 'infos'>;

/** Who of the guild has hurt a boss, and how much. */
export class ClanBossDmgTip extends TipsBase<guildboss1UI, Ranking> {
  constructor() {
    super(guildboss1UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '6.1': this.closeMe, '6.84': this._fought });
  }

  /** Somebody has hurt a boss meanwhile: maybe the next one. */
  private _fought(ranking: Ranking): void {
    if (ranking.bossId === this._info.bossId) this.renew(ranking);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { listRank } = this._ui;
    listRank.on('select', this, (index: number) => {
      // The list starts at the fourth place, so its index 0 is infos[3].
      const row = this._info.infos[index + PODIUM];
      listRank.selectedIndex = -1;
      if (row && !isOwn(row)) SysRef.othersManager.reqTargetInfo(row.ownerId);
    });
  }

  protected override renderInfo(): void {
    const { infos } = this._info;
    const { box0, box1, box2, boxMy, listRank } = this._ui;
    for (const [i, box] of [box0, box1, box2].entries()) {
      const { bodyId = 0, damage = 0, ownerId = 0, szname = '', titleId = 0 } = infos[i] ?? {};
      box.dataSource = { name: szname, bodyId, onlyId: ownerId, titleId, damage: Number(damage) };
    }
    // Ranks are given before the list is cut: infos[3] keeps rank 4.
    const rows = infos.map(({ damage, headId, highestVal, szname }, i) => ({
      rank: i + 1,
      name: szname,
      dmg: StrTools.getCurrencyStr(Number(damage)),
      headId,
      note: `最高一战 ${StrTools.getCurrencyStr(Number(highestVal))}`,
    }));
    listRank.array = rows.slice(PODIUM);
    // Without an entry the index is -1, which finds no row, and the player stands there with rank
    // 0.
    boxMy.dataSource = rows[infos.findIndex(isOwn)] ?? {
      rank: 0,
      name: MyLogicData.name,
      dmg: '--',
      headId: SexType.myLook,
    };
  }
}
