import type { ImageRequireSource } from 'react-native'
import manifest from '@/assets/images/splash-manifest.json'

type Picture = ImageRequireSource

/** Images bundled with the app. Each one is loaded when its getter is first read. */
export const images = {
  get additionalServicesPricing(): Picture {
    return require('@/assets/images/additional_services_pricing.png')
  },
  get avatar(): Picture {
    return require('@/assets/images/avatar.png')
  },
  get avatarDepartmentDefault(): Picture {
    return require('@/assets/images/avatar_department_default.png')
  },
  get blankIcon(): Picture {
    return require('@/assets/images/blank_icon.png')
  },
  get celebrate(): Picture {
    return require('@/assets/images/celebrate.png')
  },
  get cheer(): Picture {
    return require('@/assets/images/cheer.png')
  },
  get coverBannerDefault(): Picture {
    return require('@/assets/images/cover_banner_default.png')
  },
  get curious(): Picture {
    return require('@/assets/images/curious.png')
  },
  get documentPlaceholder(): Picture {
    return require('@/assets/images/document-placeholder.png')
  },
  get eventDetail(): Picture {
    return require('@/assets/images/event_detail.png')
  },
  get gifIcon(): Picture {
    return require('@/assets/images/gif_icon.png')
  },
  get haha(): Picture {
    return require('@/assets/images/haha.png')
  },
  get imageNewDefault(): Picture {
    return require('@/assets/images/image_new_default.png')
  },
  get imageNotFound(): Picture {
    return require('@/assets/images/image-not-found.png')
  },
  get imagePlaceholder(): Picture {
    return require('@/assets/images/image_placeholder.png')
  },
  get insightful(): Picture {
    return require('@/assets/images/insightful.png')
  },
  get lifeAtOrvexBackground(): Picture {
    return require('@/assets/images/life_at_orvex_background.png')
  },
  get like(): Picture {
    return require('@/assets/images/like.png')
  },
  get logInBackground(): Picture {
    return require('@/assets/images/logIn_background.jpeg')
  },
  get logo(): Picture {
    return require('@/assets/images/logo.png')
  },
  get love(): Picture {
    return require('@/assets/images/love.png')
  },
  /**
   * Background colour and logo size of the native splash screen, which the app's own splash screen replaces.
   */
  manifest,
  get orvexSloganIcon(): Picture {
    return require('@/assets/images/orvex_slogan_icon.png')
  },
  get spinner(): Picture {
    return require('@/assets/images/spinner.png')
  },
  get star(): Picture {
    return require('@/assets/images/star.png')
  },
  get wow(): Picture {
    return require('@/assets/images/wow.png')
  },
}
