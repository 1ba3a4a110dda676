/** What the rows of heroes, monsters and pets have in common, and what cards read of those that have it. */
export interface CretRow {
  readonly id: number;
  readonly name: string;
  readonly star: number;
  readonly quality: number;
  readonly sceneModel: number;
  readonly uiModel?: number;
  readonly icon?: string;
  readonly pic?: string;
  readonly sign?: number;
  readonly camp?: number;
  readonly job?: number;
  readonly skills?: string;
  readonly showSkills?: string;
}
