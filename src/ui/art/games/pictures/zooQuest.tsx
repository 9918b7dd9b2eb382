import Koala from '~icons/fluent-emoji-flat/koala';
import Lion from '~icons/fluent-emoji-flat/lion';
import Panda from '~icons/fluent-emoji-flat/panda';

export default () => (
  <>
    <Panda x="7" y="11" width="44" height="44" />
    <Koala x="49" y="11" width="44" height="44" />
    <Lion x="20" y="32" width="60" height="60" />
  </>
);
