import { START_UP_PATIENCE } from '@/config/constants'
import { getAppDisplayName } from '@/helpers/misc/brand'
import { inTime } from '@/helpers/misc/wait'
import { i18n } from '@/languages/i18n'
import { moduleId } from '@/modules/Core/config'
import { applyTheme } from '@/modules/Core/theme/theme'
import type { AppStore } from '@/store/types'

/** Applies the site's theme, the brand's name and the user's language before the first render. */
export async function applyThemeAndTexts(store: AppStore) {
  const { Core, Shared } = store.getState()
  const { currentLanguageCode } = Shared.language
  document.title = getAppDisplayName()
  applyTheme(Core.context.theme?.settings)
  const texts = Promise.all([i18n.changeLanguage(currentLanguageCode), i18n.loadNamespace(moduleId)])
  await inTime(texts, START_UP_PATIENCE)
}
