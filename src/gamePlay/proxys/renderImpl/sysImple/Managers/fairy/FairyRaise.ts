import type { GridItem, ItemEntry, Raise } from '#game';
import { FairyIntenTpl, MyLogicData, RaisePanel, SysRef } from '#game';
import { xianqijinjieUI, xianqiqianghuaUI } from '#views';
import type { Artifact } from './artifact';
import { attrsOf, gradeOf, levelOf, renewed } from './artifact';
import { FairyUpTpl } from './FairyUpTpl';

export const FairyStep = { LEVEL: 0, GRADE: 1, RECAST: 2 } as const;

interface Stage {
  readonly intenCost: readonly ItemEntry[];
  readonly desc?: string;
}

/** Raises an artifact by a step of its own kind. */
abstract class FairyRaise extends RaisePanel<GridItem, xianqiqianghuaUI> {
  protected abstract readonly _step: 0 | 1;
  protected abstract numberOf(artifact: Artifact): number;
  protected abstract stageOf(id: number, number: number): Stage | null;
  protected abstract raisedTo(artifact: Artifact, number: number): Artifact;
  protected abstract wordsOf(number: number): string;

  checkTip(artifact: Artifact): boolean {
    const next = this.stageOf(artifact.dwBaseId, this.numberOf(artifact) + 1);
    return !!next && !MyLogicData.isNotEnough(next.intenCost);
  }
  isHighest(artifact: Artifact): boolean {
    return !this.stageOf(artifact.dwBaseId, this.numberOf(artifact) + 1);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ cardAttrChange: this.refresh, itemCmdUpdateBagItem: this.refresh });
  }

  protected get raise(): Raise | null {
    const artifact = renewed(this._info);
    if (!artifact) return null;
    const { dwBaseId: id } = artifact;
    const before = this.numberOf(this._info);
    const number = this.numberOf(artifact);
    this._info = artifact;
    if (number > before) this.shine();
    const next = this.stageOf(id, number + 1);
    const now = { thing: artifact, level: this.wordsOf(number), attrs: attrsOf(artifact) };
    if (!next) return now;
    return {
      ...now,
      note: next.desc ?? '',
      next: this.wordsOf(number + 1),
      nextAttrs: attrsOf(this.raisedTo(artifact, number + 1)),
      costs: next.intenCost,
    };
  }

  protected ask(): void {
    SysRef.fairyManager.send(this._step, this._info);
  }
}

export class FairyIntenPanel extends FairyRaise {
  protected readonly _step = FairyStep.LEVEL;
  constructor() {
    super(xianqiqianghuaUI);
  }
  protected numberOf(artifact: Artifact): number {
    return levelOf(artifact);
  }
  protected stageOf(id: number, level: number): Stage | null {
    return FairyIntenTpl.of(id, level);
  }
  protected raisedTo(artifact: Artifact, gemstoneID: number): Artifact {
    return { ...artifact, gemstoneID };
  }
  protected wordsOf(level: number): string {
    return `${level}级`;
  }
}

export class FairyUpPanel extends FairyRaise {
  protected readonly _step = FairyStep.GRADE;
  constructor() {
    super(xianqijinjieUI);
  }
  protected numberOf(artifact: Artifact): number {
    return gradeOf(artifact);
  }
  protected stageOf(id: number, grade: number): Stage | null {
    return FairyUpTpl.of(id, grade);
  }
  protected raisedTo(artifact: Artifact, nGrade: number): Artifact {
    return { ...artifact, nGrade };
  }
  protected wordsOf(grade: number): string {
    return `${grade}阶`;
  }
}
