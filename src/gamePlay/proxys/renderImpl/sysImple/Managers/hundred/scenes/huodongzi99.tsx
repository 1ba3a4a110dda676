/*
 * Lays out the pass with two tabs, one for the pass itself and one for heroes. The pass panel
 * brings its own list and buttons, and what is added here lies over it. The tabs' dots and the
 * named boxes are what the panel's code and the tests reach by `var` or `name`, so renaming one
 * here breaks them.
 */
import { EditorImg, HeroGiftCell } from '#classes';
import { Button, PassPanel, RedDot, SubTabs, whole } from '#kit';
import { tones } from '#kit/style';
import rewardCell from '#scenes/rewardCell';

const colours = `${tones.paper.soft},${tones.paper.soft},${tones.ink.normal}`;

/**
 * One row of the list of heroes. Its parts have a `name` and no `var`, because each row has its
 * own; the tests tap `btnGet` by that name within a cell.
 */
const gift = (
  <HeroGiftCell width={678} height={168}>
    <picture skin="row" {...whole} />
    <EditorImg name="imgHero" x={14} y={26} width={116} height={116} />
    <label name="labDesc" x={146} y={12} width={350} height={30} size="second" tone="soft" />
    <label name="labTask" x={146} y={38} width={350} height={30} size="body" bold />
    <list name="rwds" x={146} y={74} width={300} height={88} columns={3} gapX={8} cell={rewardCell} />
    <Button name="btnGet" kind="gold" small x={508} y={48} width={150} label="领取" />
    <RedDot name="imgTip" right={14} top={40} />
  </HeroGiftCell>
);

/**
 * The added box covers the whole panel, so it lets taps through to the pass below. In the hero box
 * the list ends 100 above the bottom, which leaves room for the 90 of `buy1`.
 */
export default (
  <PassPanel
    list="listRwds"
    title="百鸣礼"
    more={
      <box {...whole} mouseThrough>
        <SubTabs
          var="tabBnt"
          x={30}
          y={374}
          width={280}
          items={[
            { label: '战令', dot: 'tip1' },
            { label: '英雄', dot: 'tip2' },
          ]}
        />
        <box var="heroBox" x={36} width={678} top={560} bottom={24} mouseThrough>
          <tabBar var="tabType" x={0} y={0} width={678} height={72} selectedIndex={0}>
            {['一轮', '二轮', '三轮', '四轮'].map((label, i) => (
              <button
                name={`item${i}`}
                skin="subtab"
                x={138 * i}
                width={130}
                height={72}
                label={label}
                labelSize="body"
                labelColors={colours}
              >
                <RedDot name="tip" />
              </button>
            ))}
          </tabBar>
          <list var="list1" left={0} right={0} top={84} bottom={100} scroll="vertical" gapY={12} cell={gift} />
          <box var="buy1" left={0} right={0} bottom={0} height={90}>
            <picture skin="row" {...whole} />
            <label x={20} y={26} width={380} height={34} text="购买高级战令后可以领取" />
            <Button var="btn01" kind="mist" right={10} y={5} label="去看战令" />
          </box>
        </box>
      </box>
    }
  />
);
