/*
 * Fills the shared reforging layout with three tabs, a wish list over the pairs and a guide row
 * before the costs.
 */
import { Choice, ItemBox, Row, Tabs, whole, wishCell } from '#kit';
import { reforge } from './_reforge';

/**
 * The tab bar is 102 high on a foot of 96, so it overlaps the panel by 6. boxWish starts hidden
 * because it covers the same area as boxPairs.
 */
export default reforge({
  title: '真文重洗',
  tabs: (
    <box left={0} right={0} bottom={0} height={114}>
      <picture skin="tabbar" left={0} right={0} bottom={0} height={102} />
      <Tabs var="tabPage" items={['技能', '属性', '精炼']} />
    </box>
  ),
  over: (
    <box var="boxWish" {...whole} visible={false}>
      <label left={0} top={0} width={678} height={34} size="name" bold tone="gilt" textAlign="center" text="想要什么" />
      <list var="listWish" cell={wishCell} left={0} right={0} top={44} bottom={0} gapY={10} />
    </box>
  ),
  children: (
    <Row height={72} gap={14}>
      <Choice var="checkWish" label="定向" width={130} />
      <ItemBox var="icnGuide" side={64} />
      <label var="labGuide" width={240} height={32} bold />
    </Row>
  ),
});
