import { WishRow } from '#classes';
import { Choice, ItemBox, Row, Tabs } from '#kit';
import { reforge } from './_reforge';

const whole = { left: 0, right: 0, top: 0, bottom: 0 };

const wish = (
  <WishRow height={64} mouseEnabled>
    <picture skin="card" left={0} top={0} width={316} height={64} />
    <picture skin="card-parchment" right={0} top={0} width={316} height={64} />
    <label name="old" x={22} centerY={0} width={280} height={30} tone="soft" />
    <picture skin="btn-arrow" centerX={0} centerY={0} width={36} height={36} />
    <label name="wish" right={22} centerY={0} width={272} height={30} bold />
  </WishRow>
);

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
      <list var="listWish" cell={wish} left={0} right={0} top={44} bottom={0} gapY={10} />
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
