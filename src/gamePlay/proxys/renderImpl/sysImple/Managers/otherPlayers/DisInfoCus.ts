import type { ICmdCustomizer } from '#game';
import { CardTool, StrTools } from '#game';
import type { pbDisPlayFormationSingle, pbSaintMonsterCellInfo, stDisplayInfo, stItemInfo } from '#netData';
import { neighbours } from './neighbours';

/** What a gear without a mark carries. */
const NO_MARK = 100;

/** What the whole account adds to each of its heroes. */
interface Shared {
  /** Level and share of the crystal. */
  readonly cryslev: number;
  readonly crysPer: number;
  /** Sacred beasts by camp. */
  readonly saDic: Readonly<Record<number, pbSaintMonsterCellInfo>>;
  readonly titles: readonly number[];
  readonly fashions: stDisplayInfo['fashions'];
  /** Levels by fashion. */
  readonly fashionlev: Readonly<Record<number, number>>;
  readonly confer: readonly number[];
  /** Only members of a guild have these two. */
  readonly clanskill?: readonly number[];
  readonly clanTaskLev?: number;
}

interface DisHero extends pbDisPlayFormationSingle, Shared {
  /** The inscriptions that it wears. */
  readonly mingwen?: ReturnType<typeof CardTool.wornPage>;
  readonly equips: (stItemInfo & { readonly mark: number })[];
}

export interface DisInfo extends stDisplayInfo {
  readonly formations: DisHero[];
}

/** Gives the heroes of another player all that their attributes are computed from, as the player's own have it. */
export class DisInfoCus implements ICmdCustomizer {
  customizeBody(old: stDisplayInfo): DisInfo {
    const { equipmarks, mingwenPages, simpleinfo } = old;
    const shared = sharedOf(old);
    const formations = old.formations.map((hero) => {
      const equips = hero.equips.map((gear) => Object.assign(gear, { mark: gear.nparm - NO_MARK }));
      const echo = {};
      for (const gear of equips) {
        const known = equipmarks.find(({ i64ItemID }) => `${i64ItemID}` === `${gear.i64ItemID}`);
        neighbours.equipMarkManager.setEntryAndMark(gear, known, echo);
      }
      const page = mingwenPages[hero.mingwenindex];
      return Object.assign(hero, shared, { equips, mingwen: page && CardTool.wornPage(page) });
    });
    const myname = simpleinfo && StrTools.nameWithZone(simpleinfo.myname, simpleinfo.onlyId);
    return { ...old, formations, simpleinfo: simpleinfo && { ...simpleinfo, myname: myname ?? '' } };
  }
}

function sharedOf({ simpleinfo, ...info }: stDisplayInfo): Shared {
  const worn = info.fashionlevs.filter(({ itemid }) => itemid !== 0);
  return {
    cryslev: simpleinfo?.crystalattrlev ?? 0,
    crysPer: simpleinfo?.crystalattrper ?? 0,
    saDic: Object.fromEntries(info.saintmonsterinfo.map((beast) => [beast.camptype, beast])),
    titles: info.titles,
    fashions: info.fashions,
    fashionlev: Object.fromEntries(worn.map(({ itemid, itemcount }) => [itemid, Number(itemcount)])),
    confer: info.fstIds,
    ...(simpleinfo?.clanname && { clanskill: info.normalclanskillinfo, clanTaskLev: simpleinfo.guildtaskLev }),
  };
}
