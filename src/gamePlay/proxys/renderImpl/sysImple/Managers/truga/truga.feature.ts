import { feature } from '#game';
import { TrugaChampionManager } from './TrugaChampionManager';
import { TrugaFmtPanel } from './TrugaFmtPanel';
import { TurgaField } from './TurgaField';

/** Contests: the champion contest, where heroes of the overlord tower meet those of all servers. */
export default feature({
  managers: { trugaChapion: TrugaChampionManager, trugaField: TurgaField, trugaFmtPanel: TrugaFmtPanel },
  pages: { overlordPagodaMan: [{ manager: TrugaChampionManager, tab: 1, label: '冠军赛' }] },
});
