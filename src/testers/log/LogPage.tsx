import { entryText } from '../../monitoring/entryText';
import { monitoringLog } from '../../monitoring/log';
import { Button } from '../../ui/Button';
import { RoomPage } from '../RoomPage';
import css from './LogPage.module.css';
import { copyMonitoringLog } from './monitoring';

/** What happened lately, the newest first. */
export function LogPage() {
  return (
    <RoomPage title="Log">
      <Button onClick={() => void copyMonitoringLog()}>Copy Log</Button>
      {monitoringLog.entries.value.toReversed().map((entry, i) => (
        <pre key={i} class={css.entry}>
          {entryText(entry)}
        </pre>
      ))}
    </RoomPage>
  );
}
