import type { Context } from 'hono'
import { data, numberQuery } from '../../backend'

export const API = '/ai-chatbot/v2/api'

/** The page of a list that the query asks for. Page numbers start at 1. */
export function pageOf<T>(c: Context, list: readonly T[], show: (item: T) => object) {
  const number = Math.max(1, numberQuery(c, 'page', 1))
  const size = Math.max(1, numberQuery(c, 'size', 20))
  const end = number * size
  return {
    items: list.slice(end - size, end).map(show),
    pagination: { hasNextPage: end < list.length, total: list.length },
  }
}

export const sendPage = <T>(c: Context, list: readonly T[], show: (item: T) => object) =>
  data(c, pageOf(c, list, show))
