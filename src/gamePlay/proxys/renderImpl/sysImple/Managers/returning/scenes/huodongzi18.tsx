import { AdaptList } from '#classes';
import { Button, Caption, EventPage, FullPicture, place, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** The table is laid for somebody who has come back. */
export default (
  <EventPage>
    <box grow ground="ink" mouseThrough>
      <panel {...whole} mouseThrough>
        <FullPicture skin="ui/returning/laidTable.webp" width={678} height={900} />
      </panel>
      <picture skin="card-dark" {...place(39, 26, 600, 190)} />
      <label {...place(39, 40, 600, 36)} size="name" bold tone="gilt" textAlign="center" text="回来一趟，只摆一桌" />
      <AdaptList
        var="listPrevRwd"
        centerX={0}
        y={94}
        width={88}
        height={88}
        columns={6}
        rows={1}
        gapX={12}
        cell={rewardCell}
      />
      <Caption var="labPrice" centerX={0} bottom={112} width={200} height={36} size="head" tone="notice" />
      <Button var="btnBuy" kind="gold" centerX={0} bottom={24} label="" />
    </box>
  </EventPage>
);
