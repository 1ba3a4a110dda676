import { FullList, lineCell, SmallSheet, SubTabs } from '#kit';

/** What all techniques come to. */
export default (
  <SmallSheet title="功法加成" height={440}>
    <SubTabs var="attrTabGF" items={['护卫', '武修', '术修', '灵医', '其他']} />
    <FullList
      var="listAttr"
      cell={lineCell({ width: 320, name: 180 })}
      columns={2}
      gapX={20}
      gapY={14}
      empty="还没有这样的加成"
    />
  </SmallSheet>
);
