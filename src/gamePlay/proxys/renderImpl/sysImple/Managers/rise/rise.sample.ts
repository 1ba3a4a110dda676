import type { stSingleCardInfo } from '#netData';
import type { Answers } from '#sample';
import { ascensionGifts, isDeputy, sample, stepsOf } from '#sample';

const TEAM = 12;
const MOST = 2;
/** The level from which on players have a hero on the mountain. */
const OPENS = 200;
/** The hero, and enough for its first steps. */
const FIRST = '101113_1|206072_5|206071_300|206058_200|206059_200';
const Refusal = { NO_HERO: 1, NOT_YET: 2, NO_TEAM: 5, IS_DEPUTY: 7 } as const;

/** Ascended heroes climb realm after realm, and fight their tribulation at the top of each. Their steps are star tasks. */
export default sample((player): Answers => {
  const formOf = ({ cardid }: Pick<stSingleCardInfo, 'cardid'>) => player.row('mydb_cardobj_tbl', cardid);

  const refusalOf = (hero: stSingleCardInfo | undefined): number => {
    const form = hero && formOf(hero);
    if (!hero || !form) return Refusal.NO_HERO;
    if (!form['渡劫关卡|d'] || stepsOf(player, hero.cardid).some((_, i) => !((hero.task >> i) & 1)))
      return Refusal.NOT_YET;
    if (isDeputy(player, hero.cardonlyid)) return Refusal.IS_DEPUTY;
    const { infos } = player.teams[TEAM];
    const isRight = infos.length <= MOST && infos.some(({ cardonlyid }) => cardonlyid === hero.cardonlyid);
    return isRight ? 0 : Refusal.NO_TEAM;
  };

  return {
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    // A star that is lent brings what was won on the way there.
    adds: (own) => ascensionGifts(player, player.lifted(own)),
    '7.22': ({ cardonlyid }) => {
      const hero = player.heroes.get(cardonlyid);
      const thecode = refusalOf(hero);
      player.send('7.23', { thecode });
      if (thecode) return;
      const { '渡劫关卡|d': insid, '渡劫奖励|s': items } = formOf(hero!)!;
      player.play(player.fight(insid, TEAM), (win) => {
        const now = player.heroes.get(cardonlyid);
        const next = now && player.row('mydb_yingxiongshengxing_tbl', now.cardid)?.['升星英雄|d'];
        if (!win || !next || refusalOf(now)) return {};
        player.updateHero({ cardonlyid, cardid: next, task: 0 });
        player.strengthChanged(cardonlyid);
        player.did('heroAscent');
        return { items };
      });
    },
  };
});
