import { EditorImg, GrowthHeroCell } from '#classes';
import type { SceneElement } from '#kit';
import { FullList, Page, RedDot, whole } from '#kit';

const hero = (
  <GrowthHeroCell width={100} height={100} mouseEnabled>
    <picture skin="cell-empty-dark" {...whole} />
    <EditorImg name="icon" x={8} y={8} width={84} height={84} />
    <picture name="selectBox" skin="cell-selected" x={-6} y={-6} width={112} height={112} visible={false} />
    <RedDot name="tip" />
  </GrowthHeroCell>
);

interface GrowthProps {
  title: string;
  /** Fields of the hero's name and star, and of the list with a cell for each star. */
  name: string;
  star: string;
  list: string;
  stage: SceneElement;
  /** The heroes scroll where there are more than three. */
  many?: boolean;
}

/** Gifts for the stars of some heroes: one is chosen above. */
export const GrowthPage = ({ title, name, star, list, stage, many }: GrowthProps): SceneElement => (
  <Page gap={14} decoration="无">
    <box height={250} ground="ink">
      <picture skin="card-dark" {...whole} />
      <picture skin="burst" x={400} y={0} width={250} height={250} alpha={0.6} />
      <label x={30} y={18} width={360} height={70} size="ribbon" brush tone="title" text={title} />
      <hBox x={32} y={88} height={36} space={12}>
        <label var={name} height={36} size="name" bold />
        <label var={star} height={36} size="name" bold tone="notice" />
      </hBox>
      <list
        var="iconList"
        x={32}
        y={134}
        width={340}
        height={100}
        {...(many ? { scroll: 'horizontal' } : { columns: 3 })}
        gapX={18}
        selectEnabled
        cell={hero}
      />
      <EditorImg var="imgHero" x={440} y={4} width={175} height={245} />
    </box>
    <FullList var={list} cell={stage} gapY={12} />
  </Page>
);
