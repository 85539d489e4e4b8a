/*
 * Shows an error notice, either as a component with texts and actions from its props or as the
 * target of a redirect that carries its text in the navigation state. `ServiceNotFound` uses it in
 * the second way.
 */
import { useLocation, useNavigate } from 'react-router'
import type { ButtonLook } from '@/components/atoms/Button/Button'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths } from '../../config'
import { getErrors } from '../../helpers/errorTexts'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

interface GenericErrorPageProps {
  title?: string
  errors?: string[]
  actions?: { label: string; action: () => void; look?: ButtonLook }[]
  withNavbar?: boolean
}

/** Shows the texts of the error codes, or else the `errorBody` from the navigation state. */
export default function GenericErrorPage({
  title,
  errors,
  actions,
  withNavbar = true,
}: GenericErrorPageProps) {
  const label = useCoreTranslation('GenericErrorPage')
  const navigate = useNavigate()
  // The state is null when the page is opened without one, and destructuring null would throw.
  const { errorBody } = (useLocation().state ?? {}) as { errorBody?: string }
  // Two texts "A." and "B." become "A. B.". An empty `errorBody` is still shown, as `??` only
  // skips null and undefined.
  const content = getErrors(errors, label)?.join(' ') ?? errorBody ?? label('Ref: Generic Error Body')
  // Only used if the caller passes no actions; an empty list leaves the page without buttons.
  const goHome = {
    label: label('Go to home'),
    action: () => navigate(pagePaths.Home),
    look: 'secondary' as const,
  }
  return (
    <NoticePage
      id="generic-error"
      type={NoticeType.ERROR}
      hideAllWidgets
      withNavBar={withNavbar}
      tabTitle={label('Ref: TabTitle')}
      title={title ?? label('Ref: Generic Error Title', { textTransform: 'capitalize' })}
      content={content}
      actions={actions ?? [goHome]}
    />
  )
}
