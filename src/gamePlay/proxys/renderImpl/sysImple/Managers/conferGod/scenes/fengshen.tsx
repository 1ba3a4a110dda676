import { AtFoot, AttrCell, ConferGrid, ViewSwitcher } from '#classes';
import { Button, CampTabs, HeroCell, place, RedDot, whole } from '#kit';

const SIDE = 100;
/** By place: the core stands above the others. */
const seats = [
  [76, 196],
  [76, 384],
  [325, 470],
  [574, 384],
  [574, 196],
  [325, 236],
] as const;

/** Taller phones show the hall behind them larger: whoever stands there moves with the ground. */
const lower = (y: number): number => (y + SIDE) / 626;

const attr = (
  <AttrCell width={206} height={36}>
    <label name="labName" {...place(0, 0, 104, 36)} tone="soft" />
    <label name="labAttr" {...place(108, 0, 98, 36)} bold tone="gain" />
  </AttrCell>
);

/** Who stands on the altar for a camp, around it and on what it gives. The building's own panel goes on below. */
export default (
  <box width={750} height={1334} top={0} bottom={0} mouseThrough ground="ink">
    <box var="campBox" {...place(335, 140, 80, 80)} mouseThrough>
      <AtFoot share={lower(140)} />
      <ViewSwitcher />
      {[0, 1, 2, 3, 4, 5, 6].map((camp) => (
        <picture name={`camp${camp}`} skin={`camp-${camp}` as 'camp-0'} {...whole} />
      ))}
    </box>
    {seats.map(([x, y], i) => (
      <ConferGrid var={`box${i}`} {...place(x, y, SIDE, SIDE + 52)} mouseEnabled>
        <AtFoot share={lower(y)} />
        <picture name="back" skin={i === 5 ? 'cell-orange' : 'cell-purple'} {...place(0, 0, SIDE, SIDE)} />
        <picture name="add" skin="btn-plus" {...place(24, 24, 52, 52)} />
        <picture name="lock" skin="lock" {...place(28, 26, 44, 44)} />
        <HeroCell name="card" side={SIDE} x={0} y={0} />
        <picture name="iMask" skin="cell-shade" {...place(0, 0, SIDE, SIDE)} />
        <picture name="plate" skin="card-dark" {...place(-66, SIDE + 4, SIDE + 132, 40)} />
        <label name="labLock" {...place(-62, SIDE + 8, SIDE + 124, 32)} size="note" bold textAlign="center" wrap />
        <RedDot quiet name="tip" />
      </ConferGrid>
    ))}
    <box x={36} bottom={368} width={678} height={320} ground="paper" mouseEnabled>
      <label bgColor="#F7F0D6" {...whole} />
      <CampTabs quiet var="tabBelong" campsOnly {...place(20, 6, 638, 72)} />
      <picture skin="card" {...place(0, 96, 678, 218)}>
        <label {...place(24, 16, 170, 36)} size="name" bold text="同阵营共享" />
        <label var="labStars" {...place(196, 16, 160, 36)} tone="notice" bold />
        <Button var="btnSkillPrev" kind="neutral" small width={130} label="星级加成" x={420} y={8} />
        <Button var="btnIntro" skin="btn-help" x={580} y={8} width={68} height={68} />
        <Button var="btnAttr" skin="btn-arrow" x={580} y={130} />
        <list var="listAttrs" cell={attr} {...place(24, 92, 640, 118)} columns={3} gapX={10} gapY={4} />
        <label var="labFull" {...place(24, 100, 630, 80)} tone="off" textAlign="center" text="还没有人登台" />
      </picture>
    </box>
  </box>
);
