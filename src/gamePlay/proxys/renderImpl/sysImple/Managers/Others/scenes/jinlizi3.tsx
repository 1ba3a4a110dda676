/*
 * A reward preview: four centred columns that scroll vertically, with 14 left free on either side
 * of the list.
 */
import { Dialog } from '#kit';
import itemCell from '#scenes/itemCell';

export default (
  <Dialog title="奖励预览">
    <box width={470} height={214}>
      <list
        centred
        var="listReward"
        cell={itemCell}
        x={14}
        top={0}
        bottom={0}
        width={442}
        columns={4}
        gapX={14}
        gapY={14}
        scroll="vertical"
      />
    </box>
  </Dialog>
);
