import { RouteLink } from '@/components/atoms/Link/RouteLink'
import { useSite } from '@/modules/Core/hooks/useSite'
import { pagePaths } from '../../config'
import { useSiteTranslation } from '../../hooks/useSiteTranslation'

interface SwitchSiteProps {
  /** Says for which site the page speaks; "{site name}" stands for its name. */
  sentence: string
  /** Where to come back to with another site. */
  redirectTo: string
}

/** Tells for which site a page speaks, and leads to the choice of another. */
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
