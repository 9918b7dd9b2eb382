import { profile } from './profile';
import css from './UserName.module.css';

/** In any script: it begins where the texts around it do, and where it is too long, its own end is cut off. */
export const UserName = () => <bdi class={css.name}>{profile.value.userName}</bdi>;
