import { PlacedDialog, place, SubTabs } from '#kit';
import itemCell from '#scenes/itemCell';

/** What the cards can show. */
export default (
  <PlacedDialog title="灯带回的" width={640} height={520}>
    <SubTabs var="tabType" x={70} y={96} width={500} items={['一等', '二等', '三等', '寻常']} />
    <list
      var="listCard"
      cell={itemCell}
      columns={4}
      gapX={28}
      gapY={20}
      scroll="vertical"
      {...place(78, 196, 484, 250)}
    />
    <picture var="imgArrow" skin="arrow-down" centerX={0} bottom={34} visible={false} />
  </PlacedDialog>
);
