import { beforeEach, vi } from 'vitest'
import { api } from '@/api/tables'

type Answer = { data: { id: string }[] } | { error: object }

const waiting: ((answer: Answer) => void)[] = []
beforeEach(() => void waiting.splice(0))

/** Responds to the next request, and waits for it if there is none yet. */
export async function answerMeals(answer: Answer) {
  await vi.waitUntil(() => waiting.length > 0)
  waiting.shift()?.(answer)
}

/** A query for tests of pages. It is pending until `answerMeals` is called. */
export const { useGetMealsQuery } = api.injectEndpoints({
  endpoints: build => ({
    getMeals: build.query<{ id: string }[], string>({
      queryFn: () => new Promise<Answer>(resolve => void waiting.push(resolve)),
    }),
  }),
})
