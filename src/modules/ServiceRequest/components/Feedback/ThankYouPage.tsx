/*
 * Builds a notice of success with two ways on: home, or back to the request that was rated. The
 * caller chooses the texts through its label function, while the paths are settled here.
 */
import { useNavigate } from 'react-router'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import type { Label } from '@/helpers/hooks/useLabel'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { getRequestPath } from '../../helpers/getRequestPath'

interface ThankYouPageProps {
  /**
   * Has to know "thank you", "Ref: Body" and "Back to this service request" besides the homeKey.
   */
  label: Label
  /** The key of the text that leads home. */
  homeKey: string
}

/** Thanks for a rating. */
export function ThankYouPage({ label, homeKey }: ThankYouPageProps) {
  const navigate = useNavigate()
  // Read from the route and not from the props, so the page has to be rendered under a path with
  // an id.
  const { id } = usePathParams<'id'>()
  const title = label('thank you', { textTransform: 'capitalize' })
  return (
    <NoticePage
      type={NoticeType.SUCCESS}
      title={title}
      tabTitle={title}
      content={label('Ref: Body')}
      actions={[
        {
          label: label(homeKey, { textTransform: 'capitalize' }),
          action: () => navigate(corePaths.Home),
        },
        {
          label: label('Back to this service request'),
          action: () => navigate(getRequestPath('Details', id)),
        },
      ]}
    />
  )
}
