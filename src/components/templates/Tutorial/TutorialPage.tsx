/*
 * Shows the pages of an introduction one at a time. `useTutorialPager` supplies the index of the
 * current page and its buttons, and the component looks that page up in `pages` and translates its
 * keys. The page to open afterwards comes from the query of the address, where `TutorialFirst` had
 * it written by `getPath`.
 */
import { useLocation } from 'react-router'
import { WhatsNewIllustration } from '@/assets/illustrations/WhatsNewIllustration'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { Tutorial } from '@/helpers/createTutorial'
import { history } from '@/helpers/history'
import type { Label } from '@/helpers/hooks/useLabel'
import { useTutorialPager } from '@/helpers/hooks/useTutorialPager'

const pages = [
  {
    image: <WhatsNewIllustration width={344} height={344} />,
    title: 'Ref: Tutorial: title',
    body: 'Ref: Tutorial: body',
    tabTitle: 'Ref: Tutorial: tabname',
  },
]

interface TutorialPageProps {
  tutorial: Tutorial
  label: Label
}

/** Introduces a module to new users, and then opens the page that they were about to visit. */
export function TutorialPage({ tutorial, label }: TutorialPageProps) {
  const redirectTo = tutorial.getReturnPath(useLocation().search)
  // Only creates the callback. When a view is recorded is up to the pager, so drawing the page
  // stores nothing by itself here.
  const viewTutorials = () => tutorial.saveTutorial({ lastDisplayed: new Date().toISOString() })
  const { index, actions } = useTutorialPager({ content: pages, viewTutorials, redirectTo, history, label })

  const page = pages[index]
  // An index outside `pages`, such as 1 while there is one entry, gives undefined, and reading
  // `page.image` would throw.
  if (!page) return <LoadingPage />
  return (
    <NoticePage
      img={page.image}
      title={label(page.title)}
      content={label(page.body)}
      tabTitle={label(page.tabTitle)}
      actions={actions}
    />
  )
}
