/*
 * Offers the same two survey routes on both api and tolv. The list is one fixed set, whatever site
 * is asked for. Submitted answers are checked for their two required fields and then dropped, so
 * they never show up in a later list.
 */
import { surveys } from '@/modules/Surveys/mocks/bodies'
import type { SurveySubmission } from '@/modules/Surveys/types/survey'
import type { Area, GatewayContext } from '../gateway.ts'
import { readBody, readQuery } from '../shared/readBody.ts'
import { signedIn } from '../shared/signedIn.ts'

function listSurveys(c: GatewayContext) {
  readQuery(c, 'siteId')
  return c.json(surveys)
}

async function takeAnswers(c: GatewayContext) {
  await readBody<SurveySubmission>(c, 'survey', 'questionResponses')
  return c.body(null, 202)
}

/** The site's own surveys. Those of the external vendor are part of the news. */
export const addSurveys: Area = ({ api, tolv }) => {
  for (const routes of [api, tolv]) {
    routes.get('/v2/survey/list', signedIn, listSurveys)
    routes.post('/v2/survey', signedIn, takeAnswers)
  }
}
