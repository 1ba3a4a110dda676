import { MonsterTpl } from '#src/game/resource/pattern/resource/templates/MonsterTpl';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { CardTpl } from '../../renderImpl/sysImple/Managers/card/tpl/CardTpl';
import { ItemTpl } from './tpl/ItemTpl';

const FIRST_MONSTER = 1_000_000;

/** Kinds of creatures. */
export class CretType {
  static readonly ALL = 0;
  static readonly PLAYER = 1;
  static readonly NPC = 2;
  static readonly MONSTER = 3;
  static readonly PET = 4;
  static readonly DROPITEMS = 5;
  static readonly TROOPS = 6;

  static isMonster(baseID: number): boolean {
    return baseID >= FIRST_MONSTER;
  }

  /** Whether this place of a line-up casts the main character's arts. */
  static isDaofa(fightPos: number): boolean {
    return fightPos >= -3 && fightPos <= -1;
  }

  static getTpl(id: number): MonsterTpl | CardTpl | null {
    return CretType.isMonster(id) ? TplTable.getTbl(MonsterTpl).getTplInfo(id) : CardTpl.queryByID(id);
  }

  /** The hero of that id, or the one that the item of that id stands for. */
  static getCardTpl(itemid: number): CardTpl | null {
    return CardTpl.queryByID(itemid) ?? CardTpl.queryByID(ItemTpl.queryByID(itemid)?.cardID ?? 0);
  }

  static isType(type: number, cret: { readonly feature?: { readonly btCretType?: number } }): boolean {
    return cret.feature?.btCretType === type;
  }
}
