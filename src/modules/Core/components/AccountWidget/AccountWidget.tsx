/*
 * Puts a link to the account page into the title bar, or nothing when `hide` is set.
 */
import { AccountIcon } from '@/assets/icons/legacy/AccountIcon'
import { TitleBar } from '@/components/templates/TitleBar/TitleBar'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

export function AccountWidget({ hide = false }: { hide?: boolean }) {
  const label = useCoreTranslation('AccountWidget')
  // Follows the hook, so `hide` may change between renders.
  if (hide) return null
  return (
    <TitleBar.Widget
      label={label}
      labelKey="Account"
      Icon={AccountIcon}
      iconOnTheLeft
      linkTo={pagePaths.Account}
    />
  )
}
