import { formatNumber, t } from '../data/texts';
import { ProfilePicture } from '../profile/ProfilePicture';
import { profile } from '../profile/profile';
import { Icon } from '../ui/art/icons/Icon';
import { FitText } from '../ui/FitText';
import { placesUpIn, rowsOf, sort } from './board';
import { Figures } from './Figures';
import { rankOrdinal } from './model/ordinal';
import type { Measure, Row } from './model/ranking';
import css from './OwnCard.module.css';
import { Stone } from './Stone';

interface Props {
  row: Row;
  measure: Measure;
  testId: string;
}

/** The user's place, in the one colour that no other card has. */
export function OwnCard({ row, measure, testId }: Props) {
  const next = rowsOf(measure)[row.rank - 2];
  const up = placesUpIn(measure);
  const figure = sort.value === 'score' ? 'score' : 'levels';
  return (
    <span class={css.card} aria-hidden="true">
      <Stone rank={row.rank} isOwn />
      <ProfilePicture picture={profile.value} class={css.picture} />
      <span class={css.who}>
        <b>
          <FitText minFontSize={11} testId={`${testId}Name`}>
            {profile.value.userName}
          </FitText>
        </b>
        {next && (
          <small>
            {t('leaderboardNextPlace', {
              count: formatNumber(next[figure] - row[figure] + 1),
              rank: rankOrdinal(next.rank),
            })}
          </small>
        )}
      </span>
      <Figures {...row} testId={testId} />
      <em class={css.you} data-testid={`${testId}CurrentUserBadge`}>
        {t('iqTestResultScreenFamousPeopleYou')}
        {up > 0 && (
          <span class={css.up} data-testid={`${testId}PlacesUp`}>
            <Icon name="arrowUp" />
            {formatNumber(up)}
          </span>
        )}
      </em>
    </span>
  );
}
