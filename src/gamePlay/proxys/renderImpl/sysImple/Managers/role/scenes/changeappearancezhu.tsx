import { FullPanel, Tabs } from '#kit';

/** The window of looks. */
export default (
  <FullPanel
    title="形象"
    coins={[]}
    tabs={
      <Tabs
        var="tabFeature"
        items={[
          '头像',
          '头像框',
          '形象',
          { label: '气泡', dot: 'imgTipBubble' },
          { label: '称号', dot: 'imgTipTitle' },
        ]}
      />
    }
  >
    <box var="boxContent" grow />
  </FullPanel>
);
