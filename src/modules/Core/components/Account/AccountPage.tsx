/*
 * Shows the user's details and settings as two lists of rows, with the account actions and version
 * information. The data comes from several queries and hooks, and `generateMyInfo` and
 * `generateSettings` turn it into rows. The phone dialog shares its input with the row that opens
 * it, through `phoneInput`.
 */
import { Card } from '@/components/molecules/Card/Card'
import { List } from '@/components/molecules/List/List'
import { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useAppSelector } from '@/store/hooks'
import { useGetIdentityContextQuery } from '../../api/account/accountApi'
import { useGetAccountUserContextQuery } from '../../api/account/userContextApi'
import { legalDocTypeNamesToCodeMap, pagePaths } from '../../config'
import { isSSOUser } from '../../helpers/onboardingHelpers'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useLanguage } from '../../hooks/useLanguage'
import { useLegalDocAndAcknowledgments } from '../../hooks/useLegalDocAndAcknowledgments'
import { useSite } from '../../hooks/useSite'
import { AccountActions } from './AccountActions'
import { generateMyInfo, generateSettings } from './accountRows'
import { AccountTemplate } from './AccountTemplate'
import { openCookieSettings } from './openCookieSettings'
import { PhoneModal } from './PhoneModal'
import { VersionInfo } from './VersionInfo'

/**
 * Gives false while the records are still undefined, so a row that depends on them stays off until
 * they have loaded.
 */
const hasType = (records: { type: { value?: number } }[] | undefined, code: number) =>
  Boolean(records?.some(({ type }) => type.value === code))

export default function AccountPage() {
  const label = useCoreTranslation('AccountPage')
  const { isGuest } = useLoginStatus()
  const storedUser = useAppSelector(state => state.Core.user)
  // The user from the store stands in as long as the query has no data, so the page has something
  // to show at once.
  const { data: account = storedUser } = useGetAccountUserContextQuery({})
  const username = account.email ?? ''
  // The identity is looked up by email, so the query waits until there is one. Until it answers,
  // `identity` is undefined.
  const { data: identity } = useGetIdentityContextQuery({ username }, { skip: !username })
  const { legalDocuments, acknowledgements } = useLegalDocAndAcknowledgments()
  const { currentLanguage } = useLanguage()
  const siteName = useSite()?.name
  // The input is held here and not in the dialog, because the row below starts it and `PhoneModal`
  // works on it.
  const phoneInput = useKeptInput<{ mobile: string }>(pagePaths.Account)

  const information = generateMyInfo({
    account,
    label,
    isGuest,
    siteName,
    // Starts the input with the present number, or with an empty text if the account has none.
    openPhoneModal: () => phoneInput.change({ mobile: account.mobile ?? '' }),
  })
  // Imprint and terms of sale are found in different lists: the first among the legal documents,
  // the second among those the user has acknowledged.
  const settings = generateSettings({
    label,
    isGuest,
    isSSOUser: isSSOUser(identity),
    languageName: currentLanguage?.name,
    hasImprint: hasType(legalDocuments, legalDocTypeNamesToCodeMap.imprint),
    hasAcknowledgedTermsOfSale: hasType(acknowledgements, legalDocTypeNamesToCodeMap.terms_of_sales),
    // `void` drops the promise, as the row's handler does not wait for the settings to open.
    openCookieSettings: () => void openCookieSettings(),
  })
  return (
    <AccountTemplate
      title={label('Ref: Page title')}
      hasBackLink={false}
      actions={<AccountActions isGuest={isGuest} />}
    >
      <Card title={{ children: label('Ref: My Information') }}>
        <List items={information} />
      </Card>
      <Card title={{ children: label('Ref: Settings') }}>
        <List items={settings} />
      </Card>
      <VersionInfo />
      <PhoneModal input={phoneInput} />
    </AccountTemplate>
  )
}
