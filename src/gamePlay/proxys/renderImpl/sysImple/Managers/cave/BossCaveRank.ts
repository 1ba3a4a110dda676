import { StrTools, Texts, TipsBase } from '#game';
import { yaoshou4UI } from '#views';
import type { SeenBoss } from './nestRules';

/** They stand above the list. */
const PODIUM = 3;

/** Who has hurt a beast, and how much. */
export class BossCaveRank extends TipsBase<yaoshou4UI, SeenBoss> {
  constructor() {
    super(yaoshou4UI);
  }

  protected override renderInfo(): void {
    const { box0, box1, box2, listRank } = this._ui;
    const fighters = this._info.info.map(({ damage, info }, i) => ({
      rank: i + 1,
      name: info?.szName ?? '',
      headId: info?.headId ?? 0,
      bodyId: info?.bodyId ?? 0,
      onlyId: info?.onlyId ?? 0,
      titleId: info?.titleId ?? 0,
      level: info?.lev ?? 0,
      dmg: Number(damage?.damage ?? 0),
    }));
    for (const [i, box] of [box0, box1, box2].entries())
      box.dataSource = fighters[i] ?? {
        name: StrTools.getLocalText(Texts.NOBODY_YET),
        bodyId: 0,
        onlyId: 0,
        titleId: 0,
      };
    listRank.array = fighters.slice(PODIUM);
  }
}
