/*
 * Registers the six managers of the main character under the names by which SysRef finds them, and
 * hangs two of them as tabs into the page zhujue. Function 141 on the techniques tab is the one
 * that the sample server opens them with.
 */
import type { PageHost } from '#game';
import { feature } from '#game';
import { ZhuJueBuZhen } from './ZhuJueBuZhen';
import { ZhuJueDaofaDetails } from './ZhuJueDaofaDetails';
import { ZhuJueDaofaSkillDetails } from './ZhuJueDaofaSkillDetails';
import { ZhuJueGongFa } from './ZhuJueGongFa';
import { ZhuJueMainPage } from './ZhuJueMainPage';
import { ZhuJueSkin } from './ZhuJueSkin';

/**
 * Adds the key zhujue to the known page hosts by merging interfaces. It exists for the type
 * checker alone and leaves nothing at run time.
 */
declare module '#game' {
  interface PageHosts {
    zhujue: PageHost;
  }
}

/** Character: the main character, its looks, arts (道法) and techniques (功法). */
export default feature({
  managers: {
    zhujue: ZhuJueMainPage,
    zhujueSkin: ZhuJueSkin,
    zhujueBuzhen: ZhuJueBuZhen,
    zhuJueGongFa: ZhuJueGongFa,
    zhujueDaofaDetail: ZhuJueDaofaDetails,
    zhujueDaofaSkillDetail: ZhuJueDaofaSkillDetails,
  },
  redDots: ['RELICS'],
  pages: {
    zhujue: [
      { manager: ZhuJueSkin, tab: 2, label: '装扮', dot: 700004 },
      { manager: ZhuJueGongFa, tab: 3, label: '功法', funId: 141, dot: 700006 },
    ],
  },
});
