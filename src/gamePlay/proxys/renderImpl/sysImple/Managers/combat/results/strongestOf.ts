import { CretType } from '#src/gamePlay/proxys/logicImpl/types/CretType';
import type { Fighter, FightRecord } from '../FightRecord';

/** The heroes of one side, those with most health first. */
export const strongestOf = (record: Pick<FightRecord, 'carobjs'> | null, own: boolean): Fighter[] =>
  (record?.carobjs ?? [])
    .filter(({ cardpos, isplayerteam }) => !CretType.isDaofa(cardpos) && !!isplayerteam === own)
    .sort((a, b) => Number(b.maxhp) - Number(a.maxhp));
