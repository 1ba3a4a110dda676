import { FullPanel, SubTabs, whole } from '#kit';

/** The window around all funds. */
export default (
  <FullPanel title="基金" coins={['jade']} gap={14}>
    <SubTabs
      var="tabWelfareJiJin"
      width={678}
      items={[
        { label: '修行', tag: 'fund0', dot: 'tipFund0' },
        { label: '巡泽', tag: 'fund1', dot: 'tipFund1' },
        { label: '登塔', tag: 'fund2', dot: 'tipFund2' },
      ]}
    />
    <box grow>
      <box var="fundBox1" {...whole} />
      <box var="fundBox2" {...whole} visible={false} />
    </box>
  </FullPanel>
);
