/*
 * Shows the module's tutorial as a page of its own, with labels from the module's translations.
 */
import { TutorialPage } from '@/components/templates/Tutorial/TutorialPage'
import { tutorial } from '../../helpers/tutorial'
import { useServiceRequestLightTranslation } from '../../hooks/useServiceRequestLightTranslation'

export default function Tutorials() {
  return <TutorialPage tutorial={tutorial} label={useServiceRequestLightTranslation('Tutorials')} />
}
