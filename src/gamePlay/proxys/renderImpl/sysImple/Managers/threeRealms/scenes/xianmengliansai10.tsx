import { RoundButton } from '#kit';
import { WarGate } from './_entrance';

/** The entrance of the war between guilds. */
export default (
  <WarGate title="三界战" picture="ui/threeRealms/realmsPass.webp">
    <picture skin="sign" x={225} y={128} width={300} height={56}>
      <label
        var="labSeason"
        left={0}
        right={0}
        top={0}
        bottom={0}
        size="name"
        bold
        tone="title"
        ground="ink"
        textAlign="center"
      />
    </picture>
    <RoundButton var="btnRace" picture="mark-limited" label="赛程" x={640} y={190} />
    <RoundButton var="btnRwd" picture="chest" label="奖励" x={640} y={320} />
    <RoundButton var="btnHonor" picture="mark-rank" label="荣誉" x={640} y={450} />
    <RoundButton var="btnList" picture="mark-record" label="名单" x={26} y={190} />
    <RoundButton var="seasonBtn" picture="mark-war" label="赛季" x={26} y={320} />
  </WarGate>
);
