/*
 * Lays out a dialog in which a row of tabs narrows the heroes listed below, and two buttons draw
 * once or ten times, each with its cost above.
 */
import { TabNav } from '#classes';
import { Actions, Button, Cost, Dialog, ItemBox, Odds, place } from '#kit';

/**
 * The order counts: "item0" is the tab for all, so each camp sits one further on, camp-0 at
 * "item1" and camp-5 at "item6".
 */
const camps = ['camp-0', 'camp-1', 'camp-2', 'camp-3', 'camp-4', 'camp-5'] as const;
/**
 * Used by all seven tabs under the same name. It starts hidden and reaches 4 beyond each edge, 68
 * around a tab of 60.
 */
const chosen = (
  <picture name="selectBox" skin="cell-selected" left={-4} right={-4} top={-4} bottom={-4} visible={false} />
);

/** Rare heroes for their own tickets, from anywhere or of one camp. */
export default (
  <Dialog title="仙缘鸣钟">
    <label var="labDesc" width={470} height={34} textAlign="center" />
    <box height={64}>
      <TabNav var="tabCamp" {...place(0, 0, 470, 60)} flow="row" justify="between" selectedIndex={0}>
        <button name="item0" skin="btn-round" width={60} height={60}>
          <label text="全" size="name" ground="ink" centerX={0} centerY={0} />
          {chosen}
        </button>
        {camps.map((camp, i) => (
          <button name={`item${i + 1}`} skin={camp} width={60} height={60}>
            {chosen}
          </button>
        ))}
      </TabNav>
    </box>
    <list
      var="listHeroes"
      cell={<ItemBox side={106} />}
      columns={4}
      gapX={15}
      gapY={12}
      width={470}
      height={264}
      scroll="vertical"
    />
    <box height={56}>
      <Cost var="boxCostOne" x={30} y={8} />
      <Odds x={179} y={2} />
      <Cost var="boxCostTen" x={300} y={8} />
    </box>
    <Actions>
      <Button var="btnOne" kind="neutral" label="鸣一声" />
      <Button var="btnTen" label="鸣十声" />
    </Actions>
  </Dialog>
);
