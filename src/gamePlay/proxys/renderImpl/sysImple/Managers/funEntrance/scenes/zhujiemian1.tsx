import { citySites, cityWays } from '#art/backdrop/city';
import { CityNotices, IconColumns, ScaleButton, YYTweenComp } from '#classes';
import { Button, Caption, EntryName, Overlay, Progress, place, RedDot, Row, whole } from '#kit';
import type { Skin } from '#skins';
import type { Building } from '../cityBuildings';
import { buildings } from '../cityBuildings';

/** No roof covers the sign of the building behind it. */
const nearestFirst = buildings
  .map((each) => ({ ...each, site: citySites[each.picture] }))
  .sort((a, b) => b.site[1] - a.site[1]);

/** Buildings above which a time can run: the field of its ground and that of the time. */
const clocks: Readonly<Record<string, readonly [ground: string, time: string]>> = {
  imgOverLord: ['imgOverLordTime', 'labOverLordTime'],
  sanJieBox: ['sanjieTimeImage', 'labTiemr'],
  sanJiePracticeBox: ['sanjieTimePracticeImage', 'labTiemrPractice'],
};

/** The ground of a building, and a cloud below most. */
function Isle({ site: [x, y, size], number }: { site: (typeof citySites)[string]; number: number }) {
  const wide = 110 + ((number * 37) % 70);
  return (
    <>
      <picture
        skin={`ui/city/cityIsle${(number % 4) as 0 | 1 | 2 | 3}.webp`}
        x={x - 200 * size}
        y={y - 88 * size}
        width={400 * size}
        height={260 * size}
        mouseEnabled={false}
      />
      {number % 3 < 2 && (
        <picture
          skin="city-cloud"
          x={x + (number % 2 ? 60 : -190) * size}
          y={y + 50 * size + (number % 4) * 6}
          width={wide}
          height={wide * 0.28}
          mouseEnabled={false}
        />
      )}
    </>
  );
}

/** Below a building stands its sign, or in mist what unlocks it. */
function Site({
  name,
  sign,
  dot,
  picture,
  title,
  site: [x, y, size],
}: Building & { site: (typeof citySites)[string] }) {
  const side = Math.round(280 * size);
  const skin = `ui/city/${picture}.webp` as const;
  const width = 66 + title.length * 22;
  const foot = Math.round(side * 0.9) + 12;
  const lock = Math.min(side * 0.62 - 12, foot - 80);
  return (
    <ScaleButton
      var={name}
      anchorX={0.5}
      anchorY={0.5}
      x={x - side / 2}
      y={Math.round(y - side * 0.9)}
      width={side}
      height={foot + 52}
    >
      <picture name="model" skin={skin} x={0} y={0} width={side} height={side} />
      <picture var={sign} name="content" skin="sign" x={(side - width) / 2} y={foot} width={width} height={52}>
        <label left={0} right={0} top={0} bottom={0} ground="ink" textAlign="center" text={title} />
        <RedDot var={dot} />
      </picture>
      {clocks[name] && (
        <picture
          var={clocks[name][0]}
          skin="plate"
          x={(side - 190) / 2}
          y={-20}
          width={190}
          height={48}
          visible={false}
        >
          <label
            var={clocks[name][1]}
            left={0}
            right={0}
            top={0}
            bottom={0}
            ground="ink"
            size="second"
            textAlign="center"
          />
        </picture>
      )}
      <box name="lock" x={0} y={0} width={side} height={foot + 52} visible={false}>
        <picture skin={skin} x={0} y={0} width={side} height={side} alpha={0.4} />
        <picture skin="city-cloud" x={(side - 240) / 2} y={side * 0.62} width={240} height={67} />
        <picture skin="lock" x={side / 2 - 24} y={lock} />
        <box name="words" x={(side - 190) / 2} y={0} width={190} height={foot + 52}>
          <Caption x={0} y={lock + 48} width={190} height={34} text={title} />
          <picture skin="sign" x={0} y={foot + 2} width={190} height={48} alpha={0.75} />
          <label name="desc" x={0} y={foot} width={190} height={52} ground="ink" size="second" textAlign="center" />
        </box>
      </box>
    </ScaleButton>
  );
}

interface CloudProps {
  x: number;
  y: number;
  /** How far it drifts, and how many seconds that takes. */
  drift: number;
  time: number;
  kind?: 'cloud' | 'wisp';
}
const Cloud = ({ x, y, drift, time, kind = 'cloud' }: CloudProps) => (
  <picture skin={`city-${kind}`} x={x} y={y}>
    <YYTweenComp _offsetX={drift} _duration={time * 1000} />
  </picture>
);

interface EntryProps {
  name: string;
  skin: Skin;
  label: string;
  dot?: string;
  /** Field of the number beside the dot. */
  count?: string;
  side?: number;
  /** Shows that it opens later. */
  locks?: boolean;
}
const Entry = ({ name, skin, label, dot, count, side = 88, locks }: EntryProps) => (
  <Button var={name} skin={skin} width={side} height={side}>
    <EntryName side={side} text={label} />
    {locks && <picture name="lock" skin="lock" right={0} bottom={12} width={32} height={32} visible={false} />}
    {dot && <RedDot var={dot} />}
    {count && (
      <label
        var={count}
        free
        right={-6}
        top={-6}
        width={28}
        height={28}
        size="note"
        bold
        ground="ink"
        outline="red"
        textAlign="center"
      />
    )}
  </Button>
);

/** Small enough to stand between the names of the buildings and the bar. */
const Tool = (props: EntryProps) => <Entry side={72} {...props} />;

const PICTURES = ['citySky', 'cityHills', 'cityWays'].map((name) => `ui/common/${name}.webp` as const);
const [SKY, HILLS, WAYS] = PICTURES;

const Edge = ({ name, turned, ...at }: { name: string; turned?: boolean; left?: number; right?: number }) => (
  <box var={name} bottom={352} width={60} height={72} hitArea={[0, 0, 60, 72]} mouseEnabled visible={false} {...at}>
    <picture
      skin="btn-arrow"
      anchorX={0.5}
      anchorY={0.5}
      x={2}
      y={8}
      width={56}
      height={56}
      rotation={turned ? 180 : 0}
    />
    <picture skin="red-dot" right={turned ? 32 : -4} top={0} />
  </box>
);

/** The player's rank, and what the next one asks for. */
const Nobility = () => (
  <box var="imgJueweiEntrance" {...whole} hitArea={[0, 0, 408, 64]} ground="ink" visible={false}>
    <picture skin="plate" {...whole} />
    <picture var="jueWeiRes" {...place(44, 4, 56, 56)} />
    <label var="jueweitupo" {...place(108, 0, 260, 64)} size="second" tone="gilt" bold text="可以进阶了" />
    <box var="jueweiWeitupo" {...place(108, 0, 290, 64)}>
      <label var="jueWeiJinJieLab" {...place(0, 4, 48, 30)} size="second" tone="gilt" bold text="进阶" />
      <label var="jueWeiDesc" {...place(48, 4, 236, 30)} size="note" />
      <Progress var="jueWeiBoxProgress" x={0} y={35} width={200} text="jueWeiProLab" />
      <picture var="jueWeiIcon" {...place(210, 29, 32, 32)} />
      <label var="max" {...place(0, 0, 260, 64)} size="second" tone="gilt" text="已至最高爵位" />
    </box>
    <RedDot var="imgTipJuewei" right={304} top={0} />
  </box>
);

/** The city that the player lands in: islands with a building for each large feature, and entries at both sides. */
export default (
  <Overlay decoration="天地栏" ground="ink" loadList={PICTURES.join()}>
    <box var="boxSysMap" left={0} right={0} top={0} bottom={0} hitArea={[0, 0, 750, 2000]}>
      <picture var="imgScrollBg3" skin={SKY} x={0} top={0} bottom={0} width={2000} />
      <box var="boxScroll4" x={0} y={0} mouseEnabled={false}>
        <box var="boxCranes">
          <picture name="model" skin="city-cranes" anchorX={0.5} anchorY={0.5} x={90} y={230} />
          <box name="path0" x={90} y={230} />
          <box name="path1" x={620} y={120} />
          <box name="path2" x={1180} y={260} />
          <box name="path3" x={520} y={200} />
        </box>
      </box>
      <box var="boxScroll1" x={0} bottom={0} height={1334} mouseEnabled={false}>
        <picture skin={HILLS} x={-188} y={0} width={2000} height={1334} />
      </box>
      <box var="boxScroll2" x={0} bottom={0} height={1334} mouseEnabled={false}>
        <Cloud x={180} y={560} drift={120} time={40} />
        <Cloud x={760} y={740} drift={-140} time={46} kind="wisp" />
        <Cloud x={1290} y={520} drift={110} time={38} />
      </box>
      <box var="imgSysMap" x={-625} y={0} width={2000} height={1334}>
        <picture skin={WAYS} {...place(...cityWays.place)} mouseEnabled={false} />
        {Object.values(citySites).map((site, i) => (
          <Isle site={site} number={i} />
        ))}
        {nearestFirst.map((place) => (
          <Site {...place} />
        ))}
      </box>
      <box var="boxScroll3" x={0} bottom={0} height={1334} mouseEnabled={false}>
        <Cloud x={60} y={1130} drift={90} time={34} />
        <Cloud x={430} y={1150} drift={-70} time={42} kind="wisp" />
        <Cloud x={720} y={1110} drift={-110} time={38} />
        <Cloud x={1120} y={1140} drift={80} time={44} />
        <Cloud x={1480} y={1120} drift={-90} time={36} kind="wisp" />
        <Cloud x={1800} y={1135} drift={100} time={40} />
      </box>
    </box>
    <CityNotices name="notices" right={6} top={68} width={408} height={64} mouseThrough>
      <box {...whole} mouseThrough>
        <box var="boxMainTask" {...place(0, 0, 408, 64)} mouseThrough />
      </box>
      <box {...whole} mouseThrough>
        <box var="boxYuGao" {...place(0, 0, 408, 64)} mouseThrough />
      </box>
      <box {...whole} mouseThrough>
        <box var="boxNextDoor" {...place(0, 0, 408, 64)} mouseThrough />
      </box>
      <box {...whole} mouseThrough>
        <Nobility />
      </box>
    </CityNotices>
    <Button var="btnAddLogin" skin="btn-round" left={124} top={150} width={88} height={88}>
      <picture var="imgAddLogin" x={15} y={10} width={58} height={58} />
      <EntryName text="登录礼" />
      <RedDot var="imgTipAddLogin" />
    </Button>
    <picture var="imgReward" right={14} bottom={424} width={88} height={88} />
    <picture var="imgUnfolded" skin="card-dark" left={2} top={134} alpha={0.92} visible={false} mouseEnabled />
    <IconColumns var="boxLT1" left={14} top={150} mouseThrough />
    <Button var="btnFold2" dot="imgTipFold" skin="btn-arrow" left={22} top={738} visible={false} />
    <IconColumns var="boxRT1" right={14} top={150} width={88} mouseThrough>
      <Entry name="btnMail" skin="entry-mail" label="邮件" dot="imgTipMail" count="labMail" />
      <Entry name="btnFriend" skin="entry-friends" label="道友" dot="imgTipFriend" locks />
      <Entry name="btnRank" skin="entry-rank" label="榜单" dot="imgTipRank" locks />
      <Entry name="btnDailyTask" skin="entry-tasks" label="课业" dot="imgTipDailyTask" locks />
    </IconColumns>
    {/* Something waits in a building beyond that edge. */}
    <Edge name="btnWest" left={2} turned />
    <Edge name="btnEast" right={2} />
    <box var="boxLimit" right={14} top={614} width={88} height={100} mouseThrough />
    <box var="boxRB" left={14} right={14} bottom={156} height={194} mouseThrough visible={false}>
      <Button var="btnExpend" dot="imgTipExpend" skin="btn-arrow" right={2} bottom={0} />
      <Row live align="none" var="boxLD" right={96} bottom={-34} height={88} gap={28}>
        <Tool name="btnStageRank" skin="entry-strong" label="变强" />
        <Tool name="btnFmt" skin="entry-lineup" label="阵容" />
        <Tool name="btnVideo" skin="entry-video" label="录像" dot="imgTipVideo" />
        <Tool name="btnActNotice" skin="entry-events" label="预告" />
        <Tool name="btnGameClub" skin="entry-friends" label="游戏圈" dot="tipGameClub" />
        <Tool name="btnRecord" skin="entry-video" label="录屏" dot="imgTipRecord" />
        <Tool name="boxAdEff" skin="entry-welfare" label="通关礼" />
      </Row>
    </box>
    <box var="boxChat" left={12} bottom={150} width={640} height={84} hitArea={[0, 0, 640, 84]}>
      <picture skin="toast" x={18} y={14} width={620} height={60} />
      <label
        var="labChat"
        x={96}
        y={14}
        width={460}
        height={60}
        ground="ink"
        size="second"
        tone="soft"
        text="和道友说句话"
      />
      <picture skin="entry-chat" x={0} y={2} width={80} height={80} />
      <RedDot var="imgTipChat1" right={560} top={-4} />
    </box>
  </Overlay>
);
