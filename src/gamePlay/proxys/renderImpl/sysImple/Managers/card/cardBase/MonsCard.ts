/*
 * Level and attributes are read from the monster's row at each access, and initSkill and initAttr
 * are overridden to do nothing.
 */
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import type { MonsterTpl } from '#src/game/resource/pattern/resource/templates/MonsterTpl';
import { splitAsPair } from '#src/gamePlay/proxys/logicImpl/types/attr/attrLists';
import type { ShownCardSkill } from './Card';
import { Card } from './Card';

/** A monster shown as a hero. All of it comes from its row. */
export class MonsCard extends Card<MonsterTpl> {
  override initSkill(): void {}
  override initAttr(): void {}

  override get showSkills(): readonly ShownCardSkill[] {
    // Spreads each skill into a new object, so those that Card returns keep their own act.
    return super.showSkills.map((skill) => ({ ...skill, act: true }));
  }

  override get Level(): number {
    return this._tpl?.level ?? 0;
  }

  override get Attrs(): readonly AttrPair[] {
    return splitAsPair(this._tpl?.attrs);
  }
}
