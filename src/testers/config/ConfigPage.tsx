import { lastDocument } from '../../config/load';
import { RoomPage } from '../RoomPage';
import css from './ConfigPage.module.css';

/** The configuration as it was last served. */
export function ConfigPage() {
  return (
    <RoomPage title="Configuration">
      <pre class={css.document}>{JSON.stringify(lastDocument.value, null, 2)}</pre>
    </RoomPage>
  );
}
