import { MyLogicData } from '#game';
import type { EscortInfo } from './RET_ESCORTSIMPLEINFO_CUS';

/** Why a convoy can't be robbed: it is the player's own. */
const OWN = 1873;
/** It is one of the own guild. */
const GUILD = 1874;
/** It was robbed too often. */
const ROBBED = 1875;
/** The player has no tries left. */
const TIRED = 1876;
/** They have met once before. */
const MET = 68502005;

/** How often a convoy can still be robbed, and the player can rob today. */
interface LootLimits {
  readonly QjTaskRobCount: number;
  readonly robberiesLeft: number;
}

export const secondsLeft = ({ escortendtick }: Pick<EscortInfo, 'escortendtick'>): number =>
  escortendtick - MyLogicData.data.srvSysSec;

export const isOwn = ({ playeronlyid }: Pick<EscortInfo, 'playeronlyid'>): boolean =>
  `${playeronlyid}` === `${MyLogicData.roleOnlyId}`;

/** The text that says why the player can't rob it: 0 for one that has arrived, null when they can. */
export function refusalOf(convoy: EscortInfo, limits: LootLimits): number | null {
  const { guildID } = MyLogicData;
  if (isOwn(convoy)) return OWN;
  if (Number(guildID) && `${convoy.clanid}` === `${guildID}`) return GUILD;
  if (convoy.tried) return MET;
  if (convoy.robbedcount >= limits.QjTaskRobCount) return ROBBED;
  if (limits.robberiesLeft <= 0) return TIRED;
  return secondsLeft(convoy) < 0 ? 0 : null;
}
