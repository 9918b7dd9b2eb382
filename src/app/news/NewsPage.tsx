import type { PageProps } from '../pages';
import { NewLevels } from './NewLevels';
import { NewScores } from './NewScores';

/** What a version has brought, for those who were here before it. */
export default function NewsPage({ page }: PageProps) {
  return page.name === '/scoreMigration' ? <NewScores /> : <NewLevels scope={page.scope} />;
}
