import { getAppSpecificData } from '@/helpers/misc/brand'
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Contacts'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  ContactForm: `${modulePath}/form`,
  FormSubmissionSuccess: `${modulePath}/success`,
  FormSubmissionFailure: `${modulePath}/failure`,
}

/** Whether people without an e-mail address can be written to from here. */
export const contactsConfig = () =>
  getAppSpecificData({
    default: { shouldDisplayFeedbackButton: true },
    lumora: { shouldDisplayFeedbackButton: false },
  })
