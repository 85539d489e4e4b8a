import { RouteLink } from '@/components/atoms/Link/RouteLink'
import { useSite } from '@/modules/Core/hooks/useSite'
import { pagePaths } from '../../config'
import { useSiteTranslation } from '../../hooks/useSiteTranslation'

interface SwitchSiteProps {
  /** Says which site the page is about. "{site name}" is replaced. */
  sentence: string
  /** The path to return to after the switch. */
  redirectTo: string
}

export default function SwitchSite({ sentence, redirectTo }: SwitchSiteProps) {
  const label = useSiteTranslation('SwitchSite')
  const name = useSite({ throwWhenNoActiveSite: true })?.name ?? ''
  return (
    <p>
      {sentence.replace('{site name}', () => name)}{' '}
      {label('Not on {site name}?', { replace: { 'site name': name } })}{' '}
      <RouteLink to={pagePaths.Module} state={{ onSwitchSitePath: redirectTo }} className="bodyMBold">
        {label('Switch site')}
      </RouteLink>
    </p>
  )
}
