/*
 * Lays out the page of the crystal's level: the stone above, five bearers standing in front of it,
 * and a sheet with the cost, the button and the places. The hint and the costs share one strip of
 * the sheet, so they suit being shown in turn. Twelve places fit as two rows of six.
 */
import { RoleBox } from '#classes';
import { Button, Caption, Cost } from '#kit';
import { Above, PAGE, SHEET, Sheet, Stone, seat } from './_crystal';

/**
 * Centre x, y of the feet and scale for each bearer, the middle one largest. Captions subtract the
 * feet, so they line up: 706 + 36 and 748 - 6 both give 742.
 */
const bearers = [
  [80, 706, 0.96],
  [224, 732, 1],
  [375, 748, 1.06],
  [526, 732, 1],
  [670, 706, 0.96],
] as const;

/** The crystal's level: who bears it, and who is lifted by it. */
export default (
  <box width={750} height={PAGE} top={0} bottom={0} ground="ink" mouseThrough>
    <Above>
      <Stone number="labLevel" words="水晶等级" />
    </Above>
    <box var="boxBearers" x={0} bottom={SHEET} width={750} height={786} mouseThrough>
      {bearers.map(([x, feet, size], i) => (
        <box name={`bearer${i}`} x={x} y={feet} width={1} height={1}>
          <box name="model" x={0} y={0} width={1} height={1} scaleX={0.9 * size} scaleY={0.9 * size}>
            <RoleBox />
          </box>
          <Caption name="labLev" x={-60} y={742 - feet} width={120} height={32} />
        </box>
      ))}
    </box>
    <Sheet>
      <label var="labLifted" x={48} y={26} width={420} height={40} size="name" bold />
      <label var="labHint" x={48} y={72} width={430} height={36} size="second" tone="soft" />
      <box var="boxCost" x={44} y={70} width={440} height={44}>
        <Cost var="boxCost0" x={0} y={0} />
        <Cost var="boxCost1" x={220} y={0} />
        <Cost var="boxCost2" x={246} y={-46} />
      </box>
      <Button var="btnUp" x={494} y={28} width={220} label="升级" repeats />
      <list
        var="listSlot"
        cell={seat}
        columns={6}
        x={36}
        y={128}
        width={690}
        height={290}
        gapX={11}
        gapY={12}
        selectEnabled
      />
    </Sheet>
  </box>
);
