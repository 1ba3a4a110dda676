import { StrTools } from '#game';
import { TplParser } from '../../../../../../game/resource/pattern/resource/templates/TplParser';

/** Settings whose texts hold them. */
const [LEVELS, POWERS] = [198, 199];
const [AUTO, ASKED, LEVEL, LAST_LEVEL] = [1529, 1530, 1532, 1538];

/** What a guild may ask of those who want to join. */
export const joinChoices = () => {
  const [levels, powers] = [LEVELS, POWERS].map((id) => StrTools.splitAsInt(TplParser.getIns().getGpS(id), '|'));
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
