/** The site's feed also announces the outside vendor's surveys. */
export { contentConfig } from './api/contentConfig'
export { IContentType, type FeedRecord } from './types/content'
