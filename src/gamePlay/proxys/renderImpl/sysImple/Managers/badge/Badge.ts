import type { AttrEntry, GridItem } from '#game';
import { AttrType, NetUtils, QueryTools } from '#game';
import type { pbBadgeInfo } from '#netData';
import { BadgeAwkTpl } from './BadgeAwkTpl';
import { BadgeTpl } from './BadgeTpl';

/** A badge with all that the tables know of it. */
export type Badge = GridItem &
  pbBadgeInfo & {
    readonly lev: number;
    readonly starNum: number;
    readonly badgeTpl: BadgeTpl | null;
    readonly starTpl: BadgeAwkTpl | null;
    readonly notInBag: boolean;
  };

/** Null for the record of an empty place, and for what no table knows. */
export function readBadge(record: pbBadgeInfo): Badge | null {
  const { baseId, expVal, onlyId, starVal } = record;
  if (!baseId || !Number(onlyId)) return null;
  const lev = BadgeTpl.levelAt(baseId, expVal);
  const item = QueryTools.readItemTemplate({ ...record, dwBaseId: baseId, dwCount: 1, lev });
  const badgeTpl = BadgeTpl.of(baseId, lev);
  if (!badgeTpl) report(baseId, lev, item.baseInfo);
  if (!item.baseInfo) return null;
  return Object.assign(item, {
    i64Id: onlyId,
    starNum: starVal,
    badgeTpl,
    starTpl: BadgeAwkTpl.of(baseId, starVal),
    notInBag: true,
  });
}

/** Nobody has one with this id. */
const SHOWN = -999999;

/** One that nobody has yet. */
export const plainBadge = (baseId: number, starVal = 0): Badge | null =>
  readBadge({ baseId, starVal, onlyId: SHOWN, expVal: 0, attr: [] });

/** Of its level, its star and what awakening happened to add. */
export const attrsOf = ({ attr, badgeTpl, starTpl }: Badge): AttrEntry[] =>
  AttrType.combineAttrs(
    [],
    [
      ...(badgeTpl?.attr ?? []),
      ...(starTpl?.attr ?? []),
      ...(attr ?? []).map(({ attrtype, attrvalue }) => ({ type: attrtype, value: Number(attrvalue) })),
    ],
  );

export const qualityOf = ({ baseInfo }: Badge): number => baseInfo?.quality ?? 0;

function report(id: number, lev: number, row: GridItem['baseInfo'] | undefined): void {
  const kind = row ? `[type]${row.type}[subType]${row.subType}` : '无baseInfo';
  NetUtils.submitErrorInfo(`BadgeManager initBadgeObj 错误日志:\n[id]${id}\n${kind}\n[lev]${lev}`);
}

/** As it was found. */
export const isPlain = ({ attr, expVal, starVal }: Badge): boolean => !expVal && !starVal && !attr.length;
