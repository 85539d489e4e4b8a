import { useLocation } from 'react-router'
import { WhatsNewIllustration } from '@/assets/illustrations/WhatsNewIllustration'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { history } from '@/helpers/history'
import { useTutorialPager } from '@/helpers/hooks/useTutorialPager'
import { getTutorialReturnPath } from '../../helpers/tutorialDetour'
import { saveSRTutorial } from '../../helpers/tutorialState'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'

const pages = [
  {
    image: <WhatsNewIllustration width={344} height={344} />,
    title: 'Ref: Tutorial: title',
    body: 'Ref: Tutorial: body',
    tabTitle: 'Ref: Tutorial: tabname',
  },
]

const viewTutorials = () => saveSRTutorial({ lastDisplayed: new Date().toISOString() })

/** Tells new users what requests are for, and then leads to where they were going. */
export default function Tutorials() {
  const label = useServiceRequestTranslation('Tutorials')
  const { search } = useLocation()
  const redirectTo = getTutorialReturnPath(search)
  const { index, actions } = useTutorialPager({ content: pages, viewTutorials, redirectTo, history, label })

  const page = pages[index]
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
