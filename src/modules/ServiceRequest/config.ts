import { ASSET_SCANNER_SITE_ID } from '@/config/settings'
import { getAppSpecificData } from '@/helpers/misc/brand'
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'ServiceRequest'
export const cacheVersion = '1'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  Home: modulePath,
  Create: `${modulePath}/create`,
  Comment: `${modulePath}/:id/comment`,
  ComplainSuccess: `${modulePath}/:id/complain_success`,
  Details: `${modulePath}/:id/details`,
  Feedback: `${modulePath}/:id/feedback`,
  FeedbackSuccess: `${modulePath}/:id/feedback_success`,
  Tutorials: `${modulePath}/tutorials`,
  QrCreate: `${modulePath}/qrcreate/:siteId/:locationId`,
  QrLandingPage: `${modulePath}/qr/:siteId/:locationId`,
}

/** The fixed categories: both the values that are sent and the text keys of their names. */
export const requestCategories = [
  'Cleaning',
  'Laundry services',
  'Pest control services',
  'Grounds maintenance',
  'Soft services',
  'Hard services',
  'Waste management',
  'Asset Lifecycle Services',
  'Transportation Services',
]

export const SERVICE_REQUEST_STEPS = {
  LOCATE: 'locate',
  MANUAL_DESCRIBE: 'manualDescribe',
  DESCRIBE: 'describe',
  CONFIRM: 'confirm',
  SUCCESS: 'success',
  FAILED: 'failed',
} as const
type ServiceRequestStep = (typeof SERVICE_REQUEST_STEPS)[keyof typeof SERVICE_REQUEST_STEPS]

interface TunnelConfiguration {
  initialStep: ServiceRequestStep
  steps: ServiceRequestStep[]
  pathToLocate: string
  pathToDescribe: string
}

export const tunnelConfiguration = getAppSpecificData<TunnelConfiguration>({
  default: {
    initialStep: 'locate',
    steps: ['locate', 'describe', 'confirm', 'success', 'failed'],
    pathToLocate: `${pagePaths.Create}/locate`,
    pathToDescribe: `${pagePaths.Create}/describe`,
  },
  lumora: {
    initialStep: 'manualDescribe',
    steps: ['manualDescribe', 'confirm', 'success', 'failed'],
    pathToLocate: '',
    pathToDescribe: `${pagePaths.Create}/describe`,
  },
})

interface FormConfiguration {
  /** Whether the categories are the server's request types, instead of the fixed ones. */
  requestTypesFromApi: boolean
  /** The sites whose form has a scanner for asset codes; if empty, all of them. */
  qrScannerWhitelist: string[]
}

export const getServiceRequestConfigurations = () =>
  getAppSpecificData<FormConfiguration>({
    default: { requestTypesFromApi: false, qrScannerWhitelist: [] },
    lumora: {
      requestTypesFromApi: true,
      qrScannerWhitelist: ASSET_SCANNER_SITE_ID ? [ASSET_SCANNER_SITE_ID] : [],
    },
  })

/** The sections of the page with a request's details. */
export const getDetailsSectionsConfiguration = () =>
  getAppSpecificData({
    default: { timeline: false, conversation: true, updateUs: true, feedback: true },
    lumora: { timeline: true, conversation: false, updateUs: false, feedback: false },
  })

/** The limit that the comment's character counter shows. Longer comments can still be sent. */
export const longAnswerMaxLength = 1200
