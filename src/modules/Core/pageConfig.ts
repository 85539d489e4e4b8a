/*
 * Selects brand-dependent settings for single screens by handing a table keyed by brand to
 * `getAppSpecificData`. The four functions make the choice when they are called, so a caller can
 * pass in a value known only at run time. `troubleLoggingInConfig` is chosen once, when the module
 * is loaded, and combines the way of submitting with the form's fields.
 */
import { SUPPORT_EMAIL } from '@/config/settings'
import { getAppSpecificData } from '@/helpers/misc/brand'

// The brands' differences in single pages. `config.ts` doesn't contain them, as it is loaded at start.

export const getChangePasswordConfiguration = () =>
  getAppSpecificData({ default: { currentPassword: true }, lumora: { currentPassword: false } })

export const legalDocumentsConfig = () =>
  getAppSpecificData({
    default: { shouldDisplayDownloadButton: true },
    lumora: { shouldDisplayDownloadButton: false },
  })

export const getAccountPageConfig = ({
  shouldDisplayTermsOfSalesLink,
}: {
  /**
   * Matters to the `default` entry alone: the `lumora` entry has `display: true` whatever is
   * passed.
   */
  shouldDisplayTermsOfSalesLink: boolean
}) =>
  getAppSpecificData({
    default: {
      termsOfSale: { display: shouldDisplayTermsOfSalesLink, version: 'acknowledged' },
      supportCTA: { display: false, contact: '' },
    },
    lumora: {
      termsOfSale: { display: true, version: 'current' },
      supportCTA: { display: true, contact: SUPPORT_EMAIL },
    },
  })

export const useTroubleLoggingIn = () =>
  getAppSpecificData({
    default: { shouldUseTroubleLoggingIn: true },
    kestra: { shouldUseTroubleLoggingIn: false },
    pelio: { shouldUseTroubleLoggingIn: false },
  })

export type TroubleLoggingInField =
  'geography' | 'fullName' | 'email' | 'phone' | 'company' | 'city' | 'whatVillage' | 'employer' | 'comment'

interface TroubleLoggingInConfig {
  submitAsFeedback: boolean
  /**
   * A field left out has no entry at all, unlike an optional one, whose entry says `required:
   * false`.
   */
  formFields: Partial<Record<TroubleLoggingInField, { required: boolean; defaultValue: string }>>
}

/**
 * One object serves several fields, so changing it through one field would change the others too.
 */
const required = { required: true, defaultValue: '' }
const optional = { required: false, defaultValue: '' }

export const troubleLoggingInConfig = getAppSpecificData<TroubleLoggingInConfig>({
  default: {
    submitAsFeedback: true,
    formFields: {
      geography: required,
      email: required,
      phone: required,
      company: required,
      city: optional,
      comment: required,
    },
  },
  lumora: {
    submitAsFeedback: false,
    formFields: { fullName: required, email: required, whatVillage: optional, employer: optional },
  },
})
