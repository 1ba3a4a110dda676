import { MonsterTpl } from '#src/game/resource/pattern/resource/templates/MonsterTpl';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import type { CretSkill } from '../materias/CretSkill';
import type { Behave, Cell } from '../types/BehaveType';
import { BehaveType } from '../types/BehaveType';
import { NpcGenTpl } from '../types/tpl/NpcGenTpl';
import { BehaveDestIdType } from './BehaveDestIdType';
import { BehaveDistance } from './BehaveDistance';

/** One thing that a role on the map is to do. */
export interface BehaveCmd {
  readonly type: Behave['dwType'];
  readonly destMap: number;
  /** Its cell, unless it happens where the goal is. */
  readonly dest: Cell | null;
  /** The unit or the kind that it is about; 0 is none. */
  readonly destId: number;
  readonly destIdType: 0 | 1;
  /** From how many cells away hunting begins. */
  readonly startBehaveDis: number;
  /** The way that the role was last sent: from which map, and where to. */
  moveReqed: string;
  readonly skill: CretSkill | null;
  spotArriven: boolean;
}

/** Null when it is about something that doesn't exist. */
export function createBehave(
  request: Behave,
  here: { readonly mapId: number; readonly cell: Cell | null },
): BehaveCmd | null {
  const { dwType: type, dwBaseId, dwTargetTmpId = 0, dwDestIdType: destIdType = BehaveDestIdType.TEMP } = request;
  const isKind = destIdType === BehaveDestIdType.TEMPLATE;
  const behave: BehaveCmd = {
    type,
    destIdType,
    destMap: Number(request.dwMapId) || here.mapId,
    dest: request.targetPos ?? cellOf(request),
    destId: (isKind ? dwBaseId : dwTargetTmpId) || dwTargetTmpId,
    moveReqed: '',
    skill: request.skill ?? null,
    startBehaveDis: request.atkAlongPath ? BehaveDistance.AUTO_HUNT_A : BehaveDistance.AUTO_HUNT,
    spotArriven: !!request.spotArriven,
  };
  if (type === BehaveType.VISIT_NPC && isKind) {
    const npc = NpcGenTpl.queryByID(behave.destId);
    return npc && { ...behave, destMap: npc.mapId, dest: { x: npc.gridX, y: npc.gridY } };
  }
  if (type !== BehaveType.AUTO_HUNT) return behave;
  if (!dwBaseId) return { ...behave, destId: 0, dest: behave.dest ?? here.cell };
  return TplTable.getTbl(MonsterTpl).getTplInfo(dwBaseId) && behave;
}

function cellOf({ dwGridX = -1, dwGridY = -1 }: Behave): Cell | null {
  const x = Number(dwGridX);
  const y = Number(dwGridY);
  return x < 0 || y < 0 ? null : { x, y };
}
