import { articles } from '@/modules/Content/mocks/articles'
import { photo } from './pictures.ts'

const WITHOUT_PICTURE = ['news-9', 'news-15']

/** `images` contains ids, which the single article's endpoint replaces by the images. */
export const NEWS = articles.map(article => ({
  ...article,
  images: WITHOUT_PICTURE.includes(article.id) ? [] : [photo(article.title ?? '')],
}))
