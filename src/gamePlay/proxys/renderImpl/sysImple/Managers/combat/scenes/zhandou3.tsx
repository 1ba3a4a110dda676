/*
 * Lays out the controls and readings that lie over a battle and over the hunt, as one tree built
 * once when the module loads. `Round` and `Door` spread the remaining props last, so a caller sets
 * the place and can also override a default such as the width. Everything sits in one full-size
 * box with `mouseThrough`, which lets touches in the gaps reach what lies below, while the picture
 * behind the team strip is `mouseEnabled` and keeps its touches. Parts that belong to one
 * situation start with `visible={false}`, and nothing here shows them or handles a tap; other code
 * reaches them through their `var` names.
 */
import { FellowGrid, FighterSeat } from '#classes';
import type { Common } from '#kit';
import { Button, Grid, Overlay, RedDot, whole } from '#kit';
import type { Skin } from '#skins';

/** A round button with a word in it, as large as a finger. */
const Round = ({ name, label, children, ...place }: Common & { name: string; label: string }) => (
  <Button var={name} skin="btn-round" width={84} height={84} label={label} labelSize="body" labelTone="gilt" {...place}>
    {children}
  </Button>
);

/** What the hunt leads to: a picture with its word below. */
const Door = ({
  name,
  label,
  picture,
  skin = 'btn-round',
  children,
  ...place
}: Common & { name: string; label: string; picture?: `icon/${string}`; skin?: Skin }) => (
  <Button var={name} skin={skin} width={80} height={80} {...place}>
    {picture && <picture skin={picture} x={14} y={12} width={52} height={52} />}
    <label x={-15} y={74} width={110} height={28} size="second" bold outline="dark" textAlign="center" text={label} />
    {children}
  </Button>
);

/**
 * One cell of `listTeam`: the head on top, life and energy below it. The parts have a `name` and
 * no `var`, because the cell is repeated and no single part could stand for all. The heights must
 * add up: the head ends at 104, the life bar runs from 106 to 124, the energy bar from 125 to 137,
 * which fits the 140 of the seat and of the list. Six seats of 104 take 624 of the list's 698, so
 * 74 remain for gaps; a wider seat needs a wider list or fewer columns. Until data arrives, life
 * shows full and energy empty.
 */
const seat = (
  <FighterSeat width={104} height={140}>
    <FellowGrid name="ctn" width={104} height={104} />
    <progressBar name="progHP" skin="hp" y={106} width={104} height={18} value={1} />
    <progressBar name="progEnergy" skin="rage" y={125} width={104} height={12} value={0} />
  </FighterSeat>
);

/** What lies over battles and the hunt: their controls, and what the hunt has brought. */
export default (
  <Overlay decoration="维持" ground="ink">
    <box var="boxHideWLoading" {...whole} mouseThrough>
      <picture var="imgTargetHP" skin="plate" centerX={0} top={84} width={440} height={48} visible={false}>
        <progressBar var="progTargetHP" skin="hp-foe" x={20} y={12} width={400} height={24} value={1} />
        <label var="labTargetHP" {...whole} size="note" bold outline="dark" textAlign="center" />
      </picture>
      <box var="imgPlayed" centerX={0} top={84} width={300} height={48} visible={false}>
        <picture var="boxRound" skin="plate" {...whole} visible={false}>
          <hBox centerX={0} centerY={0} space={12}>
            <label var="labPlayed" height={30} bold />
            <label var="labRes" height={30} bold tone="notice" />
          </hBox>
        </picture>
      </box>
      <picture var="imgDmg" skin="plate" centerX={0} top={140} width={300} height={48} visible={false}>
        <label var="labDmg" {...whole} bold tone="notice" textAlign="center" text="0" />
      </picture>
      {/* A held battle would look as if the game hung. */}
      <Button var="btnGoOn" skin="toast" centerX={0} top={210} width={380} height={76} label="" visible={false}>
        <label {...whole} bold tone="notice" textAlign="center" text="已暂停，点这里继续" />
      </Button>
      <box var="boxEndless" left={0} right={0} top={150} height={120} mouseThrough />
      <box var="boxChlgInfoB" left={0} right={0} bottom={0} height={200}>
        <picture skin="navbar" {...whole} mouseEnabled />
        {/* Lower than the states of the last fighter on the left. */}
        <Round name="btnBuff" label="状态" x={14} y={-78} />
        <Round name="btnTwoTeam" label="换队" x={110} y={-78} />
        <list var="listTeam" x={26} y={44} width={698} height={140} columns={6} cell={seat} />
      </box>
      <box var="boxFightInfo" left={0} right={0} bottom={176} height={150} mouseThrough>
        <box var="boxMao" {...whole} mouseThrough>
          <box var="boxHuntTreasure" x={14} y={24} width={116} height={126} mouseEnabled>
            <box var="miao" x={58} y={45} width={1} height={1} scaleX={0.45} scaleY={0.45} />
            <box var="miao2" x={58} y={45} width={1} height={1} scaleX={0.45} scaleY={0.45} />
            <picture var="imgHuntTreasure" skin="ui/hunt/huntHold1.webp" x={-9} y={-18} width={134} height={114} />
            <progressBar var="progHuntT" skin="progress-gold" x={0} y={92} width={116} height={24} value={0}>
              <label var="labHuntTime" {...whole} size="note" bold outline="dark" textAlign="center" />
            </progressBar>
            <RedDot var="imgTipRwd" right={8} top={0} />
          </box>
          <Door name="btnRelic" picture="icon/clapper_638000.png" label="法器" x={140} y={30}>
            <RedDot var="imgTipRelic" />
          </Door>
          <Button var="btnChlg" x={232} y={28} width={286} height={96} labelSize="name" label="">
            <label
              var="imgChlg"
              {...whole}
              ground="ink"
              size="head"
              bold
              outline="jade"
              textAlign="center"
              text="挑战首领"
            />
          </Button>
          {/* After the last stage it lies over the button that has nothing left to do. */}
          <Button var="btnTower" x={232} y={28} width={286} height={96} label="" visible={false}>
            <label left={0} right={0} y={14} height={26} size="note" ground="ink" textAlign="center" text="已通关" />
            <label
              left={0}
              right={0}
              y={40}
              height={40}
              size="name"
              bold
              ground="ink"
              textAlign="center"
              text="去试炼塔"
            />
          </Button>
          <Door name="btnFormat" skin="entry-lineup" label="阵容" x={534} y={30} />
          <Door name="btnQuickHunt" picture="icon/hourglass_3.png" label="疾巡" x={644} y={30}>
            <RedDot var="imgTipQuickHunt" />
          </Door>
          <picture var="imgStrategy" skin="toast" centerX={0} y={-44} width={420} height={76} visible={false}>
            <label var="labUpTip" {...whole} textAlign="center" text="收下巡泽所得，就能挑战首领" />
            <box var="boxUpLv" {...whole}>
              <label x={56} y={22} width={90} height={32} text="还需巡泽" />
              <label var="labNeedHuntTime" x={152} y={22} width={110} height={32} bold />
              <label
                var="labUpgradeStrategy"
                x={268}
                y={2}
                width={110}
                height={72}
                tone="notice"
                text="升级攻略"
                mouseEnabled
              />
            </box>
          </picture>
        </box>
      </box>
      <Grid live var="pOper" right={14} bottom={194} width={180} height={84} gapX={12}>
        <Round name="btnPause" label="暂停" />
        <Round name="btnSpeed" label="">
          <label var="imgSpeed" {...whole} size="name" bold tone="gilt" textAlign="center" text="×1" />
          <RedDot quiet var="tipSpeed" />
        </Round>
      </Grid>
      <Button var="btnSkip" kind="mist" small label="跳过" centerX={0} bottom={200} visible={false}>
        <picture var="btnSkipImgEff" skin="cell-selected" left={-8} right={-8} top={-8} bottom={-8} visible={false} />
      </Button>
      <Button var="btnBack" kind="neutral" small label="放弃" centerX={0} bottom={296} visible={false} />
      <Button var="btnClose" skin="btn-close" right={14} top={160} visible={false} />
    </box>
  </Overlay>
);
