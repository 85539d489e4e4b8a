import { TutorialPage } from '@/components/templates/Tutorial/TutorialPage'
import { tutorial } from '../../helpers/tutorial'
import { useServiceRequestLightTranslation } from '../../hooks/useServiceRequestLightTranslation'

/** Tells new users what requests are for. */
export default function Tutorials() {
  return <TutorialPage tutorial={tutorial} label={useServiceRequestLightTranslation('Tutorials')} />
}
