/*
 * Lays out the bar at the bottom of the hero panel: a strip of tabs, a button that turns its
 * pages, and a menu of further actions. The strip is wider than the panel around it, so only a
 * part of it has room at a time. Three tabs are built here, named item0 to item2 by their order in
 * the array, so moving an entry changes which index it answers to. The menu starts hidden and
 * opens upwards from its button.
 */
import { ScaleButton, TabNav } from '#classes';
import { Button, Grid, RedDot } from '#kit';
import { tones } from '#kit/style';

/** The panel's own, and one that stands for the pages of other features. */
const tabs = [
  { label: '升级', dot: 'imgTipUpgrade' },
  { label: '升星', dot: 'imgTipStar' },
  { label: '', dot: 'imgTipPage' },
];
/**
 * Both the width of a tab and the step to the next one, so tabs touch without gaps: the third
 * starts at 2 * 116 = 232.
 */
const WIDTH = 116;
const SHOWN = 4;
/**
 * Sets only the strip's width, 12 * 116 = 1392 against the 464 of the panel around it.
 */
const MOST = 12;

/** What a hero can grow in. Four show at a time; the double arrow turns the page. */
export const HeroTabs = () => (
  <box left={36} right={36} bottom={18} height={96} ground="ink">
    <panel var="imgTabBg" x={0} y={0} width={SHOWN * WIDTH} height={96}>
      <TabNav var="tabTypeHero" x={0} y={0} width={MOST * WIDTH} height={96} selectedIndex={0}>
        {tabs.map(({ label, dot }, i) => (
          <button
            name={`item${i}`}
            tag={`node${i}`}
            skin="tab"
            x={i * WIDTH}
            width={WIDTH}
            height={96}
            label={label}
            labelColors={`${tones.ink.soft},${tones.ink.soft},${tones.paper.normal}`}
          >
            <RedDot quiet var={dot} right={8} top={22} />
          </button>
        ))}
      </TabNav>
    </panel>
    <ScaleButton var="_btnRot" anchorX={0.5} anchorY={0.5} x={SHOWN * WIDTH + 24} y={14} width={76} height={76}>
      <picture var="_btnrot" skin="tabs-next" x={10} y={10} width={56} height={56} anchorX={0.5} anchorY={0.5} />
      <RedDot quiet var="imgTipAll" />
    </ScaleButton>
    <box var="boxOper" right={0} top={14} width={76} height={76}>
      <Button
        var="btnOper"
        skin="btn-round"
        x={0}
        y={0}
        width={76}
        height={76}
        label="更多"
        labelSize="second"
        labelTone="gilt"
      />
      <box var="boxOpers" right={0} bottom={92} width={182} height={260} visible={false} mouseEnabled>
        <picture skin="card-dark" left={0} right={0} top={0} bottom={0} />
        <Grid live var="wrapOpers" x={16} y={16} width={150} columns={1} gapY={8}>
          <Button var="btnLock" kind="mist" small label="锁定" width={150} />
          <Button var="btnResolve" kind="mist" small label="分解" width={150} />
          <Button var="btnComment" kind="mist" small label="评论" width={150} />
          <Button var="btnBuilds" kind="mist" small label="方案" width={150} />
        </Grid>
      </box>
    </box>
  </box>
);
