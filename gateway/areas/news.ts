/*
 * Serves news articles and the reactions to them, over two sets of routes, tolv and api. Both sets
 * read the same newsOf state, so a reaction posted through tolv also shows in the api answers. The
 * homepage routes return the articles as they are stored, whereas the routes for one article go
 * through answerArticle, which adds the site and the image records.
 */
import type { ReactionType } from '@/helpers/reactions.helpers'
import { NEWS } from '../data/news.ts'
import { toImageRecords } from '../data/pictures.ts'
import type { Area, GatewayContext } from '../gateway.ts'
import { react } from '../shared/react.ts'
import { readBody, readQuery } from '../shared/readBody.ts'
import { refuse } from '../shared/refuse.ts'
import { signedIn } from '../shared/signedIn.ts'
import { createState } from '../shared/world.ts'

const newsOf = createState(NEWS)

/** An unknown article gives the status 400, as in the real gateway, not 404. */
const findArticle = (c: GatewayContext, id: string) =>
  newsOf(c).find(article => article.id === id) ?? refuse(400, 'This article is unknown')

function answerArticle(c: GatewayContext, id: string) {
  const article = findArticle(c, id)
  // The site is that of the signed-in account, as the routes for one article ask for no siteId.
  const site = { id: c.var.account.siteId }
  return c.json({ ...article, sites: [site], images: toImageRecords(article.images) })
}

function changeReaction(c: GatewayContext, id: string, me: ReactionType | null) {
  const article = findArticle(c, id)
  // Writes to the stored article itself, so later reads include the change. DELETE passes null for
  // a reaction that is taken back.
  article.reactions = react(article.reactions, me)
  return c.json(article.reactions)
}

interface Reaction {
  id: string
  reactionType: ReactionType
}

export const addNews: Area = ({ api, tolv }) => {
  tolv.get('/v1/contents/homepage', signedIn, c => {
    // The value is dropped, so the list is the same for every site.
    readQuery(c, 'siteId')
    return c.json({ contents: newsOf(c) })
  })
  tolv.get('/v1/contents/:id', signedIn, c => answerArticle(c, c.req.param('id')))
  tolv.post('/v1/contents/:id/reaction', signedIn, async c => {
    const { reactionType } = await readBody<Reaction>(c, 'reactionType')
    return changeReaction(c, c.req.param('id'), reactionType)
  })
  tolv.delete('/v1/contents/:id/reaction', signedIn, c => changeReaction(c, c.req.param('id'), null))

  api.get('/v2/content/homepage', signedIn, c => {
    // None of the four values narrows the list; they are read and dropped.
    for (const name of ['siteId', 'startDate', 'endDate', 'languageCode']) readQuery(c, name)
    return c.json({ contents: newsOf(c) })
  })
  api.get('/v2/content', signedIn, c => answerArticle(c, readQuery(c, 'id')))
}
