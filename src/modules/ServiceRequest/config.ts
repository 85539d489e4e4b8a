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

/** What a request can be about; the server takes the value, the texts name it. */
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

/** The steps of the roads on which a request is made. */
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
  /** The server's request types stand in place of the fixed categories. */
  requestTypesFromApi: boolean
  /** The sites whose form offers to scan an asset's code; none named means all. */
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

/** Which parts a request's page has. */
export const getDetailsSectionsConfiguration = () =>
  getAppSpecificData({
    default: { timeline: false, conversation: true, updateUs: true, feedback: true },
    lumora: { timeline: true, conversation: false, updateUs: false, feedback: false },
  })

/** What the counter of the feedback's comment counts to; a longer comment is sent all the same. */
export const longAnswerMaxLength = 1200
