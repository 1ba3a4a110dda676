import { TipsBase, TplTable } from '#game';
import { xianmengliansai2UI } from '#views';
import { ThreeRealmsOtherData } from '../races/ThreeRealmsOtherData';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';
import type { RewardOfRank } from './ThreeRealmsAwardCell';
import { ThreeRealmsRwdGHTpl } from './ThreeRealmsRwdGHTpl';
import { ThreeRealmsRwdGRTpl } from './ThreeRealmsRwdGRTpl';

const Award = { GUILDS: 0, MASTERS: 1 } as const;

/** What each race gives to guilds, their masters and players, by rank. */
export class ThreeRealmsAwardTip extends TipsBase<xianmengliansai2UI, null> {
  constructor() {
    super(xianmengliansai2UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    for (const tab of [this._ui.tabRace, this._ui.tabType]) tab.on('select', this, this.renderInfo);
  }

  protected override afterOpen(): void {
    const races = ThreeRealmsOtherData.tpls;
    const { tabRace } = this._ui;
    for (const [i, item] of tabRace.items.entries()) item.visible = i < races.length;
    tabRace.visible = races.length > 1;
    tabRace.selectedIndex = Math.max(
      0,
      races.findIndex(({ id }) => id === ThreeRealmsInfo.raceID),
    );
    this.renderInfo();
  }

  protected override renderInfo(): void {
    const { list, tabRace, tabType } = this._ui;
    const race = ThreeRealmsOtherData.tpls[tabRace.selectedIndex]?.id;
    if (race) list.array = rewardsOf(race, tabType.selectedIndex);
  }
}

function rewardsOf(race: number, kind: number): RewardOfRank[] {
  if (kind === Award.GUILDS || kind === Award.MASTERS) {
    const rows = TplTable.getTbl(ThreeRealmsRwdGHTpl).getFlattenList();
    return rows
      .filter(({ id }) => id === race)
      .map((row) => ({ rank: `${row.rank}`, items: kind === Award.MASTERS ? row.mengZhuRwdArr : row.rwdArr }));
  }
  const rows = TplTable.getTbl(ThreeRealmsRwdGRTpl).getFlattenList();
  const own = rows.filter(({ id }) => id === race);
  // A row holds for all places since the one before it.
  return own.map(({ rank, rwd }, i) => {
    const first = (own[i - 1]?.rank ?? 0) + 1;
    return { rank: first === rank ? `${rank}` : `${first}-${rank}`, items: rwd };
  });
}
