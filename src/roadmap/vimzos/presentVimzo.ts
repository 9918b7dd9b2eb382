import { push } from '../../navigation/navigator';
import type { PathVimzo } from '../model/vimzos';

/** Opens a Vimzo's page. One that was won before isn't news. */
export const presentVimzo = ({ type, onIslands }: PathVimzo, isNew: boolean): Promise<unknown> =>
  push('/vimzoUnlocked', { vimzoTypeEnum: type, isRoadmapVersionSegments: onIslands, isNew });
