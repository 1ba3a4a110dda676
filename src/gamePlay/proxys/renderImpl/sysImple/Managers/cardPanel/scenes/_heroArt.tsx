/*
 * Lays out the hero's picture with gear, extras, name and stars around it. Later children lie over
 * earlier ones, so the order in `HeroArt` matters: backdrop, hero, foot shade, camp row, gear,
 * names, then `LevelSteps`, whose opaque ground hides all of these within the corners. Just the
 * two arrows come after it and stay usable during a climb. Much starts hidden and needs code to
 * show it by its `var` name. `btnEquip` and `btnDropAll` share one place, and `boxRiseLev` lies
 * over `listStar`, so showing both of a pair makes them overlap.
 */
import { ModelBox, StarRow, ViewSwitcher } from '#classes';
import type { Common } from '#kit';
import { Button, Column, Grid, ItemBox, RedDot, Row, whole } from '#kit';
import { HeroPicture } from '#scenes/_heroPicture';
import type { Skin } from '#skins';

/** How far a place stands from the notched corners. */
const INSET = 8;

/**
 * Slot numbers go into the `var` names: slot 6 becomes `boxSlot6` and `boxEquip6`, so a number may
 * stand in one column only. Each place takes 96 and a gap of 14, so the third of the right column
 * starts at 96 + 2 * 110 = 316. The item starts hidden and leaves the dark cell in view, and the
 * outer box takes the mouse, so an empty slot can be tapped too. The left column ends at 20 + 96 =
 * 116, which leaves 8 before the extras at 124.
 */
const Gear = ({ slots, ...place }: { slots: number[]; left?: number; right?: number }) => (
  <Column top={96} gap={14} {...place}>
    {slots.map((slot) => (
      <box var={`boxSlot${slot}`} width={96} height={96} mouseEnabled>
        <picture skin="cell-empty-dark" {...whole} />
        <ItemBox var={`boxEquip${slot}`} side={96} visible={false} />
      </box>
    ))}
  </Column>
);

/**
 * Whatever else is passed, such as `visible`, goes on to the Button after its own settings and so
 * wins over them.
 */
interface ExtraProps extends Common {
  /**
   * Becomes the `var` of the button, not its `name`, so it must be unique in the scene.
   */
  name: string;
  /**
   * Replaces the round button when given, as `btnGraph` does with a dark card. It travels with the
   * remaining props, so leave it out to keep the default: an explicit undefined would be spread
   * over it.
   */
  skin?: Skin;
  /** Two lines at most. */
  label: string;
  /**
   * The `var` of the red dot; without it no dot is made. It is drawn after the children and so
   * lies over them. `btnGraph` leaves it out and puts a dot of its own after its label, with the
   * same effect.
   */
  dot?: string;
}

/** Opens a part of the hero that not all have. */
const Extra = ({ name, label, dot, children, ...props }: ExtraProps) => (
  <Button var={name} skin="btn-round" width={72} height={72} label={label} labelSize="note" labelTone="gilt" {...props}>
    {children}
    {dot && <RedDot quiet var={dot} />}
  </Button>
);

/** Folds into one button, which stays beside it. */
const Switch = () => (
  <box var="boxSwitch" left={206} top={92} width={194} height={262} visible={false} mouseEnabled>
    <picture var="imgSbtn" skin="card-dark" x={0} y={0} width={194} height={262} />
    <Grid live var="HWrapSwitch" x={17} y={16} width={170} gapX={16} gapY={8}>
      <Extra name="btnPellet" label="丹药" dot="imgTipPellet" />
      <Extra name="btnFeature" label="外观" dot="imgTipFeature" />
      <Extra name="btnWarDrum" label="战鼓" dot="imgTipWarDrum" />
      <Extra name="btnBreakCard" label="突破" dot="imgBreakCardTip" />
      {/* Half a row of the ground is as high as this. */}
      <box var="btnXiuxian" width={72} height={46} visible={false} />
    </Grid>
  </box>
);

/** Things that only some heroes have stand beside the gear; hidden ones leave no gap. */
const Extras = () => (
  <Grid live left={124} top={100} width={76} height={420} columns={1} gapY={10} mouseThrough>
    <Extra name="btnSwitchHide" label="修炼" dot="imgTipSwitch" visible={false} />
    <Extra name="btnSwitchShow" label="收起" visible={false} />
    <Extra name="btnGraph" skin="card-dark" label="">
      <label var="labGraph" x={2} y={13} width={68} height={46} size="note" bold tone="gilt" textAlign="center" wrap />
      <RedDot quiet var="imgTipGraph" />
    </Extra>
    <box var="boxPet" width={72} height={72} mouseEnabled visible={false}>
      <Extra name="btnPet" label="灵宠" dot="imgTipPet" />
      <ItemBox var="icnPet" side={72} visible={false} />
      <StarRow var="listPetStar" centerX={0} bottom={2} height={18} />
      <picture var="imgPetLock" skin="lock" x={-8} y={-10} width={40} height={40} />
    </box>
    <box var="boxDaoYun" width={72} height={72} visible={false}>
      <Extra name="btnDaoYun" label="道韵" dot="daoyunTips" />
    </box>
    <box var="boxLink" width={72} height={72} visible={false}>
      <Extra name="btnLink" label="" dot="imgLinkTip">
        <label var="labLink" {...whole} size="note" bold tone="gilt" textAlign="center" text="结缘" />
        <label var="labUnlink" {...whole} size="note" bold tone="gilt" textAlign="center" text="解除" />
      </Extra>
      <ItemBox var="boxCardLink" side={72} />
      <picture var="linklock" skin="lock" x={-8} y={-10} width={40} height={40} />
    </box>
  </Grid>
);

/**
 * How many step pictures `boxStair` holds, twice the five levels that `affordableLevels` counts at
 * most. They get no position and no `var` here, so until code places them as children of
 * `boxStair` they all lie on one spot. Their anchor is the middle: a step 72 by 36 set to x 100, y
 * 50 covers 64 to 136 across and 32 to 68 down. Side by side, ten of them would need 720, more
 * than the 660 of the box, so a stair that uses all must let them overlap sideways.
 */
const STEPS = 10;

/** Several levels at once: the hero climbs a step for each, before a sky of its own. */
const LevelSteps = () => (
  <panel var="boxSteps" left={INSET} right={INSET} top={INSET} bottom={INSET} mouseThrough visible={false}>
    <label {...whole} bgColor="#2F7F86" />
    <picture skin="ui/rise/levelSky.webp" centerX={0} bottom={0} width={690} height={560} />
    <box centerX={0} bottom={8} width={660} height={460} mouseThrough>
      <box var="boxStair" {...whole} mouseThrough>
        {Array.from({ length: STEPS }, () => (
          <picture skin="ui/rise/levelStep.png" width={72} height={36} anchorX={0.5} anchorY={0.5} />
        ))}
      </box>
      <box var="boxClimber" width={1} height={1}>
        <ModelBox />
      </box>
      <label
        var="labSteps"
        x={28}
        y={16}
        width={300}
        height={100}
        size="logo"
        bold
        tone="title"
        outline="jade"
        text=""
      />
      <label var="labClimbed" x={34} y={116} width={300} height={36} size="name" bold outline="jade" text="" />
      <vBox var="boxClimbGains" x={300} y={346} space={4} mouseThrough>
        {['labLifeGain', 'labAttackGain'].map((name) => (
          <label var={name} width={210} height={44} size="title" brush tone="gain" outline="jade" textAlign="right" />
        ))}
      </vBox>
    </box>
  </panel>
);

/** The hero, with what it wears and whom it is bound to. */
export const HeroArt = () => (
  <picture var="boxHero" skin="card-dark" ground="ink" grow mouseEnabled>
    <panel left={INSET} right={INSET} top={INSET} bottom={INSET} mouseThrough>
      <box var="boxPlace" {...whole} mouseThrough visible={false}>
        <picture var="imgPlace" centerX={0} bottom={0} width={690} height={830} />
        <picture skin="shade-top" left={0} right={0} top={0} height={110} />
      </box>
    </panel>
    <HeroPicture />
    <picture skin="shade-foot" left={2} right={2} bottom={2} height={182} />
    <Row left={20} top={18} gap={12}>
      <box var="boxCamp" width={60} height={60}>
        <ViewSwitcher />
        {[0, 1, 2, 3, 4, 5, 6].map((camp) => (
          <picture name={`${camp}`} skin={`camp-${camp}` as Skin} width={60} height={60} />
        ))}
      </box>
      <label var="labJob" width={150} />
      <hBox var="boxRank" height={32} visible={false}>
        <label var="labRank" tone="notice" bold />
      </hBox>
    </Row>
    <hBox var="boxCP" right={22} top={32} space={8}>
      <label tone="soft" text="战力" />
      <label var="labCP" tone="gilt" size="name" bold />
    </hBox>
    <box var="boxWorn" {...whole} mouseThrough>
      <Gear slots={[0, 2]} left={20} />
      <Gear slots={[1, 3, 6]} right={20} />
      <Extras />
      <box var="boxCardTran" right={124} top={100} width={72} height={72} visible={false}>
        <ItemBox var="boxTranCard" side={72} />
      </box>
      <Switch />
      <Button
        var="btnEquip"
        kind="mist"
        small
        label="穿戴"
        left={20}
        bottom={104}
        width={96}
        hint="imgTipEquip"
        visible={false}
      />
      <Button var="btnDropAll" kind="mist" small label="卸下" left={20} bottom={104} width={96} visible={false} />
      <Button var="btnEchoInfo" kind="mist" small label="共鸣" right={20} bottom={104} width={96} visible={false} />
    </box>
    <label var="labName" centerX={0} bottom={56} width={330} height={48} size="title" brush textAlign="center" />
    <StarRow var="listStar" centerX={0} bottom={18} height={36} />
    <picture var="boxRiseLev" skin="plate" centerX={0} bottom={10} width={160} height={48} visible={false}>
      <label var="labRiseLev" left={0} right={0} top={0} bottom={0} bold textAlign="center" />
    </picture>
    <LevelSteps />
    {/* Who raises one hero after another goes on while the last one still climbs. */}
    <Button var="btnPrev" skin="btn-arrow" left={48} bottom={22} scaleX={-1} />
    <Button var="btnNext" skin="btn-arrow" right={48} bottom={22} />
  </picture>
);
