import { bypassReviewParams } from '../../config/features';
import { ask } from './ask';

export const hearFrom = ask({
  name: 'hearFrom',
  title: 'onboardingHowDidYouHearVexaro',
  titleKey: 'onboardingHearFromQuestion',
  pose: 'lookUp',
  question: {
    optionKey: 'onboardingHearFromOption',
    choice: 'one',
    goesOnByItself: () => !bypassReviewParams.value.addContinueOnHowDidYouDiscover,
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
