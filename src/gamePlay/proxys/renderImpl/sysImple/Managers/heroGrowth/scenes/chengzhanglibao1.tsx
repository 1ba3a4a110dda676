import { EditorImg, GrowthHeroCell, GrowthStageCell } from '#classes';
import { Button, FullList, Page, PriceButton, RedDot, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const hero = (
  <GrowthHeroCell width={100} height={100} mouseEnabled>
    <picture skin="cell-empty-dark" {...whole} />
    <EditorImg name="icon" x={8} y={8} width={84} height={84} />
    <picture name="selectBox" skin="cell-selected" x={-6} y={-6} width={112} height={112} visible={false} />
    <RedDot name="tip" />
  </GrowthHeroCell>
);

const stage = (
  <GrowthStageCell width={678} height={236}>
    <picture skin="card" {...whole} />
    <label name="desc" x={24} y={14} width={440} height={34} size="name" bold />
    <label name="labLeft" right={24} y={16} width={180} height={30} size="second" tone="soft" textAlign="right" />
    <list name="listFree" x={24} y={56} width={190} height={88} columns={2} gapX={10} cell={rewardCell} />
    <label bgColor="#D5C49C" x={232} y={56} width={2} height={160} text="" />
    <list name="listCost" x={252} y={56} width={400} height={88} columns={4} gapX={10} cell={rewardCell} />
    <Button name="btnFree" kind="gold" small x={44} y={154} width={150} label="" />
    <RedDot name="tipFree" right={480} top={148} />
    <PriceButton name="btnCost" small x={500} y={154} width={150} label="" />
    <RedDot name="tipCost" right={22} top={148} />
  </GrowthStageCell>
);

/** Gifts for heroes on their way up. */
export default (
  <Page gap={14} decoration="无">
    <box height={250} ground="ink">
      <picture skin="card-dark" {...whole} />
      <picture skin="burst" x={400} y={0} width={250} height={250} alpha={0.6} />
      <label x={30} y={18} width={360} height={70} size="ribbon" brush tone="title" text="名将之路" />
      <hBox x={32} y={88} height={36} space={12}>
        <label var="heroStar" height={36} size="name" bold />
        <label var="star" height={36} size="name" bold tone="notice" />
      </hBox>
      <list var="iconList" x={32} y={134} width={340} height={100} columns={3} gapX={18} selectEnabled cell={hero} />
      <EditorImg var="imgHero" x={440} y={4} width={175} height={245} />
    </box>
    <FullList var="listItem" cell={stage} gapY={12} />
  </Page>
);
