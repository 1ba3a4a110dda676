import { conferAttributeBox as TierBox } from '#classes';
import { FullList, place, SmallSheet, StepWord, SubTabs, stepWay, WAY, whole } from '#kit';

const line = (
  <box width={200} height={32}>
    <label name="labText" {...whole} />
  </box>
);
const tier = (
  <TierBox width={678} height={124}>
    {stepWay({ height: 124 })}
    <picture skin="row" {...whole} left={WAY} />
    <picture name="bg" skin="row-selected" {...whole} left={WAY} />
    <label name="tip" {...place(78, 10, 150, 28)} size="second" tone="soft" />
    <label name="startip" {...place(78, 38, 130, 42)} size="head" bold />
    <StepWord {...place(78, 82, 90, 30)} />
    <list name="listAttr" cell={line} {...place(228, 26, 430, 72)} columns={2} gapX={20} gapY={6} />
  </TierBox>
);

/** What stars on the altar give a camp. */
export default (
  <SmallSheet title="星级加成" height={1000}>
    <SubTabs var="tabCard" items={['仙族', '人族', '妖族', '雷部', '魔族', '神族']} />
    <FullList var="attributeList" cell={tier} gapY={10} empty="这个阵营还没有人来" ink="tea" />
  </SmallSheet>
);
