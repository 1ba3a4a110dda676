import type {
  Int64,
  stCrsChampionBriefing,
  stCrsChampionLog,
  stCrsChampionSideCamp,
  stCrsChampionSideInfo,
} from '#netData';
import { fromBytes } from '#src/game/orv/render/sysTools/utils/bytes';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { CardTool } from '../card/cardBase/CardTool';
import type { RaceSide } from '../chapionship/ChapionRaceBox';
import { heroOf } from '../contest/boutOf';
import type { Duelist } from '../contest/Duelist';
import { faceOf, lookOf } from '../contest/Duelist';
import { placed } from '../contest/placed';
import { FeatureTool } from '../role/FeatureTool';

/** A robot of the tower or of the arena. */
interface RobotInfo {
  readonly name: string;
  readonly head: string | number;
  readonly lev: number;
  readonly cp: number;
}

/** Somebody in lists and brackets. */
interface ShownSide {
  readonly name: string;
  /** The path of their portrait; none when their record is missing. */
  readonly face: string;
  readonly frame: number;
  readonly lev: number;
}

export const robotBy = (id: stCrsChampionSideInfo['ullOnlyId']): RobotInfo | null =>
  CardTool.getRobot(Number(id)) as RobotInfo | null;

/** With the mark of their server, which the id of a player tells: robots have numbers of rows. */
export const markedName = (name: Uint8Array, robot: boolean, id: Int64): string =>
  robot ? fromBytes(name) : StrTools.nameWithZone(fromBytes(name), `${id}`);

/** Robots look as their row says. */
export function shownSide({ headframeid, headId, lev, name, robot, ullOnlyId }: stCrsChampionSideInfo): ShownSide {
  const row = robot ? robotBy(ullOnlyId) : null;
  const shown = markedName(name, robot, ullOnlyId);
  if (row) return { name: shown || row.name, face: faceOf({ look: lookOf(row) }), frame: 0, lev: row.lev };
  return {
    name: shown,
    face: robot ? '' : FeatureTool.getIcon(headId),
    frame: headframeid,
    lev,
  };
}

/** Somebody of a bracket. */
export function duelistOfSide(side: stCrsChampionSideInfo): Duelist {
  const row = side.robot ? robotBy(side.ullOnlyId) : null;
  const { lev, name } = shownSide(side);
  const note = lev ? StrTools.getLocalText(Texts.LEVEL, [lev]) : '';
  return { name, power: 0, look: row ? lookOf(row) : side.headId, note };
}

export const nameOfSide = (side: stCrsChampionLog['leftSide']): string => (side ? shownSide(side).name : '');

/** Both sides of a pairing with their line-ups. */
export const campsOf = (
  { leftPlayer, rightPlayer }: stCrsChampionBriefing,
  winside: number,
): readonly [RaceSide, RaceSide] => [campOf(leftPlayer, 0, winside), campOf(rightPlayer, 1, winside)];

function campOf(camp: stCrsChampionSideCamp | null, side: number, win: number): RaceSide {
  const { fightobjs = [], fightscore = 0, name = '', zhenfatype = 0 } = camp?.playerinfo ?? {};
  const heroes = fightobjs.map(({ cardid, cardlev, fightpos }) => [fightpos, heroOf(cardid, cardlev)] as const);
  return { name, cp: Number(fightscore), zhenfatype, side, win, card: placed(heroes, side === 0) };
}
