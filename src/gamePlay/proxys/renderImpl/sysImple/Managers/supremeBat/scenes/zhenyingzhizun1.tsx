import { ArtWords, Button, Door, FirstPrize, Foot, Help, OnStage, Page, place, whole } from '#kit';
import { CampSign } from './_camps';

/** Signing up for the player's camp. */
export default (
  <Page height={1040}>
    <box grow mouseThrough>
      <box {...whole} bottom={480} ground="ink" mouseThrough>
        <OnStage art="championStage" />
        <CampSign x={28} y={28} side={96} />
        <label var="labCamp1" {...place(140, 30, 300, 48)} size="title" brush tone="title" outline="dark" />
        <ArtWords var="labCamp2" {...place(140, 84, 480, 30)} />
        <Help var="btnIntro" x={596} y={24} />
        <picture skin="frame" left={-4} right={-4} top={-4} bottom={-4} mouseThrough />
      </box>
      <Foot>
        <picture var="boxTime" skin="card" {...place(0, 584, 678, 100)}>
          <label var="labWait" {...place(120, 30, 160, 40)} size="name" tone="soft" textAlign="right" text="距开赛" />
          <label var="timeLeft" {...place(300, 26, 300, 48)} size="head" bold tone="notice" />
        </picture>
        <label
          var="boxTip"
          {...place(0, 700, 678, 32)}
          tone="soft"
          textAlign="center"
          text="已经替你报上名，开场前记得布阵"
          visible={false}
        />
        <picture var="boxPrize" skin="card" {...place(0, 698, 678, 156)} visible={false}>
          <FirstPrize title="至尊可得" list="listPrize" x={99} y={16} />
        </picture>
        <Button var="btnEntry" x={199} y={752} width={280} />
        <Door var="btnLineup" x={180} y={880} mark="mark-defence" label="布阵" />
        <Door var="btnRank" x={301} y={880} mark="mark-rank" label="榜单" />
        <Door var="btnRwd" x={422} y={880} mark="chest" label="奖励" />
      </Foot>
    </box>
  </Page>
);
