/*
 * Builds the battle screen as one tree, where later nodes are drawn over earlier ones unless
 * `zOrder` says otherwise: the field, `boxAniRoot` with effects and fighters, the info at the top,
 * announcements, and at the end `boxBefore` with the rivals, the boss's entry and the loading
 * bars. Helpers such as `Player`, `Aids` and `Rival` are used once for each side and put together
 * `var` names from it, so a search for a full name may not find the place where it is made. Much
 * starts hidden and waits for its moment in the battle.
 */
import { CombatDaofaBox, EditorImg, ModelBox, ZhuJueCombatStage } from '#classes';
import { Button, Overlay, whole } from '#kit';
import { fieldLayers, Sides } from '#scenes/_fighter';

/**
 * Three of these fill the list exactly: 3 × 52 + 2 × 4 = 164. A larger cell would leave no room
 * for the third.
 */
const skill = (
  <box width={52} height={52}>
    <EditorImg name="icon" {...whole} />
  </box>
);
/**
 * As large as the list that holds it, 72 by 72, so one portrait shows at a time and others are
 * reached by scrolling. The card of 82 around it leaves a rim of 5.
 */
const portrait = (
  <box width={72} height={72}>
    <EditorImg name="icon" {...whole} />
  </box>
);
/**
 * The words serve as layout keys and as values of `textAlign` as well, so they can't be renamed to
 * something like "own" and "foe" without a translation in each helper.
 */
type Side = 'left' | 'right';

/** Nodes come in pairs, ours at the left and theirs at the right. */
const Player = ({ side }: { side: Side }) => {
  const isOurs = side === 'left';
  // `at(16)` is `{ left: 16 }` for us and `{ right: 16 }` for them. Distances count from the
  // side's own edge, so both halves mirror each other whatever the width of the screen.
  const at = (far: number) => ({ [side]: far });
  // The names are written out because the pairs don't follow one pattern: here it is My and
  // Target, while the labels for troops say Left and Right.
  const [port, name] = isOurs ? ['imgMyPort', 'labMyName'] : ['imgTargetPort', 'labTargetName'];
  const [border, level] = isOurs ? ['imgMyBorder', 'labMyLev'] : ['imgTargetBorder', 'labTargetLev'];
  // The texts start at 106, which is 10 past the frame: that begins at 8 and is 88 wide. `as
  // const` keeps the words as literals instead of plain strings.
  const words = { ...at(106), width: 176, height: 30, outline: 'dark', textAlign: side } as const;
  // The order matters: the frame comes after the portrait and covers its rim, 8 on each side, and
  // the level comes after both, since it lies over the lower edge of the portrait.
  return (
    <box {...whole} mouseThrough>
      <picture var={port} {...at(16)} top={12} width={72} height={72} />
      <picture var={border} skin="avatar-frame" {...at(8)} top={4} width={88} height={88} />
      <label var={level} {...at(16)} top={62} width={72} size="note" bold outline="dark" textAlign="center" />
      <label var={name} {...words} top={14} bold />
      <label var={isOurs ? 'labLeftTroop' : 'labRightTroop'} {...words} top={46} size="second" tone="gilt" />
    </box>
  );
};

/** What a side brings along: its line-up, array, arts and companions. Hidden until the battle has some. */
const Aids = ({ side }: { side: Side }) => {
  const isOurs = side === 'left';
  // Three pairs of names for three groups of nodes: `boxMyFmt` and `boxFoeFmt`, `myDaofa` and
  // `foeDaofa`, `boxLeftBeauty` and `boxRightBeauty`. The array's icon has a fourth pair, Atk and
  // Target, and is therefore spelled out below.
  const [own, daofa, beauty] = isOurs ? ['My', 'my', 'Left'] : ['Foe', 'foe', 'Right'];
  const at = (far: number) => ({ [side]: far });
  // Slots count from 1, so they are named `pos1` to `pos3` and stand at 0, 56 and 112; the last
  // ends at 164, the width of their box. They run from left to right on both sides, as only the
  // box itself is mirrored.
  const art = (slot: number) => (
    <CombatDaofaBox name={`pos${slot}`} x={(slot - 1) * 56} width={52} height={52}>
      <EditorImg name="icon" {...whole} />
      <picture name="imglock" skin="lock" x={10} y={10} width={32} height={32} visible={false} />
      <picture name="timesBG" skin="badge" x={26} y={28} width={28} height={28} visible={false} />
      <label name="times" x={26} y={28} width={28} height={28} size="note" bold outline="dark" textAlign="center" />
    </CombatDaofaBox>
  );
  // Each group has a fixed `top`, so a hidden one leaves its gap and the others stay where they
  // are. Both sides fill the whole screen and the right one comes later: without `mouseThrough` it
  // would keep touches from the buttons of the left. The touch areas reach 10 beyond the icons and
  // still don't meet: counted from the edge, the line-up has 16 to 88 and the array 90 to 162.
  return (
    <box {...whole} mouseThrough>
      <box var={`box${own}Fmt`} {...at(8)} top={98} width={88} height={52}>
        <Button var={`btn${own}Fmt`} skin="entry-lineup" x={18} width={52} height={52} hitArea={[-10, -10, 72, 72]} />
      </box>
      <EditorImg
        var={isOurs ? 'imgAtkZhenfa' : 'imgTargetZhenfa'}
        {...at(100)}
        top={98}
        width={52}
        height={52}
        hitArea={[-10, -10, 72, 72]}
      />
      <box var={`box${beauty}Des`} {...at(160)} top={98} width={80} height={52} visible={false}>
        <picture skin="badge" {...whole} />
        <label var={`lab${beauty}DesLev`} {...whole} bold outline="dark" textAlign="center" />
      </box>
      <box var={`${daofa}Daofa`} {...at(16)} top={160} width={164} height={52} visible={false}>
        {[1, 2, 3].map(art)}
      </box>
      <box var={`box${beauty}Beauty`} {...at(16)} top={222} width={164} height={60} visible={false}>
        {[1, 2, 3].map((slot) => (
          <EditorImg var={`img${beauty}Beauty${slot}`} x={(slot - 1) * 56} width={56} height={56} />
        ))}
      </box>
      <list
        var={`${daofa}VipSkill`}
        {...at(16)}
        top={290}
        width={164}
        height={52}
        columns={3}
        gapX={4}
        visible={false}
        cell={skill}
      />
      <box var={`box${own}Relic`} {...at(8)} top={350} width={88} height={120} visible={false}>
        <list
          var={`list${own}Energy`}
          x={0}
          y={0}
          width={88}
          height={20}
          columns={4}
          gapX={2}
          cell={<picture name="imgEnergy" skin="coin-energy" width={20} height={20} />}
        />
      </box>
      <picture
        var={`img${own}Alters`}
        skin="card-dark"
        {...at(200)}
        bottom={208}
        width={82}
        height={82}
        visible={false}
      >
        <list var={`list${own}Alters`} x={5} y={5} width={72} height={72} cell={portrait} scroll="vertical" />
      </picture>
    </box>
  );
};

/** The name of the skill that a side casts. */
const Cast = ({ own }: { own: 'My' | 'Foe' }) => (
  <picture var={`box${own}Cast`} skin="toast" centerX={0} centerY={-425} width={480} height={76} visible={false}>
    <EditorImg var={`img${own}CastPort`} x={70} y={6} width={64} height={64} />
    <picture var={`img${own}CastName`} centerX={0} centerY={2} />
  </picture>
);

/** What the running skill has done so far. */
const SkillDamage = ({ own, side }: { own: 'My' | 'Foe'; side: Side }) => (
  <box var={`box${own}SkillDmg`} {...{ [side]: 30 }} centerY={-350} width={260} height={60} visible={false}>
    <label var={`lab${own}SkillDmg`} {...whole} size="big" brush tone="notice" outline="red" textAlign={side} />
    <label {...{ [side]: 0 }} top={60} width={260} height={28} bold outline="dark" textAlign={side} text="这一招合计" />
  </box>
);

/** Who is about to fight, over what the player saw before. */
const Rival = ({ side }: { side: Side }) => {
  // Ours stands above theirs: the centres are 160 apart and each plate is 120 high, which leaves
  // 40 between them.
  const isOurs = side === 'left';
  const own = isOurs ? 'My' : 'Foe';
  // `height` is only a default: the label for power sets 32 after spreading these, and the later
  // attribute wins. Placed before the spread, its value would be lost.
  const words = { [side]: 170, width: 330, height: 40, outline: 'dark', textAlign: side } as const;
  // The plate reaches 60 beyond the edge of the screen, so distances inside it count from out
  // there: the portrait at 80 stands 20 from the visible edge, and the texts at 170 stand 110 from
  // it.
  return (
    <picture
      var={`box${own}Rival`}
      skin="toast"
      {...{ [side]: -60 }}
      centerY={isOurs ? -180 : -20}
      width={560}
      height={120}
    >
      <picture var={`img${own}Rival`} {...{ [side]: 80 }} top={24} width={72} height={72} />
      <label var={`lab${own}Rival`} {...words} top={20} size="head" brush tone="gilt" />
      <label var={`lab${own}Power`} {...words} top={66} height={32} bold />
    </picture>
  );
};

/**
 * Makes three empty layers for a side, named for us `boxMyZhuJueBelowLayer`, `boxMyZhuJueLayer`
 * and `boxMyZhuJueOnLayer`; the empty string gives the middle one. They come before both `Relic`
 * nodes in the tree.
 */
const relicLayers = (own: 'My' | 'Foe') =>
  ['Below', '', 'On'].map((layer) => <box var={`box${own}ZhuJue${layer}Layer`} {...whole} mouseThrough />);
/**
 * Whoever stands right of 375 is mirrored: 100 keeps a scale of 1, 490 gets -1. `boxRoot` turns
 * around its own x of 80, the middle of the 160, so the figure stays in place. `boxModel` has its
 * size of 0.78 apart from that, so setting one scale doesn't undo the other. The middles are at
 * 180 and 570, equally far from 375.
 */
const Relic = ({ name, x }: { name: string; x: number }) => (
  <ZhuJueCombatStage var={name} x={x} centerY={-332} width={160} height={200} mouseThrough>
    <box name="boxRoot" x={80} y={190} width={1} height={1} scaleX={x > 375 ? -1 : 1}>
      <box name="boxModel" width={1} height={1} scaleX={0.78} scaleY={0.78} />
    </box>
  </ZhuJueCombatStage>
);

/** What has come covers what should have come by now: players see one bar. */
const loadingBar = { left: 100, right: 100, bottom: 36, height: 24, value: 0 } as const;

/** Blows shake the field: what darkens it must reach beyond the screen. */
const beyond = { left: -40, right: -40, top: -40, bottom: -40 } as const;

/** The field of a battle. */
export default (
  <Overlay decoration="无" ground="ink">
    {fieldLayers()}
    <box var="boxAniRoot" {...whole} mouseThrough>
      <box var="boxLowEffLayer" {...whole} mouseThrough />
      {relicLayers('My')}
      {relicLayers('Foe')}
      <Relic name="myZhuJue" x={100} />
      <Relic name="foeZhuJue" x={490} />
      <Sides />
      <box var="boxFuryMask" {...whole} visible={false}>
        {/* Also below those who fall. */}
        <label var="imgFuryMask" {...beyond} zOrder={-2} bgColor="#101425" />
      </box>
      <box var="boxHighEffLayer" {...whole} mouseThrough />
    </box>
    <box var="imgFightStartMask" {...whole} mouseThrough visible={false}>
      <label {...whole} bgColor="#F7F0D6" alpha={0.4} />
    </box>
    <picture var="imgFightStart" skin="ribbon" centerX={0} centerY={-370} width={600} height={120} visible={false}>
      <label {...whole} top={-14} size="ribbon" brush tone="title" textAlign="center" text="开战" />
    </picture>
    <box var="boxChlgInfo" {...whole} mouseThrough>
      <picture skin="shade-top" left={-40} right={-40} top={-40} height={190} />
      <picture var="imgVS" skin="sign" centerX={0} top={22} width={170} height={52}>
        <label {...whole} bold textAlign="center" text="对阵" />
      </picture>
      <Player side="left" />
      <Player side="right" />
      <Aids side="left" />
      <Aids side="right" />
    </box>
    <picture var="imgRound" skin="sign" centerX={0} top={22} width={170} height={52}>
      <hBox centerX={0} centerY={0} space={6}>
        <label var="labRoundBase" bold text="回合" height={30} />
        <label var="labRound" bold height={30} />
      </hBox>
    </picture>
    <picture var="imgRoundNum" skin="plate" centerX={0} centerY={-500} width={240} height={48} visible={false}>
      <label var="labRoundNum" {...whole} size="name" bold textAlign="center" />
    </picture>
    <picture var="boxBossDmg" skin="plate" centerX={0} top={128} width={320} height={48} visible={false}>
      <label x={62} y={10} width={60} height={28} size="second" text="伤害" />
      <label var="labBossDmg" {...whole} size="name" bold tone="notice" textAlign="center" />
    </picture>
    <SkillDamage own="My" side="left" />
    <SkillDamage own="Foe" side="right" />
    <Cast own="My" />
    <Cast own="Foe" />
    <picture var="boxBeautyCast" skin="toast" centerX={0} centerY={-425} width={480} height={76} visible={false}>
      <EditorImg var="imgBeautyPort" x={70} y={6} width={64} height={64} />
      <picture var="imgBeautySkill" centerX={0} centerY={2} />
    </picture>
    <box var="boxWordLayer" {...whole} mouseThrough />
    <box var="boxPVP" centerX={0} top={84} width={160} height={60} visible={false}>
      <picture var="imgTipArena" skin="plate" {...whole} />
      <Button var="btnSkip" kind="mist" small label="跳过" x={5} y={-6} />
    </box>
    <box var="boxBefore" {...whole} mouseThrough>
      <box var="boxVersus" {...whole} mouseThrough visible={false}>
        <label var="labVersusNight" {...whole} bgColor="#101425" alpha={0.6} mouseEnabled={false} />
        <Rival side="left" />
        <Rival side="right" />
      </box>
      <box var="boxBossEntry" {...whole} visible={false} mouseEnabled>
        <label var="labBossNight" {...whole} bgColor="#10164A" />
        <box var="boxBossTeam" {...whole} mouseThrough>
          {Array.from({ length: 6 }, () => (
            <box width={1} height={1}>
              <ModelBox />
            </box>
          ))}
        </box>
        <box left={0} right={0} centerY={0} height={1334} mouseThrough>
          <picture var="imgBossLight" skin="ui/boss/bossLight.webp" x={0} y={0} width={750} height={1334} />
          <box x={470} y={960} width={1} height={1} scaleX={2.6} scaleY={2.6}>
            <box var="boxBossShade" width={1} height={1}>
              <ModelBox flip />
            </box>
          </box>
          <picture var="imgBossEyes" skin="ui/boss/bossEyes.webp" x={290} y={400} width={360} height={166} />
          <picture skin="ui/boss/bossMist.webp" x={0} y={860} width={750} height={300} />
          <box var="boxBossName" x={150} y={200} width={1} height={1}>
            <label var="labBossEntry" size="logo" brush tone="title" outline="dark" textAlign="center" wrap />
          </box>
          <label
            var="imgBossSeal"
            x={122}
            width={56}
            height={104}
            rotation={-4}
            bgColor="#CF4343"
            color="#FFF5E4"
            size="head"
            brush
            textAlign="center"
            wrap
            text="首领"
          />
        </box>
        <label left={0} right={0} top={0} height={120} bgColor="#080C1E" />
        <label left={0} right={0} top={120} height={3} bgColor="#DEC580" />
        <label left={0} right={0} bottom={0} height={120} bgColor="#080C1E" />
        <label left={0} right={0} bottom={120} height={3} bgColor="#DEC580" />
      </box>
      <box var="boxFightStartEff" centerX={0} centerY={-100} width={10} height={10} />
      <box var="imgLoadingBg" left={0} right={0} bottom={250} height={170} visible={false}>
        <picture skin="band" {...whole} />
        <progressBar var="progSimLoading" skin="progress" {...loadingBar} />
      </box>
      <box var="imgLoadingFg" left={0} right={0} bottom={250} height={170} visible={false}>
        <label var="labGameTips" left={60} right={60} top={24} height={60} textAlign="center" wrap />
        <progressBar var="progLoading" skin="progress" {...loadingBar} />
      </box>
    </box>
  </Overlay>
);
