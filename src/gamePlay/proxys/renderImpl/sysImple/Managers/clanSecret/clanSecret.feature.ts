import { feature } from '#game';
import { ClanSecretField } from './ClanSecretField';
import { ClanSecretManager } from './ClanSecretManager';
import { ClanSecretRank } from './ClanSecretRank';

export default feature({
  managers: { clanSecret: ClanSecretManager, clanSecretRank: ClanSecretRank, clanSecretField: ClanSecretField },
});
