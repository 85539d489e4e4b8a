/*
 * Greets the user at their site and lets them choose a language before they start.
 * LanguageTileList only changes the choice held by `useLanguageChoice`; the button applies it and
 * then opens the order module.
 */
import { useNavigate } from 'react-router'
import { SiteWelcomeIllustration } from '@/assets/illustrations/SiteWelcomeIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths as orderPaths } from '@/modules/Order/config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useLanguageChoice } from '../../hooks/useLanguageChoice'
import { useSite } from '../../hooks/useSite'
import { LanguageTileList } from './LanguageTileList'

export default function WelcomePage() {
  const label = useCoreTranslation('WelcomePage')
  const navigate = useNavigate()
  const { code, setCode, apply, isApplying } = useLanguageChoice()

  // The navigation waits for `apply`, so the order module isn't opened before the language is
  // dealt with. If `apply` rejects, the user stays here.
  async function begin() {
    await apply()
    navigate(orderPaths.Module)
  }
  return (
    <NoticePage
      withNavBar={false}
      withTitleBar={false}
      img={<SiteWelcomeIllustration />}
      title={label('Ref: Welcome to', { replace: { site_name: useSite()?.name ?? '' } })}
      actions={[{ label: label('Ref: Begin'), action: begin, loading: isApplying }]}
    >
      <LanguageTileList language={code} setLanguage={setCode} />
    </NoticePage>
  )
}
