import { createMockAnswers } from '@/api/mockAnswer'

/** What the module's queries answer in the mock mode, which has nothing to export. */
export const mockResponse = createMockAnswers(
  () => import('./bodies'),
  answer => ({ getPage: answer(200, 'page'), getExport: answer(200) }),
)
