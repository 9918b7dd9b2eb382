import { bypassReviewParams } from '../../config/features';
import { defineQuestion } from './defineQuestion';

export const hearFrom = defineQuestion({
  name: 'hearFrom',
  title: 'onboardingHowDidYouHearVexaro',
  titleKey: 'onboardingHearFromQuestion',
  pose: 'lookUp',
  question: {
    optionKey: 'onboardingHearFromOption',
    choice: 'one',
    continuesAtOnce: () => !bypassReviewParams.value.addContinueOnHowDidYouDiscover,
    options: [
      { name: 'facebook', label: 'onboardingHearFacebook' },
      { name: 'tiktok', label: 'onboardingHearTiktok' },
      { name: 'instagram', label: 'onboardingHearInstagram' },
      { name: 'friendsOrFamily', label: 'onboardingHearFriendsOrFamily' },
      { name: 'adInOtherApps', label: 'onboardingHearAdInOtherApps' },
      { name: 'other', label: 'onboardingHearOther' },
    ],
  },
});
