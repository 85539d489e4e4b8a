/*
 * Wraps the legacy search drawing in withIconAria, adding no shapes.
 */
import { withIconAria } from '@/assets/withIconAria'
import { SearchIcon } from '../legacy/SearchIcon'

export const Search24Icon = withIconAria(SearchIcon)
