import { appInsights } from '@/appInsights'
import { history } from '@/helpers/history'

/** Until then, the page's title may not be set. */
const PAGE_VIEW_DELAY = 500

/** Tells the monitoring service of every page from the first one on, also of those that only redirect. */
export function reportPages() {
  appInsights.trackPageView({ uri: history.location.pathname })
  history.listen(({ pathname }) => {
    setTimeout(() => appInsights.trackPageView({ uri: pathname, name: document.title }), PAGE_VIEW_DELAY)
  })
}
