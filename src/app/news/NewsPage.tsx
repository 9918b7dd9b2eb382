import type { PageProps } from '../pages';
import { NewLevels } from './NewLevels';
import { NewScores } from './NewScores';

export default function NewsPage({ page }: PageProps) {
  return page.name === '/scoreMigration' ? <NewScores /> : <NewLevels scope={page.scope} />;
}
