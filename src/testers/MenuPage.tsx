import list from '../profile/settings/SettingsPage.module.css';
import { rows } from './menu';
import { RoomPage } from './RoomPage';

export function MenuPage() {
  const groups = new Set(rows.map(({ group }) => group));
  return (
    <RoomPage title="Testers">
      {[...groups].map(group => (
        <section key={group} class={list.section}>
          <h2 class={list.heading}>{group}</h2>
          {rows
            .filter(row => row.group === group)
            .map(({ name, run }) => (
              <button key={name} type="button" class={list.row} onClick={() => void run()}>
                {name}
              </button>
            ))}
        </section>
      ))}
    </RoomPage>
  );
}
