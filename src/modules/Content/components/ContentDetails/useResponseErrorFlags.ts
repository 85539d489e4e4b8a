/*
 * Derives from the query's error and the loaded article what the details screen must show instead
 * of, or next to, the article.
 */
import type { ApiError } from '@/api/types'
import { isOfOtherSite } from '@/helpers/siteIds'
import { useSite } from '@/modules/Core/hooks/useSite'
import type { Article } from '../../types/content'

/**
 * A 400 counts as not found, just like a 404. Without an error the status becomes 0, which matches
 * neither.
 */
const NOT_FOUND = [400, 404]

export function useResponseErrorFlags(error: ApiError | undefined, article: Article | undefined) {
  const siteId = useSite()?.id ?? ''
  const { error: reason } = (error?.data ?? {}) as { error?: { code?: string } | null }
  return {
    notFound: NOT_FOUND.includes(error?.status ?? 0),
    /** The server's error code, or true if it sent none. */
    permissionDenied: error?.status === 403 && (reason?.code || true),
    onDifferentSite: isOfOtherSite(article?.siteIds ?? [], siteId),
  }
}
