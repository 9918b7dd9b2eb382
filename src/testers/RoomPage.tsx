import type { ComponentChildren } from 'preact';
import { pop } from '../navigation/navigator';
import { ListPage } from '../profile/settings/ListPage';
import css from './RoomPage.module.css';

interface Props {
  title: string;
  children: ComponentChildren;
}

/** A page of the room. It speaks English whatever the app does. */
export function RoomPage({ title, children }: Props) {
  return (
    <div class={css.room} lang="en" dir="ltr">
      <ListPage title={title} onBack={() => pop()}>
        {children}
      </ListPage>
    </div>
  );
}
