import { conferAttributeBox as TierBox } from '#classes';
import { FullList, place, SmallSheet, SubTabs, whole } from '#kit';

const line = (
  <box width={200} height={32}>
    <label name="labText" {...whole} />
  </box>
);
const tier = (
  <TierBox width={678} height={112}>
    <picture skin="row" {...whole} />
    <picture name="bg" skin="row-selected" {...whole} />
    <label name="tip" {...place(24, 14, 160, 32)} size="second" tone="soft" />
    <label name="startip" {...place(24, 48, 160, 40)} size="head" bold />
    <list name="listAttr" cell={line} {...place(200, 20, 460, 72)} columns={2} gapX={20} gapY={6} />
  </TierBox>
);

/** What stars on the altar give a camp. */
export default (
  <SmallSheet title="星级加成" height={1000}>
    <SubTabs var="tabCard" items={['仙族', '人族', '妖族', '雷部', '魔族', '神族']} />
    <FullList var="attributeList" cell={tier} gapY={10} empty="这个阵营还没有人来" ink="tea" />
  </SmallSheet>
);
