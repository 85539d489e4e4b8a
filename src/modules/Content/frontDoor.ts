/** For the Surveys module: the feed also contains an outside vendor's surveys. */
export { getFeedRequest } from './api/getFeedRequest'
export { readFeed } from './api/readContent'
export { IContentType, type FeedItem } from './types/content'
