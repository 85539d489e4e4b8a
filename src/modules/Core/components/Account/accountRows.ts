/*
 * Builds the row lists of the account page as plain data, without rendering anything. Both
 * generators take the facts about the user and the site as arguments and return list items that
 * lead somewhere through `path`, run something through `action`, or just show a `value`. A row
 * that doesn't apply stays in the array with `hide` set, so whoever shows the list must respect
 * that flag. Two facts are looked up here instead of being passed in: the phone setting, through
 * the module registry, and the terms of sale, through the page config.
 */
import { generatePath } from 'react-router'
import type { ListItem } from '@/components/molecules/List/types'
import type { Label } from '@/helpers/hooks/useLabel'
import { getSetupOption } from '@/helpers/getSetupOption'
import { SERVICE } from '@/modules/config/services'
import { getModuleRegistry } from '@/modules/registry'
import { legalDocType, pagePaths } from '../../config'
import type { moduleApi } from '../../moduleApi'
import { getAccountPageConfig } from '../../pageConfig'
import type { CoreUser } from '../../types/coreState'

/** Whether the site hides phone numbers on the account page. */
export function hidePhoneNumber() {
  // The registry finds the function by its names, so the cast supplies the type. A renamed API
  // function would have to be changed in the string as well as in the type.
  const getSetupOptions = getModuleRegistry().getApi(
    'Core',
    'getSetupOptions',
  ) as typeof moduleApi.getSetupOptions
  return getSetupOption('hidePhoneNumber', getSetupOptions(SERVICE.MY_ACCOUNT, 'serviceType')).isActive
}

interface MyInfo {
  /**
   * Missing names become empty strings and the result is trimmed, so a last name alone shows
   * without a leading space.
   */
  account: Pick<CoreUser, 'firstName' | 'lastName' | 'email' | 'mobile'>
  label: Label
  isGuest: boolean
  /**
   * Without a name the site row shows the "Choose site" label instead, and it links to the site
   * list in both cases.
   */
  siteName?: string
  openPhoneModal: () => void
}

/** The rows of "My Information". */
export const generateMyInfo = ({ account, label, isGuest, siteName, openPhoneModal }: MyInfo): ListItem[] => [
  {
    id: 'FullName',
    label: label('Ref: Full name'),
    value: `${account.firstName ?? ''} ${account.lastName ?? ''}`.trim(),
    hide: isGuest,
  },
  { id: 'Email', label: label('Ref: Email'), value: account.email?.toLowerCase(), hide: isGuest },
  {
    id: 'CurrentSite',
    label: label('Ref: Current site'),
    value: siteName ?? label('Ref: Choose site'),
    path: pagePaths.Sites,
  },
  {
    id: 'Mobile',
    label: label('Mobile number'),
    value: account.mobile,
    action: openPhoneModal,
    hide: hidePhoneNumber(),
  },
]

/**
 * Fills both parameters of the legal document route. `version` may be a word as well as a number:
 * the rows below pass "current" or "acknowledged", and the terms of sale take theirs from the page
 * config.
 */
const legalPath = (type: string, version: string) =>
  generatePath(pagePaths.LegalDoc, { document_type: type, version })

interface Settings {
  label: Label
  isGuest: boolean
  /**
   * Hides the password row, as being a guest does. The row for deleting the account depends on
   * `isGuest` alone.
   */
  isSSOUser: boolean
  languageName?: string
  hasImprint: boolean
  /**
   * Doesn't hide the row directly: it goes into the page config, whose `display` decides.
   */
  hasAcknowledgedTermsOfSale: boolean
  openCookieSettings: () => void
}

/** The rows of "Settings". */
export function generateSettings({ label, isGuest, isSSOUser, ...facts }: Settings): ListItem[] {
  // Visibility and version come from the same result, so the link and the `hide` flag of the
  // terms-of-sale row can't disagree.
  const { termsOfSale } = getAccountPageConfig({
    shouldDisplayTermsOfSalesLink: facts.hasAcknowledgedTermsOfSale,
  })
  // The array has eight entries for every user. For a guest on a site without an imprint, for
  // example, "Password", "imp" and "DeleteAccount" are the ones hidden by those two facts.
  return [
    {
      id: 'Password',
      label: label('Ref: Password'),
      path: pagePaths.AccountPasswordChange,
      hide: isGuest || isSSOUser,
    },
    { id: 'Lang', label: label('Ref: Language'), value: facts.languageName, path: pagePaths.Language },
    {
      id: 'T&C',
      label: label('Ref: Terms & conditions'),
      path: legalPath(legalDocType.TERMS_OF_USE, 'current'),
    },
    {
      id: 'PP',
      label: label('Ref: Privacy policy'),
      path: legalPath(legalDocType.PRIVACY_POLICY, 'acknowledged'),
    },
    { id: 'otg', label: label('Ref: Cookie Settings'), action: facts.openCookieSettings },
    {
      id: 'imp',
      label: label('Ref: Imprint'),
      path: legalPath(legalDocType.IMPRINT, 'current'),
      hide: !facts.hasImprint,
    },
    {
      id: 'ToS',
      label: label('Ref: Terms of sale'),
      path: legalPath(legalDocType.TERMS_OF_SALES, termsOfSale.version),
      hide: !termsOfSale.display,
    },
    {
      id: 'DeleteAccount',
      label: label('Ref: Delete my account'),
      path: pagePaths.AccountDelete,
      hide: isGuest,
    },
  ]
}
