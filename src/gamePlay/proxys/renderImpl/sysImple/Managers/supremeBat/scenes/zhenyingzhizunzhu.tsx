import { FullPanel, Tabs, whole } from '#kit';

/** The contest for the supreme of each camp. */
export default (
  <FullPanel
    title="阵营至尊"
    coins={[]}
    tabs={
      <Tabs
        var="tabSupremeB"
        items={[
          { label: '报名', dot: 'imgTipBase' },
          { label: '赛场', dot: 'imgTipFriend' },
          { label: '至尊', dot: 'imgTipAdv' },
        ]}
      />
    }
  >
    <box grow mouseThrough>
      {['boxEntry', 'boxBattle', 'boxRank'].map((name) => (
        <box var={name} {...whole} mouseThrough />
      ))}
    </box>
  </FullPanel>
);
