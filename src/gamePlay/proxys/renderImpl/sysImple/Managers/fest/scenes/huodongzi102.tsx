/*
 * Lays out a dialog of friends, each row with a button to send roses. `FullList` gets the row as
 * its template, along with a text for an empty list and the button `btnMeet`.
 */
import { RoseFriendCell } from '#classes';
import { Button, FullList, PlacedDialog, place, whole } from '#kit';

/**
 * As wide as the list, 528. The name ends at 126 + 250 = 376, just short of the button at 384, so
 * a wider label would run into it.
 */
const friend = (
  <RoseFriendCell width={528} height={120}>
    <picture skin="row" {...whole} />
    <picture name="imgPort" {...place(20, 18, 84, 84)} />
    <picture name="imgBorder" skin="avatar-frame" {...place(10, 8, 104, 104)} />
    <label name="labName" {...place(126, 10, 250, 36)} size="name" bold />
    <label name="labLev" {...place(126, 46, 60, 28)} size="second" tone="soft" />
    <label name="labCP" {...place(190, 46, 190, 28)} size="second" tone="soft" />
    <label name="labOffT" {...place(126, 76, 250, 28)} size="second" />
    <Button name="btnAdd" kind="gold" small x={384} y={24} width={128} label="送他" />
  </RoseFriendCell>
);

/** Friends who could get roses. */
export default (
  <PlacedDialog title="送给谁" width={640} height={900}>
    <label var="labNum" {...place(56, 92, 528, 32)} tone="soft" textAlign="center" />
    <FullList
      var="listFriend"
      {...place(56, 136, 528, 690)}
      gapY={10}
      cell={friend}
      empty="还没有道友，花先收着。"
      ink="tea"
      way={{ var: 'btnMeet', label: '去结识' }}
    />
  </PlacedDialog>
);
