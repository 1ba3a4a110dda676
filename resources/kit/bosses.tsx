import { AtFoot, IconGridNameBaseCell, ModelBox, ViewSwitcher } from '#classes';
import { Caption, Progress } from './basics';
import type { Common } from './controls';
import type { SceneElement } from './element';
import { ItemBox } from './lists';
import { whole } from './place';

interface BossStageProps extends Common {
  /** How far its feet go down with the ground, of what taller phones show more. */
  lower?: number;
}

/** Who the boss is, what is left of its life, and itself on its feet at y = 560. */
export const BossStage = ({ children, lower = 0.59, ...place }: BossStageProps): SceneElement => (
  <box x={0} width={750} height={600} mouseThrough {...place}>
    <box x={375} y={560} width={1} height={1} mouseThrough>
      <AtFoot share={lower} />
      <box var="boxModel" x={0} y={0} width={1} height={1}>
        <ModelBox flip wide={500} high={410} />
      </box>
    </box>
    <label var="labName" x={36} y={0} width={430} height={48} size="title" brush tone="title" outline="dark" />
    <Caption var="labChapter" x={474} y={12} width={240} height={32} tone="notice" textAlign="right" />
    <Progress var="barHP" text="labHP" x={36} y={54} width={678} />
    {children}
  </box>
);

const hurt = (
  <box width={250} height={30} ground="ink">
    <label name="rank" x={0} y={0} width={26} height={28} size="second" bold tone="notice" />
    <label name="name" x={28} y={0} width={130} height={28} size="second" />
    <label name="dmg" x={156} y={0} width={94} height={28} size="second" bold textAlign="right" />
  </box>
);

/** The first three by what they have done to a boss: `{ rank, name, dmg }`. */
export const TopHarm = ({ list, ...place }: Common & { list: string }): SceneElement => (
  <box width={278} height={118} ground="ink" {...place}>
    <picture skin="card-dark" left={0} right={0} top={0} bottom={0} alpha={0.8} />
    <list var={list} x={14} y={14} width={250} cell={hurt} rows={3} gapY={0} />
  </box>
);

const loot = (side: number): SceneElement => (
  <IconGridNameBaseCell width={side} height={side}>
    <ItemBox name="ctn" side={side} />
  </IconGridNameBaseCell>
);

/** A thing that a boss leaves. */
export const lootCell = loot(76);

const sign = (name: string, text: string): SceneElement => (
  <box name={name} width={64} height={28} ground="ink">
    <picture skin="badge" {...whole} />
    <label {...whole} size="note" bold textAlign="center" text={text} />
  </box>
);

/** The same with what it is for: `iconSign` is 0 for a challenge, 1 for the kill, 2 for luck, 3 for a shop, 4 for a place in the ranking. */
export const signedLoot = (
  <IconGridNameBaseCell width={86} height={116}>
    <ItemBox name="ctn" side={86} />
    <box name="tubiao" x={11} y={88} width={64} height={28}>
      <ViewSwitcher />
      {sign('tiaozhan', '挑战')}
      {sign('jisha', '击败')}
      {sign('gailv', '机缘')}
      {sign('duihuan', '兑换')}
      {sign('paiming', '排名')}
    </box>
  </IconGridNameBaseCell>
);
