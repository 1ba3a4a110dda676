import { host } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { Framework } from '#src/kelto/framework/Framework';
import { PetAttrTpl } from '../tpl/PetAttrTpl';
import { BASE_ATTRS, toOrigType } from './attrOrder';
import { isPrecent, percent2Base } from './percentages';

const POWER = 999;

/** `layout` gives the name spaced to the width of its neighbours; `showBaseName` that of what a percentage is a part of. */
export function toName(type: number, layout = true, showBaseName = false): string {
  const id = toOrigType(type);
  const row = PetAttrTpl.queryByID(showBaseName ? percent2Base(id) : id);
  const name = layout ? row?.layoutName : row?.showName;
  if (name) return name;
  if (Framework.getMe().isDebug) host.alert(`AttrType.toName提示\n属性类型 [${type}] 为 无属性（前端未标明属性名称）`);
  return StrTools.getLocalText(894 /* 未知属性 */);
}

export const toStr = (type: number, value: number): string =>
  isPrecent(toOrigType(type)) ? `${Math.round(value / 10) / 10}%` : `${Math.round(value)}`;

/** The picture of a base attribute; others have none. */
export function getSimbolRes(type: number): string {
  const id = percent2Base(toOrigType(type));
  return BASE_ATTRS.includes(id) ? (ResUrls.getMe().getFullResUrl('uiOvCode', `attr_${id}.png`) ?? '') : '';
}

/** What a list with names shows: power has a place of its own. */
export const filterAttrName = <T extends AttrPair>(list: readonly T[]): T[] =>
  list.filter(({ type }) => toOrigType(type) !== POWER && !PetAttrTpl.queryByID(toOrigType(type))?.isVis);

export const getRoundAttrs = <T extends AttrPair>(list: readonly T[]): T[] =>
  list.map((attr) => ({ ...attr, value: Math.round(attr.value) }));
