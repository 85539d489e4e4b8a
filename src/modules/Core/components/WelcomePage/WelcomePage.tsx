import { useState } from 'react'
import { useNavigate } from 'react-router'
import { SiteWelcomeIllustration } from '@/assets/illustrations/SiteWelcomeIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths as orderPaths } from '@/modules/Order/config'
import { useAppDispatch } from '@/store/hooks'
import { applyLanguage } from '../../actions/language'
import { useUpdateUserContextMutation } from '../../api/account/userContextApi'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useLanguage } from '../../hooks/useLanguage'
import { useSite } from '../../hooks/useSite'
import { LanguageTileList } from './LanguageTileList'

/** Greets a user at their site and asks for their language. */
export default function WelcomePage() {
  const label = useCoreTranslation('WelcomePage')
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const { currentLanguageCode } = useLanguage()
  const [languageCode, setLanguageCode] = useState(currentLanguageCode)
  const [updateUserContext, { isLoading }] = useUpdateUserContextMutation()

  async function begin() {
    await updateUserContext({ preferredLanguageCode: languageCode })
    dispatch(applyLanguage({ code: languageCode, isUserSelected: true }))
    navigate(orderPaths.Module)
  }
  return (
    <NoticePage
      withNavBar={false}
      withTitleBar={false}
      img={<SiteWelcomeIllustration />}
      title={label('Ref: Welcome to', { replace: { site_name: useSite()?.name ?? '' } })}
      actions={[{ label: label('Ref: Begin'), action: begin, loading: isLoading }]}
    >
      <LanguageTileList language={languageCode} setLanguage={setLanguageCode} />
    </NoticePage>
  )
}
