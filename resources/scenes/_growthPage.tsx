import { EditorImg, EventBanner, GrowthHeroCell } from '#classes';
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
  /** The heroes scroll where there are more than three: the fourth one peeps out. */
  many?: boolean;
}

/** Gifts for the stars of some heroes: one is chosen above. */
export const GrowthPage = ({ title, name, star, list, stage, many }: GrowthProps): SceneElement => (
  <Page gap={14} decoration="无">
    <EventBanner name="banner" height={250} ground="ink">
      <picture skin="card-dark" {...whole} />
      <picture skin="burst" x={400} y={0} width={250} height={250} alpha={0.6} />
      <label name="labName" x={30} y={18} width={360} height={70} size="ribbon" brush tone="title" text={title} />
      <hBox x={32} y={88} height={36} space={12}>
        <label var={name} height={36} size="name" bold />
        <label var={star} height={36} size="name" bold tone="notice" />
      </hBox>
      <picture name="boxTime" skin="pill" x={226} y={86} width={200} height={40}>
        <picture skin="icon/hourglass_3.png" x={8} y={5} width={30} height={30} />
        <label name="labTickAct" x={44} centerY={0} width={146} height={30} bold />
      </picture>
      <list
        var="iconList"
        x={32}
        y={134}
        width={many ? 396 : 340}
        height={100}
        {...(many ? { scroll: 'horizontal' } : { columns: 3 })}
        gapX={18}
        selectEnabled
        cell={hero}
      />
      <EditorImg var="imgHero" x={440} y={4} width={175} height={245} />
    </EventBanner>
    <FullList var={list} cell={stage} gapY={12} />
  </Page>
);
