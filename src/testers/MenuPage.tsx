import { rows } from './menu';
import { RoomPage } from './RoomPage';
import { Rows } from './Rows';

export function MenuPage() {
  return (
    <RoomPage title="Testers">
      <Rows rows={rows} />
    </RoomPage>
  );
}
