/*
 * Opens each panel of the nests with made-up data, so none of them needs a beast to be found
 * first. The casts to never let the data hold only a part of what the types ask for.
 */
import { SysRef, standBattle } from '#game';
import { BossCaveAssist } from './BossCaveAssist';
import { BossCaveLevelTpl } from './BossCaveLevelTpl';
import { BossCaveShare } from './BossCaveShare';
import { nestKey } from './nestRules';

const FIRST = 65262001;
const nests = () => SysRef.bossCaveManager;
const info = { szName: '韩堰', onlyId: 7, bodyId: 1, lev: 60, headId: 1, headFrameId: 0, titleId: 0 };
const damage = { playerid: 7, damage: 90_000, fighttype: 0, lastfighttime: 0 };
/**
 * The key fits bossid 2 and realm 1: (9 * 8192 + 2) * 256 + 1 = 18874881.
 */
const boss = { onlyid: nestKey(9, 2, 1), bossid: 2, realm: 1, hardlv: 2, endtime: 4e9, finder: 7, nowhp: 90_000 };

export default {
  BossCaveAssist: () => BossCaveAssist.getMe().showPanel([{ boss, info: null } as never]),
  BossCaveField: () => standBattle(FIRST, SysRef.bossCaveField),
  BossCaveRank: () => SysRef.bossCaveRank.open({ boss, info: [{ damage, info }] } as never),
  BossCaveShare: () => BossCaveShare.getMe().showPanel(BossCaveLevelTpl.queryByID(1, 1, 1)!, nests().selectBossOnlyId),
};
