import { VimzoFace } from '../../vimzo/VimzoFace';

export default () => <VimzoFace />;
