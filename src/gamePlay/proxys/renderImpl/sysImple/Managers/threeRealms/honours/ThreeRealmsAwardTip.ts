/*
 * Fills a pop-up with the rewards of one race, picked by two tabs: one for the race, one for who
 * is rewarded. Opening selects the race in `ThreeRealmsInfo.raceID` and draws once; after that
 * every tab selection draws again. Both ways end in `rewardsOf`, which filters one of two reward
 * tables by race id and lets `itemTiers` shape the rows for the list.
 */
import type { RankReward } from '#game';
import { itemTiers, TipsBase, TplTable } from '#game';
import { xianmengliansai2UI } from '#views';
import { ThreeRealmsOtherData } from '../races/ThreeRealmsOtherData';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';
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
    // `findIndex` gives -1 when the current race has no row, and `Math.max` turns that into the
    // first tab.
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

/**
 * Only kinds 0 and 1 share the guild table, differing in the column they read; any other tab index
 * falls through to the players' table.
 */
function rewardsOf(race: number, kind: number): RankReward[] {
  if (kind === Award.GUILDS || kind === Award.MASTERS) {
    const rows = TplTable.getTbl(ThreeRealmsRwdGHTpl).getFlattenList();
    const own = rows.filter(({ id }) => id === race);
    return itemTiers(
      own.map(({ mengZhuRwdArr, rank, rwdArr }) => ({ rank, rwds: kind === Award.MASTERS ? mengZhuRwdArr : rwdArr })),
    );
  }
  const rows = TplTable.getTbl(ThreeRealmsRwdGRTpl).getFlattenList();
  return itemTiers(rows.filter(({ id }) => id === race).map(({ rank, rwd }) => ({ rank, rwds: rwd })));
}
