import { feature } from '#game';
import { Camp_Supreme_Operate } from './Camp_Supreme_Operate';
import { FactionSuremeManager } from './FactionSuremeManager';
import { SupremeBatField } from './SupremeBatField';
import { SupremeBattle } from './SupremeBattle';
import { SupremeEntry } from './SupremeEntry';
import { SupremeTopInfo } from './SupremeTopInfo';

/** Contests: the contest for the supreme of each camp (阵营至尊). */
export default feature({
  managers: {
    factionSuremeManager: FactionSuremeManager,
    supremeEntry: SupremeEntry,
    supremeBattle: SupremeBattle,
    supremeTopInfo: SupremeTopInfo,
    supremeBatField: SupremeBatField,
  },
  decoders: { '32.24': Camp_Supreme_Operate },
  redDots: ['ZHENYING_JINGCAI_LEFT', 'ZHENYING_JINGCAI_RIGHT'],
});
