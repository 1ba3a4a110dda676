import { AttrCell } from '#classes';
import { Button, FullList, Page, place, SubTabs } from '#kit';
import { lookCell } from './_look';

const attr = (
  <AttrCell width={150} height={32} ground="ink">
    <label name="labName" {...place(0, 0, 60, 32)} size="second" tone="soft" />
    <label name="labAttr" {...place(68, 0, 80, 32)} bold tone="gain" />
  </AttrCell>
);

/** Models: the chosen one before the player, all others below. */
export default (
  <Page gap={14}>
    <picture skin="card-dark" ground="ink" width={678} height={440}>
      <picture skin="burst" {...place(129, 10, 420, 420)} alpha={0.4} />
      <box var="boxModel" x={339} y={340} width={1} height={1} scaleX={1.4} scaleY={1.4} />
      <label var="labName" left={0} right={0} y={14} height={44} size="title" brush outline="dark" textAlign="center" />
      <list var="listAttr" cell={attr} {...place(20, 384, 460, 32)} columns={3} gapX={5} />
      <label var="labNil" {...place(20, 384, 300, 32)} tone="soft" text="这一形象没有属性" />
      <Button var="btnChange" small label="换上" x={500} y={352} />
    </picture>
    <label var="htmlDesc" height={32} bold textAlign="center" />
    <SubTabs var="tabType" items={['英雄', '皮肤', '主角']} />
    <FullList var="listModel" cell={lookCell} columns={5} selectEnabled />
  </Page>
);
