/*
 * Lays out the vault: two tabs, a count and a grid of items. The inner `ItemBox` ignores the
 * mouse, so that a tap goes to the cell around it.
 */
import { IconBox } from '#classes';
import { FullList, FullPanel, ItemBox, SubTabs } from '#kit';

/** A tap on it moves it. */
const item = (
  <IconBox width={100} height={100}>
    <ItemBox name="ctn" side={100} mouseEnabled={false} />
  </IconBox>
);

/**
 * Tab 0 lists what can be taken out, tab 1 what the bag can put in.
 */
export default (
  <FullPanel title="储物袋" coins={[]} gap={14}>
    <SubTabs var="tabType" items={['储物袋', '背包']} />
    <label var="labCount" size="second" tone="soft" />
    <FullList
      var="listItem"
      cell={item}
      columns={6}
      gapX={15}
      gapY={15}
      selectEnabled
      emptyVar="labEmpty"
      way={{ var: 'btnStore', label: '去背包挑' }}
    />
  </FullPanel>
);
