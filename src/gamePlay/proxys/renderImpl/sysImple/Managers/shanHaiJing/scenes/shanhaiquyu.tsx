import { AtFoot, RoleBox, ShanHaiJingAreaMap } from '#classes';
import { Button, Progress, place, RedDot, WordButton, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';
import { Area, LOWER, Strength } from './_parts';

/** Its height: taller phones see more of the land. */
const SHEET = 460;

/** The land of a chapter. */
export default (
  <box width={750} height={1334} top={0} bottom={0} mouseThrough>
    <ShanHaiJingAreaMap var="boxLand" {...place(0, 0, 750, 778)} mouseThrough>
      <AtFoot share={LOWER} />
      <Area var="area0" x={300} y={148} />
      <Area var="area1" x={566} y={370} />
      <Area var="area2" x={300} y={586} />
      <Area var="area3" x={34} y={370} />
      <box var="boxMe" x={375} y={488} width={1} height={1} mouseThrough>
        <box var="boxRole" x={0} y={0} width={1} height={1} scaleX={0.62} scaleY={0.62}>
          <RoleBox />
        </box>
      </box>
    </ShanHaiJingAreaMap>
    <box var="imgAutoTraveling" {...place(270, 540, 210, 44)} ground="ink" visible={false}>
      <AtFoot share={LOWER} />
      <picture skin="pill-lit" {...whole} />
      <label {...whole} size="second" bold textAlign="center" text="自动游历中" />
    </box>
    <box left={0} right={0} bottom={96} height={SHEET} mouseThrough>
      <picture skin="panel" {...whole} mouseEnabled />
      <label var="labExplored" {...place(44, 36, 180, 36)} size="name" bold />
      <Progress var="progExplored" skin="progress-gold" {...place(220, 42, 400, 24)} />
      <WordButton var="btnTips" label="图志" {...place(642, 18, 72, 72)} />
      <picture skin="card" {...place(36, 100, 332, 142)}>
        <label {...place(18, 10, 290, 28)} size="second" tone="soft" text="每次游历可得" />
        <list
          var="listRwd"
          cell={rewardCell}
          columns={4}
          rows={1}
          gapX={10}
          {...place(18, 50, 382, 88)}
          scaleX={0.76}
          scaleY={0.76}
        />
      </picture>
      <picture skin="card" {...place(382, 100, 332, 142)}>
        <label {...place(18, 10, 290, 28)} size="second" tone="soft" text="奇遇另有" />
        <list
          var="listSpRwd"
          cell={rewardCell}
          columns={4}
          rows={1}
          gapX={10}
          {...place(18, 50, 382, 88)}
          scaleX={0.76}
          scaleY={0.76}
        />
      </picture>
      <Strength {...place(44, 270, 214, 48)} />
      <label {...place(274, 276, 430, 36)} size="second" tone="soft" text="每6分钟恢复1点，每次游历用10点" />
      <Button var="btnTequan" kind="gold" label="山海特权" {...place(36, 338, 210, 80)} />
      <Button var="btnSweep" kind="mist" label="自动游历" {...place(262, 338, 210, 80)}>
        <RedDot var="sweepTip" />
      </Button>
      <Button var="btnGo" label="游历" {...place(488, 338, 226, 80)} dot="imgTravelTip" />
    </box>
  </box>
);
