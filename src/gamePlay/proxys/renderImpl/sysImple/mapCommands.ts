import { OrvRender } from '#src/game/orv/render/OrvRender';
import { ExpTpl } from '#src/game/resource/pattern/resource/templates/ExpTpl';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { MyLogicData } from '../../logicImpl/MyLogicData';
import type { Behave } from '../../logicImpl/types/BehaveType';
import { BehaveType } from '../../logicImpl/types/BehaveType';
import { NpcGenTpl } from '../../logicImpl/types/tpl/NpcGenTpl';

function change(behave: Behave | null): void {
  OrvRender.logicLeader.handleMapCommand('changeBehave', behave);
}

function hunt(flag: boolean): void {
  OrvRender.logicLeader.handleUICommand('logicStartAutoHunting', { flag });
}

/** A cell of -1 is any. */
export function findRoad(dwMapId: number | string, dwGridX: number | string = -1, dwGridY: number | string = -1): void {
  change({ dwType: BehaveType.MOVE, dwMapId, dwGridX, dwGridY, dwBaseId: null, dwDestIdType: 1 });
}

export function findRoadAutoHunt(
  dwMapId: number,
  dwGridX = -1,
  dwGridY = -1,
  dwBaseId = 0,
  atkAlonePath = false,
): void {
  change({
    dwType: BehaveType.AUTO_HUNT,
    dwMapId,
    dwGridX,
    dwGridY,
    dwBaseId,
    dwDestIdType: 1,
    atkAlongPath: atkAlonePath,
  });
}

export function huntMonByTplID(dwMapId: number, dwBaseId: number): void {
  change({ dwType: BehaveType.AUTO_HUNT, dwMapId, dwBaseId, dwDestIdType: 1 });
}

export function findByNpc(dwBaseId: number): void {
  change({ dwType: BehaveType.VISIT_NPC, dwBaseId, dwDestIdType: 1 });
}

/** To one of the two places where the player's level hunts. */
export function findRoadByXY(): void {
  const row = TplTable.getTbl(ExpTpl).getTplInfo(MyLogicData.getLevel());
  if (!row) return;
  const [dwMapId, dwGridX, dwGridY] = (Math.random() < 0.5 ? row.firstPos : row.secendPos).split('|');
  change({ dwType: BehaveType.MOVE, dwMapId, dwGridX, dwGridY });
}

export function attackTarget(dwTargetTmpId: number): void {
  change({ dwType: BehaveType.ATTACK, dwMapId: MyLogicData.getMapId(), dwTargetTmpId, dwDestIdType: 0 });
}

interface Stuff {
  readonly thex: number;
  readonly they: number;
  /** The one lying there, else its kind. */
  readonly id?: number;
  readonly monid?: number;
}

/** Picks something up, unless it does so already. */
export function stuffTarget({ thex, they, id, monid }: Stuff): void {
  if (OrvRender.logicLeader.logic?.StuffPicking) return;
  const goal = id
    ? ({ dwTargetTmpId: id, dwDestIdType: 0 } as const)
    : ({ dwTargetTmpId: monid, dwDestIdType: 1 } as const);
  MyLogicData.data.operRole?.ai.changeBehave({ dwType: BehaveType.PICK_STUFF, dwGridX: thex, dwGridY: they, ...goal });
}

export function playerStopKill(): void {
  change(null);
}

export function stopAttack(): void {
  change(null);
  OrvRender.logicLeader.handleMapCommand('lockTarget', { targetTmpId: 0 });
}

export function playerStopMove(): void {
  const id = MyLogicData.data.operRole?.tmpID;
  OrvRender.orvAvatar.handleLogicCommand('moveMudule', { id, dir: -1, point: [], moveType: 'run' });
}

export function autoHunting(): void {
  if (!MyLogicData.role.ai?.autoHunting) hunt(true);
}

export function toggleAutoHunting(): void {
  hunt(!MyLogicData.data.operRole?.ai.autoHunting);
}

/** No server takes this command as yet: the registry says so in the log. */
export function transmitToNpc(dwNpcId: number): void {
  const npc = NpcGenTpl.queryByID(dwNpcId);
  if (!npc) return;
  const where = { dwMapId: npc.mapId, dwNpcId, wCurX: npc.gridX, wCurY: npc.gridY, dwTargetType: 1 };
  const how = { bFly: false, bCancel: false, bElite: false, bDestIsSafe: false };
  OrvRender._this?.send('sendSessionToServer', { ...where, ...how }, '028d');
}
