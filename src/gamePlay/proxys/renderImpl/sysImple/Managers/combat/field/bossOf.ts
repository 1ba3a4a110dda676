import { CretType } from '#src/gamePlay/proxys/logicImpl/types/CretType';
import type { InsTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/InsTpl';
import type { Fighter, FightRecord } from '../FightRecord';

/** By the music, tables say which battles have one. */
const MUSIC = 'battleBoss';

/** The strongest monster of a battle against a boss; null in others. */
export function bossOf(info: Pick<FightRecord, 'carobjs'> | null, row: InsTpl | null): Fighter | null {
  if (!info || row?.bgm !== MUSIC) return null;
  const monsters = info.carobjs.filter(({ cardid, isplayerteam }) => !isplayerteam && CretType.isMonster(cardid));
  return monsters.reduce<Fighter | null>(
    (best, monster) => (!best || Number(monster.maxhp) > Number(best.maxhp) ? monster : best),
    null,
  );
}

export const hasOneFoe = (info: Pick<FightRecord, 'carobjs'> | null): boolean =>
  info?.carobjs.filter(({ isplayerteam }) => !isplayerteam).length === 1;
