import { beforeEach, vi } from 'vitest'
import { api } from '@/api/tables'

type Answer = { data: { id: string }[] } | { error: object }

const waiting: ((answer: Answer) => void)[] = []
beforeEach(() => void waiting.splice(0))

/** Answers the next question, also one that is yet to come. */
export async function answerMeals(answer: Answer) {
  await vi.waitUntil(() => waiting.length > 0)
  waiting.shift()?.(answer)
}

/** A day's meals, for screens in tests; nothing comes before `answerMeals`. */
export const { useGetMealsQuery } = api.injectEndpoints({
  endpoints: build => ({
    getMeals: build.query<{ id: string }[], string>({
      queryFn: () => new Promise<Answer>(resolve => void waiting.push(resolve)),
    }),
  }),
})
