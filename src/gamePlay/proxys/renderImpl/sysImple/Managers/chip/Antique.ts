import type { AttrPair, Card, GridItem, ResultLine } from '#game';
import { AttrType, CardCamp, CardJob, QueryTools, StrTools } from '#game';
import type { Int64, pbCollectionInfo_WX } from '#netData';
import type { ChipAttrTpl } from './ChipAttrTpl';
import { ChipLevTpl } from './ChipLevTpl';
import { ALL, boundAttrs } from './chipRules';

/** An antique with all that the tables know of it. */
export type Antique = GridItem & {
  readonly chipInfo: pbCollectionInfo_WX;
  readonly chipTpl: ChipAttrTpl;
  readonly chipTpl2: ChipLevTpl;
};

export function readAntique(chipInfo: pbCollectionInfo_WX): Antique {
  const { baseid, onlyid } = chipInfo;
  return Object.assign(QueryTools.readItemTemplate({ dwBaseId: baseid, dwCount: 1, chipInfo }), {
    i64Id: onlyid,
  }) as Antique;
}

/** One that nobody has yet. */
export const plainAntique = (baseid: number, level = 0): Antique =>
  readAntique({ onlyid: 0, baseid, level, cardonlyid: 0, posx: -1, posy: -1, xilianbaseid: 0 });

export const isSame = ({ chipInfo }: Antique, onlyid: Int64): boolean => `${chipInfo.onlyid}` === `${onlyid}`;
/** Stands on a hero's shelf. */
export const isShown = ({ chipInfo: { cardonlyid, posx, posy } }: Antique): boolean =>
  cardonlyid > 0 && posx >= 0 && posy >= 0;
/** Lies in a hero's collection. */
export const isStored = ({ chipInfo: { cardonlyid, posx, posy } }: Antique): boolean =>
  cardonlyid > 0 && posx >= 0 && posy < 0;

/** What it gives a hero. */
export const attrsFor = ({ chipTpl2 }: Pick<Antique, 'chipTpl2'>, hero: { camp: number; job: number }): AttrPair[] =>
  boundAttrs(chipTpl2.attrCamp, chipTpl2.attrJob, hero);
export const kindOf = ({ Camp, job }: Pick<Card, 'Camp' | 'job'>) => ({ camp: Camp, job });

const ANY = 475; // 通用

/** A line for each attribute, with whom it is for; those that do nothing for the hero are pale. */
export function linesFor({ attrCamp, attrJob }: ChipLevTpl, hero?: { camp: number; job: number }): ResultLine[] {
  const lines = (list: ChipLevTpl['attrCamp'], base: number, own: number | undefined, nameOf: (id: number) => string) =>
    list.map(([owner, type, value]) => ({
      key: base + type,
      name: `${owner === ALL ? StrTools.getLocalText(ANY) : nameOf(owner)} ${AttrType.toName(type, false)}`,
      value,
      words: `+${AttrType.toStr(type, value)}`,
      isIdle: own !== undefined && owner !== ALL && owner !== own,
    }));
  return [
    ...lines(attrCamp, 0, hero?.camp, (camp) => CardCamp.getNameTitle(camp, false)),
    ...lines(attrJob, 1000, hero?.job, CardJob.getName),
  ];
}

/** The pictures of those that take more than a bay. */
const large: Readonly<Record<string, string>> = {
  antique_inkstone: 'ui/chip/curioInkstone.webp',
  antique_vase: 'ui/chip/curioVase.webp',
  antique_lamp: 'ui/chip/curioLamp.webp',
  antique_zither: 'ui/chip/curioZither.webp',
  antique_board: 'ui/chip/curioBoard.webp',
  antique_chime: 'ui/chip/curioChime.webp',
};
/** '' when its icon will do. */
export const pictureOf = ({ chipTpl }: Antique): string => large[chipTpl.resID] ?? '';
/** At its next level; null at the top. */
export const nextLevelOf = ({ chipInfo: { baseid, level } }: Antique): ChipLevTpl | null =>
  ChipLevTpl.of(baseid, level + 1);
