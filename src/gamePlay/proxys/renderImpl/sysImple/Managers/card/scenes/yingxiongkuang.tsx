import { FullPanel, Tabs } from '#kit';

const tabs = [
  { label: '英雄', dot: 'imgTipCard' },
  { label: '图鉴', dot: 'imgTipGallery' },
  '圣兽',
  { label: '阵法', dot: 'imgTipZhenfa' },
];

export default (
  <FullPanel title="英雄" coins={['exp', 'gold', 'jade']} tabs={<Tabs var="tabCardFunc" items={tabs} />}>
    <box var="boxContent" grow />
  </FullPanel>
);
