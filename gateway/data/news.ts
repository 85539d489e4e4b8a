import { articles } from '@/modules/Content/mocks/articles'
import { photo } from './pictures.ts'

const WITHOUT_PICTURE = ['news-9', 'news-15']

/** What every site publishes; images stand by their ids. */
export const NEWS = articles.map(article => ({
  ...article,
  images: WITHOUT_PICTURE.includes(article.id) ? [] : [photo(article.title ?? '')],
}))
