import { FRiftFellowStateCell } from '#classes';
import type { Common } from '#kit';
import { Button, HeroLife, ItemBox, PlacedDialog, place, whole } from '#kit';

/** One of the two who meet: face, name, life. */
const Side = ({ box, bar, children, x }: Common & { box: string; bar: string }) => (
  <box var={box} {...place(Number(x), 100, 210, 250)}>
    <picture skin="card-dark" {...whole} />
    {children}
    <label name="labName" {...place(6, 150, 198, 34)} size="name" bold ground="ink" textAlign="center" />
    <label name="labPower" {...place(6, 184, 198, 28)} size="second" ground="ink" tone="soft" textAlign="center" />
    <progressBar var={bar} skin={bar === 'progMyHP' ? 'hp' : 'hp-foe'} {...place(20, 218, 170, 18)} value={1} />
  </box>
);

/** One hero goes to one foe. */
export default (
  <PlacedDialog width={690} height={690} title="谁去唤醒它">
    <Side box="boxCard1" bar="progMyHP" x={74}>
      <ItemBox var="imgMyIcon" side={120} x={45} y={22} />
    </Side>
    <label {...place(290, 196, 110, 60)} size="big" brush textAlign="center" text="对" />
    <Side box="boxCard2" bar="progFoeHP" x={406}>
      <picture var="imgFoeIcon" {...place(45, 22, 120, 120)} />
    </Side>
    <label var="labSelectedCP" {...place(60, 360, 570, 30)} size="second" tone="soft" textAlign="center" />
    <list
      var="listFellows"
      cell={<HeroLife as={FRiftFellowStateCell} mouseEnabled />}
      columns={6}
      rows={1}
      gapX={2}
      selectEnabled
      {...place(52, 404, 586, 122)}
    />
    <label
      var="stateNoCombat"
      {...place(60, 556, 570, 40)}
      tone="lack"
      textAlign="center"
      text="没有人能上场了，先用疗伤散"
      visible={false}
    />
    <Button var="btnChlg" {...place(235, 540, 220, 80)} label="上场" />
  </PlacedDialog>
);
