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

/** The feedback button of a contact without an e-mail address opens the message form. */
export const contactsConfig = () =>
  getAppSpecificData({
    default: { shouldDisplayFeedbackButton: true },
    lumora: { shouldDisplayFeedbackButton: false },
  })
