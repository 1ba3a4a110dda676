/*
 * Lays out the list of past fights under two tabs, with one cell per fight. A cell is made of two
 * sides from the same helper, each with a badge, a name and its line-up, and two buttons to the
 * right of them. BossVideoCell fills these parts by their names.
 */
import { BossVideoCell, CardGrid, ViewSwitcher } from '#classes';
import { Button, FullList, FullPanel, ItemBox, place, SubTabs, Verdict } from '#kit';

const SIDE = 74;
/**
 * Scaled by 74 / 120, about 0.62, to fit a cell of the line-up.
 */
const FULL = 120;
/** Drawn in full size: stars keep to the frame. */
const hero = (
  <CardGrid width={SIDE} height={SIDE}>
    <ItemBox name="ctn" side={FULL} scaleX={SIDE / FULL} scaleY={SIDE / FULL} />
  </CardGrid>
);
/**
 * Both badges share one square, and BossVideoCell picks one by the names win and lose. Two rows of
 * heroes need 74 + 6 + 74 = 154, the height of the list.
 */
const side = (name: string, x: number, width: number) => (
  <box name={name} {...place(x, 48, width, 194)}>
    <box name="boxState" {...place(0, -2, 36, 36)}>
      <ViewSwitcher />
      <Verdict won name="win" width={36} height={36} />
      <Verdict won={false} name="lose" width={36} height={36} />
    </box>
    <label name="name" {...place(44, 0, width - 44, 32)} bold />
    <list name="card" cell={hero} columns={3} gapX={6} gapY={6} {...place(0, 38, width, 154)} />
  </box>
);

const fight = (
  <BossVideoCell width={678} height={254}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <label name="time" {...place(22, 12, 240, 28)} size="second" tone="soft" />
    <label name="round" {...place(270, 12, 140, 28)} size="second" tone="soft" />
    {side('boxLeft', 22, 250)}
    {side('boxRight', 290, 230)}
    <Button name="btnData" kind="neutral" small {...place(540, 50, 122, 68)} label="战报" />
    <Button name="btnLook" kind="mist" small {...place(540, 138, 122, 68)} label="回放" />
  </BossVideoCell>
);

/** Fights against the demon. */
export default (
  <FullPanel title="坛下战报" coins={[]} back="btnClose">
    <SubTabs var="tabType" items={['挑战赛', '试炼赛']} />
    <FullList var="listVideo" cell={fight} empty="还没有人试过它" ink="cat" />
    <picture var="imgNext" free skin="arrow-down" centerX={0} bottom={0} visible={false} />
  </FullPanel>
);
