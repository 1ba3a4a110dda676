import { feature } from '#game';
import { CardAniPanel } from './CardAniPanel';
import { FreeSummonManager } from './FreeSummonManager';
import { HeroShowPanel } from './HeroShowPanel';
import { HundredDraws } from './HundredDraws';
import { HundredRetPanel } from './HundredRetPanel';
import { ResultsOfLastPage } from './ResultsOfLastPage';
import { SummonManager } from './SummonManager';

/** Heroes: ringing the bell (鸣钟) for new heroes, and how they step out of the mist. */
export default feature({
  managers: {
    cardAniPanel: CardAniPanel,
    resultsOfLastPage: ResultsOfLastPage,
    freeSummonManager: FreeSummonManager,
    heroShowPanel: HeroShowPanel,
    hundredcigarettes: HundredDraws,
    hundredRetPanel: HundredRetPanel,
    summonManager: SummonManager,
  },
  redDots: [
    'SUMMON',
    'SUMMON_ADV',
    'SUMMON_BASE',
    'SUMMON_FRIEND',
    'SUMMON_INTER',
    'SUMMON_RARE',
    'SUMMON_WISH',
    'FREE_SUMMON',
    'FREE_SUMMON_FIRE',
    'FREE_SUMMON_WATER',
    'FREE_SUMMON_WIND',
    'FREE_SUMMON_THUNDER',
  ],
});
