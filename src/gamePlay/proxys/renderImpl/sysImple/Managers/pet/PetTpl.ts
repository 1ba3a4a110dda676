import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A pet at one of its stars. The row of its present star also tells how it is with the player: all who show it share that. */
export class PetTpl extends record('mydb_pet_tbl', {
  index: '索引|d',
  id: '战灵ID|d',
  /** The same at all stars. */
  sign: '战灵标识|d',
  /** How much of its strength counts, in ten-thousandths. */
  cp: '战力比例|d',
  name: ['战灵名称|s', VCus.splitNameWith_],
  headIcon: '头像|s',
  equipIcon: '圆形头像|s',
  sceneModel: '战斗模型|d',
  uiModel: '展示模型|d',
  sound1: '语音资源|s',
  sound2: '展示音效|s',
  quality: '品质|d',
  star: '星级|d',
  /** What share of its hero's attributes it takes over, in ten-thousandths. */
  attr: ['属性继承比例|s', VCus.splitAsTypeValue],
  putOut: '是否投放|d',
  actItem: ['激活消耗|s', VCus.splitAsItems],
  skill1: '登场技能|s',
  skill2: '普通技能|s',
  skill3: '必杀技能|s',
  skill4: '援护技能|s',
}) {
  // As battles read them of everybody. Pets are of the chaos.
  readonly camp = 6;
  readonly canBeatDown = 0;
  /** The player has it, and it is at this star. */
  unlock = false;
  /** The hero that it is with; 0 is none. */
  cardOnlyid = 0;
  /** `attr` with all that adds to it. */
  attrs: readonly AttrPair[] = [];

  static queryByID(id: number): PetTpl | null {
    return TplTable.getTbl(PetTpl).getFirstTplInfo({ id });
  }

  get icon(): string {
    return this.headIcon;
  }

  /** By place: entry, normal, ultimate, assistance. Those that it lacks are ''. */
  get skillSlots(): readonly string[] {
    return [this.skill1, this.skill2, this.skill3, this.skill4].map((skill) => (skill === '0' ? '' : skill));
  }
}
