import { FullPanel, SubTabs } from '#kit';

/** The window around all funds. */
export default (
  <FullPanel title="基金" coins={['jade']} gap={14}>
    <SubTabs
      var="tabWelfareJiJin"
      items={[
        { label: '修行', tag: 'fund0', dot: 'tipFund0' },
        { label: '巡泽', tag: 'fund1', dot: 'tipFund1' },
        { label: '登塔', tag: 'fund2', dot: 'tipFund2' },
      ]}
    />
    <box var="fundBox1" grow />
  </FullPanel>
);
