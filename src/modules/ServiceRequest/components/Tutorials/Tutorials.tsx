/*
 * Connects the general tutorial page to this module's tutorial and its 'Tutorials' texts; the
 * default export is the screen.
 */
import { TutorialPage } from '@/components/templates/Tutorial/TutorialPage'
import { tutorial } from '../../helpers/tutorial'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'

export default function Tutorials() {
  return <TutorialPage tutorial={tutorial} label={useServiceRequestTranslation('Tutorials')} />
}
