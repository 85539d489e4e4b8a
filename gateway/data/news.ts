import { articles } from '@/modules/Content/mocks/articles'
import { photo } from './pictures.ts'

/** `images` contains ids, which the single article's endpoint replaces by the images. */
export const NEWS = articles.map(article => ({ ...article, images: [photo(article.title ?? '')] }))
