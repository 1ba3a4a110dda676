import { FullPanel, Tabs } from '#kit';

export default (
  <FullPanel
    title="英雄殿"
    coins={['exp', 'gold', 'jade']}
    tabs={<Tabs var="tabCardOper" items={['升星', '回退', '置换', '回收', '重生']} />}
  >
    <box var="boxContent" grow />
  </FullPanel>
);
