import { RoomPage } from '../RoomPage';
import { Rows } from '../Rows';
import { onboardingRows } from './data';

export function OnboardingsPage() {
  return (
    <RoomPage title="Into an onboarding">
      <Rows rows={onboardingRows} />
    </RoomPage>
  );
}
