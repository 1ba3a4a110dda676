import type { Int64, stSimpleDisplayInfo } from '#netData';
import { nameWithZone } from '#src/game/orv/render/sysTools/utils/names';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { CardTool } from '../card/cardBase/CardTool';
import { FeatureTpl } from '../role/FeatureTpl';
import { SexType } from '../role/SexType';

/** Somebody in a contest, as its pictures show them. */
export interface Duelist {
  readonly name: string;
  readonly power: number;
  /** Their row of the looks. */
  readonly look: number;
  /** A few words on where they stand: "第128名 · 1862分". */
  readonly note?: string;
}

/** A robot's row, whichever contest it belongs to. */
export interface RobotRow {
  readonly name: string;
  /** "hero_1009", or a number of the looks. */
  readonly head: string | number;
}

/** Somebody's picture from the head to the knees. */
export const cardOf = ({ look }: Pick<Duelist, 'look'>): string => iconUrl(FeatureTpl.queryByID(look)?.bust);
export const faceOf = ({ look }: Pick<Duelist, 'look'>): string => iconUrl(FeatureTpl.queryByID(look)?.head);
/** What stands and moves for them. */
export const modelOf = ({ look }: Pick<Duelist, 'look'>): number => FeatureTpl.queryByID(look)?.uiModel ?? 0;

/** The look that a robot's portrait belongs to. */
export const lookOf = ({ head }: Pick<RobotRow, 'head'>): number =>
  Number(head) || TplTable.getTbl(FeatureTpl).getFirstTplInfo({ head: `${head}`.replace('.png', '') })?.id || 1;

/** The player, with one of their line-ups; marked as others are. */
export const ownDuelist = (team = 0, note = ''): Duelist => ({
  name: MyLogicData.nameWithZoneID,
  power: CardTool.getFormatCP(team) || CardTool.getFormatCP(0),
  look: SexType.myLook,
  note,
});

/** Another player, with the mark of their server; their power is that of a line-up. */
export const playerDuelist = (info: stSimpleDisplayInfo, team = 0, note = ''): Duelist => ({
  name: nameWithZone(info.myname, info.onlyId),
  look: info.bodyId || info.headId,
  note,
  power: Number(info.fightscore[team] || info.fightscore[0] || 0),
});

export const robotDuelist = (row: RobotRow, power: Int64, note = ''): Duelist => ({
  name: row.name,
  power: Number(power),
  look: lookOf(row),
  note,
});

const iconUrl = (name?: string): string => (name && ResLoader.getFullResUrl('icon', `${name}.png`)) || '';
