import { host } from '#engine';
import { MonsterLookTpl } from './MonsterLookTpl';
import { record } from './record';
import { TplTable } from './TplTable';
import { VCus } from './VCus';

/** A monster. Looks and skills are those of a hero. */
export class MonsterTpl extends record('mydb_monster_tbl', {
  id: '怪物ID|d',
  name: ['怪物名称|s', VCus.splitNameWith_],
  sceneModel: '战斗模型|d',
  level: '等级|d',
  quality: '头像品质|d',
  cp: '展示战力|d',
  star: '星级|d',
  riseBuff: 'BUFID|d', // Idle: no monster has one.
  showHurtDmg: '统计所受伤害|d', // Idle: modes count the harm done to their bosses.
  attrs: '基础属性|s',
}) {
  private _cardObj: Partial<MonsterLookTpl> | undefined;

  /** Empty when the tables lack the hero, which is told once. */
  get cardObj(): Partial<MonsterLookTpl> {
    this._cardObj ??= this._findCard();
    return this._cardObj;
  }

  get showSkills(): string | undefined {
    return this.cardObj.showSkills;
  }
  get camp(): number | undefined {
    return this.cardObj.camp;
  }
  get sound(): string | undefined {
    return this.cardObj.sound;
  }
  get job(): number | undefined {
    return this.cardObj.job;
  }
  get uiModel(): number | undefined {
    return this.cardObj.uiModel;
  }
  get icon(): string | undefined {
    return this.cardObj.icon;
  }
  get skillPort(): string | undefined {
    return this.cardObj.skillPort;
  }
  get canBeatDown(): number | undefined {
    return this.cardObj.canBeatDown;
  }

  private _findCard(): Partial<MonsterLookTpl> {
    const { sceneModel, star } = this;
    const card = TplTable.getTbl(MonsterLookTpl).getFirstTplInfo({ sceneModel, star });
    if (card) return card;
    host.alert(
      `mydb_monster_tbl 表提示\n在关联 mydb_cardobj_tbl 表中找不到 [战斗模型: ${sceneModel}] [星级: ${star}] 的数据！！！`,
    );
    return {};
  }
}
