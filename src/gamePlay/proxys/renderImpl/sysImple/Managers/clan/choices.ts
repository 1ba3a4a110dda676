import { StrTools } from '#game';
import { TplParser } from '#src/game/resource/pattern/resource/templates/TplParser';

/** Global parameters whose texts hold the choices. */
const LEVELS = 198; // 入宗等级门槛的选项（在说明里）
const POWERS = 199; // 入宗战力门槛的选项（在说明里）
const AUTO = 1529; // 自动加入
const ASKED = 1530; // 需要审核
const LEVEL = 1532; // 级_
const LAST_LEVEL = 1538; // 级

/** What a guild may ask of those who want to join. */
export const joinChoices = () => {
  const [levels, powers] = [LEVELS, POWERS].map((id) => StrTools.splitAsInt(TplParser.getMe().getGpS(id), '|'));
  const { getLocalText } = StrTools;
  return {
    levels,
    powers,
    verify: [AUTO, ASKED].map((id) => getLocalText(id)),
    // The first text ends with the sign that parts them.
    levelNames: `${levels.join(getLocalText(LEVEL))}${getLocalText(LAST_LEVEL)}`.split('_'),
    powerNames: powers.map(String),
  };
};
