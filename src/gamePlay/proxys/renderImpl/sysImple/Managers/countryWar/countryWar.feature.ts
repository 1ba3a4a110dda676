import { FightRetCus, feature } from '#game';
import type { pbCountryWarFight } from '#netData';
import { CountryWarField } from './CountryWarField';
import { CountryWarManager } from './CountryWarManager';

export default feature({
  managers: { countryWar: CountryWarManager, countryWarField: CountryWarField },
  decoders: { '31.166': FightRetCus<pbCountryWarFight> },
});
